/*
 * Walks through the developers' tools: replays and their cloud copies, reports, debug pages, view
 * shortcuts, previews, random players, the sandbox and the realtime test views. Stops enter the
 * menu mostly through Choose, which the other development stops use as well, and then check texts,
 * view names or files written outside the game. Where one stop tries many entries, it puts the
 * opened views away again after each, so that the next entry can be clicked. TrialOf adds the
 * clicks that particular test views need before their picture.
 */
using Korvane.Services;
using Pellox.Development;
using Pellox.Outside;
using R3;

namespace Korvane.Tour;

public static class DevelopmentStops
{
    [Stop]
    public static void DevReplay(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        Choose(game, "recordButton", picture: "menu");
        game.Click("present");
        // The view's name is noted while the recording still runs, before the menu opens to stop
        // it; the replay has to end on the same view.
        var reached = game.TopViewName;
        Choose(game, "recordButton");
        game.Type("fileNameInputField", "parcels");
        game.Click("saveButton");
        game.Picture("saved");
        game.Click("closeReplay");
        game.Back();

        Choose(game, "@dev.sync");
        game.WaitFor(() => game.Shows("@dev.sync.Complete"));
        Transfer(game);
        // The local record is removed after its upload, so the playback below depends on the copy
        // that the second Transfer downloads.
        ReplayRecordFileUtility.DeleteFile("parcels");
        game.Click("@dev.sync.download");
        Transfer(game);
        game.Picture("drive");
        game.Click("@dev.sync.upload");
        game.Click("goPlayerButton");
        game.Click("playButton");
        game.WaitFor(() => game.Shows("@dev.replay.finished"), "the replay's end");
        game.Settle();
        game.Expect(game.TopViewName == reached, "the replay ends where the recording did");
    }

    [Stop]
    public static void DevReports(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // The first round has to succeed. The two refusing switches pressed at its end make the
        // second round fail, so the order of the rounds can't be changed.
        foreach (var isRefused in new[] { false, true })
        {
            Choose(game, "@dev.report.open");
            Headless.Run(1);
            game.Type("tokenField", "sesame");
            if (!isRefused)
                game.Picture();
            game.Click("@dev.report.post");
            game.WaitFor(() => game.Shows(isRefused ? "@dev.report.failed.text" : "@dev.report.posted.text"));
            // Chosen twice with three seconds between, to begin and to end one capture, whose
            // upload or local keeping is then awaited.
            Choose(game, "graphButton");
            Headless.Run(3);
            Choose(game, "graphButton");
            game.WaitFor(() => game.Shows(isRefused ? "@dev.kept" : "@dev.uploaded"));
            Choose(game, "chatRefusesButton");
            game.Click("driveRefusesButton");
            // Closes the menu, which the switches leave open, because Choose starts the next round
            // with its own press of F1.
            PointerScript.Press(Key.F1);
        }
        game.Picture("refused");
        // One accepted report accounts for both files. A third would mean that the refused round
        // had posted as well. Each file is searched for the token typed above.
        var posted = Directory.GetFiles(ChatFiles.Folder, "*", SearchOption.AllDirectories);
        game.Expect(posted.Length == 2 && !posted.Any(file => File.ReadAllText(file).Contains("sesame")), "one report, without its token");
    }

    [Stop]
    public static void DevPages(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("present");
        PointerScript.Press(Key.F3);
        // F3 is expected to open the book at its second page, so the list skips the first, and
        // each F4 has to bring the page that follows.
        foreach (var page in DebugBook.Create().Pages.Skip(1))
        {
            Headless.Step();
            game.Expect(DebugBook.Create() is { goPage.ActiveSelf: true } book && book.CurrentPage == page, $"{page.Name} shows");
            PointerScript.Press(Key.F4);
        }
        game.Picture();
    }

    [Stop]
    public static void DevShortcuts(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        Choose(game, "@dev.shortcuts");
        game.Picture();
        var entered = new HashSet<string>();
        // Subscribed before the first click, so a view that enters while the click is still
        // settling is not missed. Names are never removed from the set, so an entry whose view has
        // entered before passes its wait at once.
        using var watch = Broker.Default.Receive<ViewEnter>().Subscribe(message => entered.Add(message.View.Name));
        foreach (var entry in game.Layer<DevViewsShortcutLayer>().Node.GetAllBelow<DevViewsShortcutButton>())
        {
            game.Click(entry);
            // Some entries ask before they open; the question is accepted, or the view awaited
            // below would not enter.
            if (game.TopViewName == "CommonDialog")
                game.Click("@dialog_button_ok");
            game.WaitFor(() => entered.Contains(entry.view), entry.view);
            Array.ForEach(TrialOf(entry.view), name => game.Click(name));
            Headless.Run(0.5f);
            game.Picture(entry.view);
            game.PutAwayUntil(DevViewsShortcutLayer.ViewName);
        }
    }

    [Stop]
    public static void DevPreviews(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        Choose(game, "@dev.shortcuts");
        // Pictures are named by position, which keeps them apart even if two previews share a
        // view.
        foreach (var (index, preview) in game.Layer<DevViewsShortcutLayer>().Node.GetAllBelow<ScriptableObjectProperties>().Index())
        {
            game.Click(preview);
            game.Expect(game.TopViewName == preview.ViewName, preview.ViewName);
            Headless.Run(4);
            game.Picture($"{index}");
            game.PutAwayUntil(DevViewsShortcutLayer.ViewName);
        }
    }

    [Stop]
    public static void DevRandomPlayers(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        PointerScript.Press(Key.F1);
        game.WaitFor(() => game.Shows("@dev.title"));
        // A fixed seed gives both players the same random numbers on each run, so that a failure
        // can be repeated.
        var (clicks, taps) = (Scenes.Find<RandomClickPublisher>()!, Scenes.Find<RandomTapPublisher>()!);
        (clicks.Random, taps.Random) = (new(1), new(1));
        foreach (var player in new[] { "@dev.soak.clicks", "@dev.soak.taps" })
        {
            // Pressed without waiting for the game to come to rest, since the player that starts
            // here keeps it moving.
            game.Press(game.Find(player));
            game.WaitFor(() => Input.Primary.IsDown, "a random player's first move");
            Headless.Run(8);
            // F1 stops the running player and also leaves the menu open, which is where the next
            // round finds its control without Choose.
            PointerScript.Press(Key.F1);
            Headless.Run(1);
            game.Expect(!clicks.IsPlaying && !taps.IsPlaying, "the menu stops it");
        }
    }

    [Stop]
    public static void DevSandbox(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        Choose(game, "@gallery.title");
        PeopleStops.Turn(game, "Gallery/Sandbox");
        Array.ForEach(["developToggle", "@dev.sandbox.canned", "@dev.sandbox.timeline", "@dev.sandbox.sparks"], name => game.Click(name));
        game.Expect(game.Shows("unit_id") && game.Shows("Sounds/BGM/_develop/home"), "the samples answer");
        game.Picture();
    }

    [Stop]
    public static void DevRealtime(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        foreach (var view in new[] { "TestGvgVessaConnect", "TestVessa" })
        {
            game.Open(view);
            game.Click("@dev.line.connect");
            game.WaitFor(() => game.Shows("Connected as"));
            // Only this view has to be told to send; the other is expected to show the answer
            // after connecting alone.
            if (view == "TestVessa")
                game.Click("@dev.line.send");
            game.WaitFor(() => game.Shows("get_info,"), "the lobby's answer");
            game.Click("@dev.line.disconnect");
            game.WaitFor(() => game.Shows("Disconnected: Success"));
            game.Picture(view);
            game.Back();
        }
    }

    /// <summary>
    /// Gives the controls to click, in order, before a view's picture. A view without an entry gets
    /// an empty array and is pictured as it opens, while TestFlexibleLayout, for example, has its
    /// toggle clicked before its changes are applied.
    /// </summary>
    static string[] TrialOf(string view) => view switch
    {
        "TestEffectView" => ["@dev.next"],
        "TestFlexibleLayout" => ["autoAdjustHeightToggle", "@dev.apply"],
        "TestSkeleton" => ["@dev.figure.stage", "@button.back", "@dev.figure.both", "animationType"],
        "TestSkeletonEdit" => ["avatarLargeToggle", "@dev.tint.blue", "@dev.figure.copy"],
        "TestUnitView" => ["@dev.previous", "@dev.next"],
        "TestLocalizeView" => ["@dev.texts.options", "enableNoBreakingSpaceToggle", "@dev.apply", "@dev.previous"],
        "TestTooltipView" => ["equipmentSymbolThumbnailButton"],
        "TestVibrate" => ["@dev.vibrate.strong"],
        _ => [],
    };

    /// <summary>
    /// Expects the menu to be closed, as it starts by pressing F1. Waiting for the title makes sure
    /// that the menu is there before the control is looked for. With a picture name, the menu
    /// itself is pictured before the click, not what the click leads to.
    /// </summary>
    internal static void Choose(GameSession game, string control, string? picture = null)
    {
        PointerScript.Press(Key.F1);
        game.WaitFor(() => game.Shows("@dev.title"), "the developers' menu");
        Headless.Run(0.3f);
        if (picture is not null)
            game.Picture(picture);
        game.Click(control);
    }

    static void Transfer(GameSession game)
    {
        // Single throws unless exactly one active cell is listed, so this works only while there
        // is one record to move.
        game.Click(Scenes.FindAll<ReplayRecordFileScrollCell>().Single(cell => cell.IsActiveAndEnabled).button);
        // Holds back the caller's next click until the manager takes clicks again.
        game.WaitFor(() => Scenes.Find<ReplayRecordCloudDriveManager>()!.CanClickButton);
    }
}
