using Korvane.Services;

namespace Korvane.Tests;

/// <summary>The computer's date was ahead for one start, and is right again.</summary>
public sealed class WrongClockTests : PlayerTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(15)]
    [InlineData(30)]
    [InlineData(800)]
    public void ThePresentDayAndSeasonGoOnAsTheyWere(int daysAhead)
    {
        SignIn(Preset.Mid);
        Services.Game.EditPlayer(ledger => ledger.Player.Season.Deeds.TourBook.IsBought = true);
        PlayADay();
        var (before, parcels) = (Standing(), WaitingParcels());

        Wait(TimeSpan.FromDays(daysAhead));
        SignIn();
        Assert.Equal(0, Standing().Finales);
        PlayADay();
        Wait(TimeSpan.FromDays(-daysAhead));
        SignIn();
        Assert.Equal(before, Standing());
        Assert.Subset(WaitingParcels(), parcels);

        Wait(TimeSpan.FromDays(2));
        SignIn();
        Assert.Equal((1, 0), (Standing().RollCalls, Standing().Finales));
        PlayADay();
    }

    [Fact]
    public void NoDayPaysTwiceAndNoneIsLeftOut()
    {
        const int days = 16;
        Assert.Equal(PaidIn(days, daysAhead: 0), PaidIn(days, daysAhead: 12));
    }

    [Fact]
    public void AWeekThatComesAgainBringsItsPrizeOnce()
    {
        Assert.True(IsSent("this week", Preset.Mid));
        Wait(TimeSpan.FromDays(60));
        Assert.True(IsSent("a week to come"));
        Wait(TimeSpan.FromDays(-60));
        Assert.False(IsSent("this week"));

        bool IsSent(string prize, Preset? preset = null)
        {
            SignIn(preset);
            var sent = 0;
            Services.Game.EditPlayer(ledger =>
            {
                sent = -ledger.Player.Parcels.Count;
                Post.SendOnce(ledger.Player, prize, ledger.Now, new(prize, prize), [Goods.Coins(1)]);
                sent += ledger.Player.Parcels.Count;
            });
            return sent > 0;
        }
    }

    [Fact]
    public void ASeasonThatWasSeenTooEarlyBeginsWithAllItsTries()
    {
        SignIn(Preset.Mid);
        Wait(TimeSpan.FromDays(21));
        SignIn();
        var left = TriesAfterAFight();
        Wait(TimeSpan.FromDays(-21));
        SignIn();
        Wait(TimeSpan.FromDays(14));
        SignIn();
        Assert.Equal(left, TriesAfterAFight());

        int TriesAfterAFight() => Ask(new GameEventQuestQuickStartRequest
        {
            raid_id = 2, raid_type = (int)RaidType.event_raid, raid_mode = (int)RaidMode.single, quest_id = 201,
        }).challenge_count.remaining_count;
    }

    [Fact]
    public void AGameThatWasSavedBeforeDaysWereKeptFindsThePresentOne()
    {
        SignIn(Preset.Mid);
        Services.Game.Edit(saved =>
        {
            var player = saved.Players[0];
            player.OtherDays.Clear();
            (player.SeenAt, player.SignedInAt) = (default, player.SignedInAt.AddDays(40));
            player.Today = new() { Date = player.Today.Date.AddDays(40) };
            player.Season = new() { StartedAt = player.Season.StartedAt.AddDays(42) };
            player.Round.WeekStart = player.Round.WeekStart.AddDays(42);
            player.Duels.CaughtUpTo = player.Cup.CaughtUpTo = Services.Clock.Now.AddDays(40);
        });
        SignIn();
        Services.Game.EditPlayer(ledger =>
        {
            var (player, now) = (ledger.Player, ledger.Now);
            Assert.Equal((now.GameDate, Season.CurrentStart), (player.Today.Date, player.Season.StartedAt));
            Assert.Equal((1, now.WeekStart), (player.Today.Deeds[Goal.RollCalls], player.Round.WeekStart));
            Assert.True(player.Duels.CaughtUpTo <= now && player.Cup.CaughtUpTo <= now);
        });
    }

    void PlayADay()
    {
        Ask(new ProduceBossSkipRequest { stage_id = 1, challenge_count = 5 });
        Ask(new HomeRewardReceiveRequest { home_reward_id = Ask(new HomeRequest()).home_reward.receivable_home_reward_id });
    }

    (bool HasBook, int RollCalls, int Finales, int Gift) Standing()
    {
        var (gift, standing) = (Ask(new HomeRequest()).home_reward.receivable_home_reward_id, default((bool, int, int)));
        Services.Game.EditPlayer(ledger =>
        {
            var today = ledger.Player.Today;
            standing = (ledger.Player.Season.Deeds.TourBook.IsBought, today.Deeds[Goal.RollCalls], today.FinaleWins);
        });
        return (standing.Item1, standing.Item2, standing.Item3, gift);
    }

    HashSet<int> WaitingParcels()
    {
        HashSet<int> ids = [];
        Services.Game.EditPlayer(ledger => ids.UnionWith(
            ledger.Player.Parcels.Where(parcel => parcel.IsWaiting(ledger.Now)).Select(parcel => parcel.Id)));
        return ids;
    }

    /// <summary>The parcels of each sender.</summary>
    string PaidIn(int days, int daysAhead)
    {
        Services.Game.StartOver();
        SignIn(Preset.Mid);
        if (daysAhead > 0)
        {
            Wait(TimeSpan.FromDays(daysAhead));
            SignIn();
            Wait(TimeSpan.FromDays(-daysAhead));
        }
        for (var day = 0; day < days; day++, Wait(TimeSpan.FromDays(1)))
            SignIn();
        Wait(TimeSpan.FromDays(-days));

        var paid = "";
        Services.Game.Edit(saved => paid = string.Join('\n', saved.Players[0].Parcels
            .Where(parcel => parcel.ReceivedAt is null)
            .CountBy(parcel => parcel.Message.English.Split(" place ")[0]).OrderBy(sender => sender.Key, StringComparer.Ordinal)));
        return paid;
    }
}
