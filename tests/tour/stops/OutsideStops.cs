/*
 * Exercises what reaches the game from outside it, such as links, rewarded videos, notifications,
 * reviews and account passwords. OpenPage opens the gallery's page for these, and OpenGoodLink
 * goes on from there to open a working link. StartVideo serves both viewings in RewardedVideo.
 * Where something takes its time, the stops use Press followed by a wait of their own.
 */
using Korvane.Services;
using Pellox.Development;
using Pellox.Outside;
using Pellox.Town.Home;

namespace Korvane.Tour;

static class OutsideStops
{
    /// <summary>A link that is opened in the Town, all the way to its parcel.</summary>
    [Stop]
    public static void TitleSerialPresentDialog(GameSession game)
    {
        game.GoToTown();
        OpenGoodLink(game);
        game.Picture("to-title");
        game.Click("@dialog_button_title");
        game.GoToTitle();
        game.Click("@serial.collect");
        game.Picture();
        game.Click("playerNameText");
        game.Click("@serial.collect");
        game.Picture("question");
        game.Press(game.Find("@dialog_button_decision"));
        game.WaitForTown();
        game.Picture("claimed");

        // After a restart the same link is opened again, this time from the title, to show what a
        // parcel already collected looks like.
        BootstrapDirector.ResetApplication();
        game.GoToTitle();
        OpenGoodLink(game);
        game.Picture("collected");
        game.Back();
        game.Click("@dialog_button_decision");
        game.WaitFor(() => game.TopViewName == "TitleTop", "the title");
    }

    [Stop]
    public static void RewardedVideo(GameSession game)
    {
        game.SetClock(hour: 19);
        game.GoToTown(Preset.New);
        // A day is added to the clock and the game started again, so the new player comes back on
        // the following day.
        game.Services.Clock.Shift += TimeSpan.FromDays(1);
        game.Start();
        game.GoToTown();
        game.Open("TownHomeRewardDialog", new HomeRewardProperties { HomeRewardId = 2 });
        // This first video is stopped partway, and the second is watched to the end, so both
        // outcomes are pictured.
        StartVideo(game);
        game.Picture("first");
        game.Click("@video.stop");
        game.Picture("left");
        game.Back();

        StartVideo(game);
        game.WaitFor(() => game.Shows("@video.thanks"));
        game.Picture("watched");
        // The error is set before the video is closed, so that the receive request meets it. The
        // reward must still arrive after the confirming picture.
        game.Services.Faults.Add("/api/home/reward/receive=Korvane.Advertisement.NotReceivedCallbackError:1");
        game.Press(game.Find("@video.done"));
        Headless.Run(1);
        game.Picture("confirming");
        game.WaitFor(() => game.TopViewName == "CommonItemReceivedDialog", "the reward");
        game.Settle();
        game.Picture("received");
    }

    [Stop]
    public static void DevGalleryOutside(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        OpenPage(game);
        game.Click("@outside.plan");
        game.Picture();
        game.Click("fireButton");
        game.Click("@outside.push.guild_join_request");
        game.Picture("notifications");
        game.Click("@outside.report");
        game.Click("@outside.event");
        game.Click("@outside.review");
        game.Click("stars", 3);
        game.Picture("review");
        game.Click("@rating.send");
        // The review counts as sent once its file exists on disk.
        game.WaitFor(() => File.Exists(DesktopReviews.FilePath), "the review");
    }

    [Stop]
    public static void CommonIdPasswordRegisterDialog(GameSession game)
    {
        game.GoToTown();
        game.Open("CommonIdPasswordRegisterDialog");
        game.Picture("empty");
        // These 7 characters are pictured as too short. The later call types only the ending, for
        // herring_pie with 11.
        game.Type("passwordField", "herring");
        game.Click("unveiledPassButton");
        game.Picture("short");
        game.Click("unveiledPassButton");
        game.Type("passwordField", "_pie");
        game.Picture();
        game.Click("requestButton");
        game.Picture("done");
        game.Back();
        // Opened a second time, the dialog shows the state of a player who has registered.
        game.Open("CommonIdPasswordRegisterDialog");
        game.Picture("registered");
        game.Click("requestButton");
        game.Back();
        game.WaitFor(() => game.Views.IsCurrentHome, "the home screen");
    }

    /// <summary>
    /// Needs the reward dialog on top. It waits for the window to exist and then runs on a little,
    /// so the video is under way when the caller acts.
    /// </summary>
    static void StartVideo(GameSession game)
    {
        game.Press(game.Find("@reward.watch"));
        game.WaitFor(() => Scenes.Find<VideoWindow>() is not null, "the video");
        Headless.Run(1);
    }

    static void OpenPage(GameSession game)
    {
        game.Open(DevGalleryLayer.ViewName);
        game.Click("@outside.title");
    }

    static void OpenGoodLink(GameSession game)
    {
        OpenPage(game);
        game.Click("@outside.link.good");
        game.Click("@outside.link.open");
    }
}
