/*
 * Checks that the reward steps which the client computes from a mission pass offer exactly the ids
 * that the services pay.
 */
using Korvane.Services;
using Pellox.Town.MissionPass;

namespace Korvane.Tests;

public sealed class TourBookTests : PlayerTest
{
    [Fact]
    public void TheTrackOffersExactlyWhatTheServicesPay()
    {
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger => ledger.Player.Count(Goal.DailyPoints, 100));
        var steps = MissionPassStepModel.Of(Ask(new MissionPassTopRequest { campaign_id = 1 }).campaign);
        int[] due = [.. steps.SelectMany(step => step.ReceivableIds)];
        Assert.Equal([1f, .5f, 0], steps.Take(3).Select(step => step.Reach));
        Assert.Equal([1, 3], due);

        // Id 1 is due, yet the request is refused as a whole for the other id, and 1 is still paid
        // below.
        foreach (var paidOrUnreached in (int[])[2, 5])
            Refused(new MissionPassReceiveRewardRequest { campaign_id = 1, reward_ids = [1, paidOrUnreached] });
        Assert.Equal(due, Ask(new MissionPassReceiveRewardRequest { campaign_id = 1, reward_ids = [.. due, .. due] }).received_reward_ids);
        AssertBothSidesAgree();
    }
}
