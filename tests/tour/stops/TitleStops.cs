/*
 * Drives the screens around the title: the first start, the title menu, the choice of world,
 * adding a device and the downloads. Each stop brings the session to a known view, acts by button
 * name or text key, and waits for a state before the next step. Some state outlives a single view,
 * such as DlcUtility.IsSkipConfirmed, WorldSettings and the session's Faults, so the stops set it
 * before the step that reads it and clear faults when a download is to succeed.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Pellox.AppConfigurations;
using Pellox.Title;

namespace Korvane.Tour;

static class TitleStops
{
    /// <summary>All that a newcomer sees on a fresh machine, click by click.</summary>
    [Stop]
    public static void FirstStart(GameSession game)
    {
        game.Start(asksRegion: true);
        game.WaitFor(() => MasterDataHelper.IsLoaded);
        Headless.Run(1);
        game.Picture("1-caution");
        game.WaitFor(() => game.TopViewName == "TitleRegionConfirm");
        game.Settle();
        game.Picture("2-region");
        // The region follows the session's language: "ja" takes jpButton, and any other language
        // takes wwButton.
        game.Click(game.Language == "ja" ? "jpButton" : "wwButton");
        game.Picture("3-region-question");
        game.Click("@dialog_button_ok");
        game.GoToTitle();

        game.Click("tapScreen");
        game.Picture("4-harbours");
        game.Click("@harbours.recommended");
        // The first tap led to the list of harbours; with one chosen, the screen is tapped again
        // to reach the terms.
        game.Click("tapScreen");
        game.Click("@terms.agreeTerms");
        game.Picture("5-terms");
        // Each pair holds the button that opens a document and the box to click after coming back
        // from it. The button's name also goes into the picture's name, as in "6-policyButton".
        foreach (var (read, box) in new[] { ("policyButton", "@terms.agreePolicy"), ("termsButton", "@terms.agreeTerms") })
        {
            game.Click(read);
            game.Picture($"6-{read}");
            game.Back();
            game.Click(box);
        }
        game.Press(game.Find("requestButton"));
        // The first day is played until the name entry shows, so the last picture is of that point
        // and no name is given.
        game.PlayFirstDay(until: () => game.Shows("@firstday.name.enter"));
        game.Settle();
        game.Picture("7-ferry");
    }

    [Stop]
    public static void TitleTop(GameSession game)
    {
        game.Start();
        // The pattern fails while there is no TitleEffector, so the wait covers both its arrival
        // and its timeline passing 0.9.
        game.WaitFor(() => Scenes.Find<TitleEffector>() is { titlePlayableDirector.Time: > 0.9 });
        game.Picture("opening");
        game.GoToTown();
        game.Start();
        game.GoToTitle();
        game.Picture();
        game.Click("copyIdButton");
        game.Click("menuButton");
        game.Picture("menu");
        game.Click("downloadButton");
        game.Picture("clear");
        game.Click("@dialog_button_ok");
        game.GoToTitle();
        game.Back();
        game.Picture("quit");
    }

    [Stop]
    public static void TitleServerChangeDialog(GameSession game)
    {
        // One round for each world, with a different saved player in each. The third world is 3 in
        // Japanese and 6 otherwise, so three distinct worlds have been signed in to by the end.
        foreach (var (player, worldId) in new[] { (Preset.Veteran, 1), (Preset.New, 5), (Preset.Mid, game.Language == "ja" ? 3 : 6) })
        {
            game.GoToTitle();
            WorldSettings.Choose(new() { world_id = worldId, player_name = "-" });
            game.SignIn(player);
            // This dialog has to be answered before the greeting can be waited for. It is expected
            // when exactly two worlds are on record and no initialising process is under way.
            if (WorldSettings.LoggedInWorldIds.Length == 2 && !PlayerInitializeTask.HasProcess)
            {
                game.Settle();
                game.Picture("last-place");
                game.Press(game.Find("@dialog_button_ok"));
            }
            game.WaitForGreeting();
            // The next round must begin from the title again. The record of worlds logged in to
            // has to survive this reset, as the count of two above and the three cells below
            // depend on it.
            BootstrapDirector.ResetApplication();
        }
        game.GoToTitle();
        game.Expect(game.Shows(PlayerEntity.PlayerShortId), "the Skipper No.");
        // A first day that was given up before its troupe had a name.
        Network.Entities.TutorialProgressInformation.Change(worldId: 7, entry => entry.lastUpdateAt = ServerDateTime.Now.ToISOString());
        game.Click("menuButton");
        game.Click("serverChangeButton");
        // Three rounds give three cells. The entry just written for world 7 would make a fourth if
        // unfinished first days were listed.
        game.Expect(game.Find("playerWorldScroll").GetAllBelow<ServerListCell>().Count == 3, "each troupe is listed, and nothing else");
        game.Picture();
        game.Click("goLimitPlayWorld");
        game.Picture("limit");
        game.Back();
        game.Click("selectMainAccountButton");
        game.Picture("main");
        game.Click("rankText");
        game.Click("@dialog_button_ok");
        game.Picture("main-changed");
        // The index 1 takes the second rankText, which belongs to another world, so the short ID
        // of the current player must not show beside it.
        game.Click("rankText", 1);
        game.Expect(!game.Shows(PlayerEntity.PlayerShortId), "no number of another harbour's troupe");
    }

    [Stop]
    public static void TitleAddDevice(GameSession game)
    {
        game.GoToTitle();
        game.Open("TitleAddDevice");
        game.Picture();
        game.Click("requestButton");
        // Both fields are still untouched here, so the click has to bring up the message about
        // missing input.
        game.Expect(game.Shows("@TitleAddDeviceDialogLayer-InScripts01"), "the grey button says what is missing");
        game.Type("idField", "720441853");
        game.Type("passwordField", "lantern");
        game.Type("idField", "");
        game.Picture("short-password");
        game.Type("passwordField", "213");
        game.Click("requestButton");
        game.Picture("unknown");
    }

    [Stop]
    public static void CommonDownload(GameSession game)
    {
        game.GoToTitle();
        DlcUtility.IsSkipConfirmed = false;
        game.Open("CommonDownload",
            new DownloadProperties { LoadMode = LoadMode.Required, RequiredTimingType = DlcRequiredTimingType.Tutorial });
        game.Picture("question");
        // Takes the largest file outside AvatarLarge. MaxBy gives null for an empty sequence of
        // references, so at least one such file must still be waiting for download.
        var late = DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).Files
            .Where(file => !file.ReferencePath.Contains("AvatarLarge")).MaxBy(file => file.Size)!;
        // The fault holds back one file, which keeps the download from finishing while the slides
        // are pictured. Clearing it further down lets the view go on to TitleTop.
        game.Services.Faults.Add($"/{late.DownloadPath}=refused");
        game.Press(game.Find("@download.begin"));
        var slide = game.Layer<CommonDownloadLayer>().whosWho.characterSlide;
        game.WaitFor(() => slide.IsCompleted);
        Headless.Run(0.5f);
        game.Picture();
        game.Press(game.Find("nextButton"));
        // The wipe is a short animation: the picture needs the timeline running, plus 0.3 seconds
        // to get into it.
        game.WaitFor(() => slide.timelinePlayer.IsPlaying);
        Headless.Run(0.3f);
        game.Picture("wipe");
        game.Services.Faults.Clear();
        game.WaitFor(() => game.TopViewName == "TitleTop");
    }

    /// <summary>A file that the server will not give: left at first, and then fetched at the second try.</summary>
    [Stop]
    public static void CommonDownloadRefused(GameSession game)
    {
        game.GoToTitle();
        DlcUtility.IsSkipConfirmed = false;
        var lost = DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).Files
            .Where(file => !file.ReferencePath.Contains("AvatarLarge")).MaxBy(file => file.Size)!;
        game.Services.Faults.Add($"/{lost.DownloadPath}=404");
        // The first round cancels and the second retries. The flag doubles as the expected
        // outcome: after cancelling, the bag is not completed and the file is absent; after the
        // retry, both are true.
        foreach (var retries in (bool[])[false, true])
        {
            // A new bag for each round, because its IsCompleted is read at the end as that round's
            // result.
            DownloadProperties bag = new() { LoadMode = LoadMode.Required, RequiredTimingType = DlcRequiredTimingType.Tutorial };
            game.Open("CommonDownload", bag);
            game.Press(game.Find("@download.begin"));
            game.WaitFor(() => game.TopViewName == "CommonDialog", "the question");
            game.Settle();
            game.Picture();
            // The fault has to go before the retry button is clicked, or the same file would be
            // refused again.
            if (retries)
                game.Services.Faults.Clear();
            game.Click(retries ? "@dialog_button_retry" : "@dialog_button_cancel");
            game.WaitFor(() => game.TopViewName != "CommonDownload" && bag.IsCompleted == retries && lost.IsPresent == retries, "the end");
            game.Settle();
        }
        game.TakeProblems();
    }

    [Stop]
    public static void DownloadSpotView(GameSession game)
    {
        game.GoToTitle();
        // Both rounds meet a refusal first. The first round then gives up and the second tries
        // again, which works because the first left the files unfetched and the question is asked
        // anew.
        foreach (var retries in (bool[])[false, true])
        {
            var hasArrived = false;
            ComponentLocator.GetOrNull<DownloadSpotView>()!.DownloadIfNeeded(
                [(DlcAssetType.Bundle, "Textures/AvatarLarge/120/*")], "DownloadSpotView-ConfirmMessage", () => hasArrived = true,
                canSkipDownloadConfirm: false);
            game.Settle();
            game.Picture();
            game.Services.Faults.Add("/DlcAssets/*=404");
            game.Click("@download.begin");
            // The failure must be shown while the callback has not yet run, so a refusal is not
            // taken for an arrival.
            game.WaitFor(() => game.Shows("@download.failed") && !hasArrived, "word of the refusal");
            game.Settle();
            game.Picture("refused");
            game.TakeProblems();
            game.Services.Faults.Clear();
            if (retries)
                game.Click("@download.begin");
            else
                game.Back();
            // The callback is awaited after giving up as well as after a good retry: leaving the
            // download must not strand the caller.
            game.WaitFor(() => hasArrived);
        }
    }
}
