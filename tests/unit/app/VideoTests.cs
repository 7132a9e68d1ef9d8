/*
 * Plays rewarded videos to various endings and checks the status handed back, then how a reward is
 * claimed from the server. The video window is ended by the test itself, so each case picks its
 * own outcome. Faults on the check route stand for a server that disallows a video or has not yet
 * heard of it.
 */
using Pellox.Common;
using Pellox.Outside;
using static Pellox.Common.AdvertisementResultStatus;

namespace Korvane.Tests;

public sealed class VideoTests : SessionTest
{
    static AdvertisementHandler Videos => ComponentLocator.Get<AdvertisementHandler>();

    [Fact]
    public void OnlyAVideoWithItsOwnRewardSucceeds()
    {
        Game.GoToTown();
        (VideoEnding, AdvertisementResultStatus)[] cases =
        [
            (VideoEnding.Watched, Success), (VideoEnding.RewardLate, Success), (VideoEnding.RewardTooLate, RewardError),
            (VideoEnding.ClosedEarly, RewardError), (VideoEnding.Broken, Cancel),
        ];
        foreach (var (ending, expected) in cases)
        {
            List<AdvertisementResultStatus> heard = [];
            Videos.StartShowRewardedVideo(2, heard.Add);
            // The second call finds a video under way and is answered at once, so its status comes
            // first in the list.
            Videos.StartShowRewardedVideo(2, heard.Add);
            Game.WaitFor(() => Scenes.Find<VideoWindow>() is not null);
            Scenes.Find<VideoWindow>()!.End(ending);
            Game.Settle();
            Assert.Equal([AlsoShowing, expected], heard);
            Assert.Equal(expected != Success, Game.Shows("@AdvertisementRewardVidePlayFailed"));
            // A failure leaves its message open, which must be closed before the next case.
            if (expected != Success)
                Game.Back();
        }
        Assert.Single(Game.TakeProblems());

        AdvertisementResultStatus? status = null;
        // The refusal comes before any window opens, so the status is Unavailable and no ending is
        // needed.
        Game.Services.Faults.Add("/api/advertisement/check=Korvane.Advertisement.DisallowedError:1");
        Videos.StartShowRewardedVideo(2, result => status = result);
        Game.Settle();
        Game.Click("@dialog_button_back");
        Assert.Equal(Unavailable, status);
    }

    /// <summary>
    /// Two refusals are outlasted by repeating the claim, so one reward arrives. Five are too many:
    /// the claim ends without one.
    /// </summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(5, 0)]
    public void ClaimIsRepeatedUntilTheServerHasHeardOfTheVideo(int refusals, int rewards)
    {
        Game.GoToTown();
        var (received, isConnecting) = (0, false);
        using var listening = Broker.Default.Subscribe<ConnectingPopupActiveMessage>(message => isConnecting = message.IsActive);
        Game.Services.Faults.Add($"/api/advertisement/check=Korvane.Advertisement.NotReceivedCallbackError:{refusals}");
        Videos.RequestRewardReceive(new AdvertisementCheckRequest(), _ => received++);
        Assert.True(isConnecting);
        // The connecting popup closes in both cases, so it marks the end of all tries.
        Game.WaitFor(() => !isConnecting);
        Assert.Equal(rewards, received);
    }
}
