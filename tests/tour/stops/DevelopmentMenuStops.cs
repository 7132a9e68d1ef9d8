/*
 * Drives the developers' menu headlessly through a long recorded replay, its overlays, the
 * fetching of tables and a reboot. Each stop gets a game session, goes to the town first and then
 * reaches the menu through the borrowed Choose, which has to find the menu closed. Checks compare
 * what the screen, the record files or the table manager hold with values taken earlier in the
 * same stop, so the order of the steps matters. The table stop plays the server itself: AnswerOnce
 * answers one request on a background task while the game waits for the outcome.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Korvane.Services;
using Korvane.Town.Archive;
using Pellox.Development;
using Thandry.Services.Assets;
using static Korvane.Tour.DevelopmentStops;

namespace Korvane.Tour;

public static class DevelopmentMenuStops
{
    [Stop]
    public static void DevLongReplay(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        Choose(game, "recordButton");
        game.Click("mission");
        // The last active button group is taken, and tabs that can't be pressed at the moment are
        // passed over instead of failing the stop. The pause after each tab lengthens the
        // recording, which is why playback below is allowed 120 seconds.
        foreach (var tab in Scenes.FindAll<CommonPushButtonGroup>().Last(group => group.IsActiveAndEnabled).Buttons.Reverse())
        {
            if (game.Pressables().Contains(tab.Node))
                game.Click(tab);
            Headless.Run(3);
        }
        game.Back();
        game.Click("@menu.scrapbook");
        game.ClickCell(game.Layer<TownArchiveLayer>().characterScroll, 2);
        // Taken before the menu opens to end the recording, so that the menu is not part of the
        // state the replay has to reach.
        var reached = Reached();
        Choose(game, "recordButton");
        game.Type("fileNameInputField", "errands");
        game.Click("saveButton");
        game.Click("closeReplay");
        game.PutAwayUntil("TownHome");

        Choose(game, "@dev.replay.Player");
        game.Click("playButton");
        game.WaitFor(() => !Scenes.Find<ReplayPlayer>()!.IsPlaying, "the replay's end", seconds: 120);
        game.Settle();
        game.Expect(game.Shows("@dev.replay.finished") && Reached() == reached, "the replay ends where the recording did");

        Choose(game, "@dev.replay.DeleteFile");
        game.Click("fileSelectDropdown/button");
        game.Picture("files");
        game.Click("errands");
        // Two holds of 2 seconds come to 4 in total and must still delete nothing, which shows
        // that separate holds don't add up; a single hold of 3.2 does delete. Any() looks at all
        // the records, so the last round passes only if no other record is left.
        foreach (var (seconds, isKept) in new[] { (2f, true), (2f, true), (3.2f, false) })
        {
            PointerScript.Hold(PointerScript.CenterOf(game.Find("deleteButton")), seconds);
            game.Expect(ReplayRecordFileUtility.GetRecordFiles().Any() == isKept, "only a hold of three seconds deletes");
        }
        game.Picture("deleted");

        // Joins the top view's name with each text below a TownArchiveMemberLayer. A replay that
        // opened the right view for the wrong member would therefore still differ.
        string Reached() => string.Join(' ', Scenes.FindAll<Text>()
            .Where(text => text.Node.GetAbove<TownArchiveMemberLayer>() is not null).Select(text => text.Value).Prepend(game.TopViewName));
    }

    [Stop]
    public static void DevOverlays(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("present");
        var below = game.TopViewName;
        (string, string)[] sheets =
            [("@dev.times", "@dev.title"), ("@dev.sync", "@dev.sync.upload"), ("@dev.report.open", "@dev.report.post")];
        // Each pair holds the control to choose and words that must be gone after one press of
        // back. Comparing the top view with the one noted before catches a back key that also
        // closes the game's own view underneath.
        foreach (var (control, words) in sheets)
        {
            Choose(game, control);
            Headless.Run(1);
            game.Back();
            Headless.Run(1);
            game.Expect(!game.Shows(words) && game.TopViewName == below, $"the back key closes what {control} showed, and nothing else");
        }

        Choose(game, "@dev.hide");
        // The clock is moved while the application is paused: 9.1 seconds must leave the overlays
        // hidden and 10.1 must bring them back, so the limit is pinned from both sides.
        foreach (var (seconds, isBack) in new[] { (9, false), (10, true) })
        {
            Application.SetPaused(true);
            Headless.Skip(TimeSpan.FromSeconds(seconds + 0.1));
            Application.SetPaused(false);
            game.Settle();
            game.Expect(game.Shows("FPS: ") == isBack, "the overlays return after ten seconds away");
        }

        Choose(game, "@dev.profile.next");
        game.Back();
        game.Click("present");
        game.WaitFor(() => game.Shows("@dev.uploaded"), "the capture's upload");
        // The file must have more bytes than there are sampled frames, so an empty or nearly empty
        // log fails.
        game.Expect(new FileInfo(ProfilerLogger.LocalSaveLogPath).Length > ProfilerLogger.SampleFrameCount, "the capture is kept");
    }

    [Stop]
    public static void DevTablesAndReboot(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Port 0 lets the system pick a free port; the real number is known only after Start, and
        // the address typed below is read from LocalEndpoint.
        using var server = new TcpListener(IPAddress.Loopback, port: 0);
        server.Start();
        var pack = ScrambledAsset.ReadBytesWithResolvePath(MasterDataHelper.PackedAllDataPath);
        Choose(game, "urlField");
        Input.Type($"http://{server.LocalEndpoint}");
        // The second body is only the first 100 bytes of the pack, but its Content-Length says 100
        // too. The transfer itself is therefore complete, and the failure has to come from reading
        // the tables.
        foreach (var (body, isSound) in new[] { (pack, true), (pack[..100], false) })
        {
            var before = MasterDataManager.Current;
            // Accepting a connection blocks, so the answer runs on another thread while this one
            // keeps the game going.
            _ = Task.Run(() => AnswerOnce(server, body));
            game.Click("@dev.tables.fetch");
            game.WaitFor(() => game.Shows(isSound ? "@dev.tables.used" : "@dev.failed"), "the tables");
            // Reads as (Current != before) == isSound: the tables must be replaced after the sound
            // pack and stay the same object after the broken one.
            game.Expect(MasterDataManager.Current != before == isSound, "only a sound pack is used");
            game.Expect(DevInstantMasterDataLoader.GetBytes()!.SequenceEqual(pack), "the good copy is kept");
        }
        game.Expect(game.TakeProblems().Count == 1, "the broken pack is logged");

        ComponentLocator.Get<AppTasksSupervisor>().Reboot();
        game.GoToTitle();
        game.Expect(game.Shows("TransTime: 0"), "what began during the load is not timed");
        game.Click("pageDropdown/button");
        game.Picture("pages");
        game.Click("Entities");
        PointerScript.Press(Key.F3);
        game.Click("@dev.sync");
        game.WaitFor(() => game.Shows("@dev.sync.Complete"));
        game.Picture("drive");
        game.Click("@button.close");
        game.GoToTown();
        Choose(game, "@dev.shortcuts", picture: "town");
    }

    static void AnswerOnce(TcpListener server, byte[] body)
    {
        using var client = server.AcceptTcpClient();
        using var request = new StreamReader(client.GetStream());
        // Reads header lines up to the empty one that ends them, or to the end of the stream,
        // where ReadLine gives null. A request body would not be read.
        while (request.ReadLine() is [_, ..]) { }
        client.GetStream().Write([.. Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {body.Length}\r\n\r\n"), .. body]);
    }
}
