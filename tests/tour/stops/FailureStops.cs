/*
 * Drives the game into services that refuse, slow down or answer with an error code, and takes
 * pictures of what the player is shown. A fault is a text made of a path pattern, a kind or error
 * code and, after a colon, the number of calls it lasts; without a number it stays until the
 * faults are cleared. Provoke sets such a fault on Route and queues one request that runs into it,
 * so a stop can raise an error without playing up to it. Stops that need another request to fail
 * add their own fault before the step that sends it.
 */
using Thandry.Services.Assets;

namespace Korvane.Tour;

/// <summary>What the player sees when the services fail.</summary>
static class FailureStops
{
    const string Route = "/api/agreement/status";

    [Stop]
    public static void NoConnection(GameSession game)
    {
        game.GoToTitle();
        // Three refusals cover the first request and the two clicks on retry, so the last picture
        // shows the state after both retries have failed.
        Provoke(game, "refused", calls: 3);
        game.Picture();
        game.Click("@dialog_button_retry");
        game.Click("@dialog_button_retry");
        game.Picture("for-good");

        game.Services.Faults.Add("/DlcAssets/*=refused");
        // Next week's game data is a version that the device lacks.
        game.Services.Clock.Shift += TimeSpan.FromDays(7);
        game.Press(game.Find("@dialog_button_title"));
        game.WaitFor(() => game.Shows("@stalled.title"));
        Headless.Run(0.5f);
        game.Picture("download");
        game.Services.Faults.Clear();
    }

    /// <summary>What has to be fetched first keeps nobody waiting without a word, nor longer than they like.</summary>
    [Stop]
    public static void SlowContent(GameSession game)
    {
        game.GoToTown();
        game.Open("TownHomeMenuNote");
        game.Services.Faults.Add("/DlcAssets/*=slow");
        game.Press(game.Find("rightNoticeButton"));
        Headless.Run(1.5f);
        game.Picture("text");
        game.Press(game.Find("specialCommercialCodeButton"));
        Headless.Run(1.2f);
        game.Back();
        game.Expect(game.TopViewName == "TownHome", "the player need not wait, and no text comes after them");
        // Back came while the second text was still on its way, so its request for the indicator
        // must have been withdrawn as well.
        game.Expect(!Scenes.Find<CommonOverlayObjects>()!.indicator.IsRequested, "no sign is left of the two texts");

        // As on the first day, when most screens are still on their way.
        foreach (var file in Directory.GetFiles(Indexer.DataPrefixPath, "*", SearchOption.AllDirectories))
            File.Delete(file);
        // The slow fault is still in force, and with the files deleted the screen and its figure
        // have to come through it.
        game.Click("@menu.troupe");
        game.Press(game.Find("@menu.performers"));
        Headless.Run(2);
        game.Picture("screen");
        game.WaitFor(() => game.TopViewName == "TownMember" && game.Views.IsIdle, "the performers");
        Headless.Run(1.6f);
        game.Picture("figure");
        game.Expect(!ComponentLocator.Get<TapBlocker>().IsBlocking, "the player need not wait for the figure");
    }

    [Stop]
    public static void ErrorInTown(GameSession game)
    {
        game.GoToTown();
        Provoke(game, "Korvane.Unheard.OfError");
        game.Picture();
        game.Click("@dialog_button_title");
    }

    [Stop]
    public static void ErrorTable(GameSession game)
    {
        game.GoToTitle();
        Provoke(game, "Korvane.Player.SameNameError");
        game.Picture("toast");
        foreach (var (code, picture) in new[]
        {
            ("Korvane.Guild.NotFulfillJoinConditionError", "back"), ("Korvane.Guild.MemberNotFoundError", "home"),
            ("Korvane.Earn.HomeApiOverCountHomeAPIError", "retry"), ("NORSA.AUTHENTICATION.DEVICE_REVOKED", "revoked"),
            ("Korvane.Unheard.OfError", "unknown"), ("Korvane.VersionSetting.NotFoundDlcVersionError", "update"),
        })
        {
            game.GoToTitle();
            Provoke(game, code);
            game.Picture(picture);
            // The label of the answer differs from code to code, so the first active button is
            // taken; First throws if there is none.
            game.Click(game.Layer<CommonDialogLayer>().dialog.buttons.First(answer => answer.Node.ActiveSelf));
        }
    }

    [Stop]
    public static void CommonMaintenanceDialog(GameSession game)
    {
        game.GoToTitle();
        Provoke(game, "Korvane.Maintenance.WorldMaintenanceError");
        game.Picture("one-world");
        // Set before the click, because closing the first dialog asks for the environment again;
        // with one call to spend, the second close gets through.
        game.Services.Faults.Add("/api/environment/*=maintenance:1");
        game.Click("@button.close");
        game.Picture();
        game.Click("@button.close");
        game.GoToTitle();
    }

    /// <summary>In a season's last days the indicator is a delivered one, which must survive the way back to the title.</summary>
    [Stop]
    public static void ThemedIndicator(GameSession game)
    {
        void Reboot()
        {
            Provoke(game, "Korvane.VersionSetting.NotFoundDlcVersionError");
            game.Click(game.Layer<CommonDialogLayer>().dialog.buttons.First(answer => answer.Node.ActiveSelf));
            game.GoToTown();
        }

        game.GoToTitle();
        game.Pass(TimeSpan.FromDays(5));
        // Passing through the title after the clock has moved lets the game take up the delivered
        // indicator. The last Reboot goes the same way once it has been shown.
        Reboot();
        var indicator = ComponentLocator.Get<CommonOverlayObjects>().indicator;
        indicator.Show();
        Headless.Run(1);
        game.Picture();
        game.Expect(!indicator.defaultScreen.Node.ActiveSelf, "the themed indicator shows");
        indicator.Hide();
        Reboot();
    }

    [Stop]
    public static void RefusedStart(GameSession game)
    {
        foreach (var (fault, picture) in new[]
        {
            ("/pass/*=refused", "offline"), ($"/das/*={SessionInitializeTask.ErrorCodeBAN}", "banned"),
            ($"/das/*={SessionInitializeTask.ErrorUserDoesNotExist}", "unknown"), ("/das/*=maintenance", "maintenance"),
            ("*/world_list=Korvane.Player.PlayerDeleteRequestedError", "deleted"),
        })
        {
            game.Services.Faults.Add($"{fault}:1");
            game.Start();
            game.WaitFor(() => game.TopViewName is not null);
            game.Settle();
            game.Picture(picture);
        }
    }

    static void Provoke(GameSession game, string fault, int calls = 1)
    {
        // With refused and three calls this reads /api/agreement/status=refused:3. It has to stand
        // before the request is queued. By default one call fails, and a retry gets through.
        game.Services.Faults.Add($"{Route}={fault}:{calls}");
        new AgreementStatusRequest().ToTask().AddToTaskQueue();
        game.Settle();
    }
}
