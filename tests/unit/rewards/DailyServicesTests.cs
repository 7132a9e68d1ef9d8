/*
 * Plays through the daily rewards on the local services: parcels, login bonuses, the home reward,
 * errands and the campaigns on the home screen. Each test signs in with a preset, then sends
 * requests through Ask, which fails on a refusal, or Refused, which fails on a grant, so even a
 * call without an assertion checks something. Wait moves the clock between them. Me and Units read
 * what the client holds at that moment, so a value to compare with is taken before the request
 * that changes it.
 */
using Korvane.Services;
using Korvane.Town.Present;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class DailyServicesTests : PlayerTest
{
    [Fact]
    public void WelcomeParcelsAreReceivedOnce()
    {
        SignIn(Preset.New);
        var (troupe, coins, received) = (Units.Count, Me.money, 0);
        foreach (var tab in Enum.GetValues<PresentTabType>())
        {
            int[] ids = [.. Ask(new PresentListRequest { type = (int)tab }).presents.Select(present => present.id)];
            Assert.NotEmpty(ids);
            // The same request sent twice must still name the ids, in ascending order whatever
            // order the list had.
            Assert.Equal(ids.Order(), AskTwice(new PresentReceiveRequest { type = (int)tab, present_ids = ids }).received_present_ids);
            // A newly built request for parcels already received is granted too, but brings no
            // items.
            Assert.Empty(Ask(new PresentReceiveRequest { type = (int)tab, present_ids = ids }).updated_items);
            received += ids.Length;
        }
        Assert.True(Units.Count == troupe + 1 && Me.money > coins);
        Assert.Equal(received, Ask(new PresentHistoryRequest()).presents.Length);
        Assert.False(Ask(new HomeRequest()).has_present);
        AssertBothSidesAgree();

        // The test sends no sign-in here: an hour is enough for a parcel to wait again.
        Wait(TimeSpan.FromHours(1));
        Assert.True(Ask(new HomeRequest()).has_present);
    }

    [Fact]
    public void ParcelsComeInPagesAndExpire()
    {
        SignIn(Preset.Mid);
        const int dated = (int)PresentTabType.HasDeadline;
        var first = Ask(new PresentListRequest { type = dated });
        List<PresentPresent> all = [.. first.presents];
        // The offset is the number of parcels read so far; an empty page fails the pattern and
        // ends the loop.
        while (Ask(new PresentListRequest { type = dated, offset = all.Count }).presents is [_, ..] page)
            all.AddRange(page);
        Assert.True(first.total_count > first.presents.Length);
        // Counted by distinct id, so that a parcel repeated on two pages can't hide one that was
        // left out.
        Assert.Equal(first.total_count, all.DistinctBy(present => present.id).Count());

        Wait(TimeSpan.FromDays(1));
        // One day on, the last parcel of the list has expired and the first has not. The request
        // is still granted: it pays the one that is left and flags the other.
        var late = Ask(new PresentReceiveRequest { type = dated, present_ids = [all[0].id, all[^1].id] });
        Assert.True(late.has_expired);
        Assert.Equal([all[0].id], late.received_present_ids);
    }

    [Theory]
    [InlineData(Preset.New, 1)]
    [InlineData(Preset.Veteran, 5)]
    public void APatronsRankSaysHowManyDaysOfAMonthCanBeMadeUpFor(Preset preset, int slips)
    {
        SignIn(preset);
        Wait(TimeSpan.FromDays(5));
        // With one slip, day 4 is granted and day 10 refused; with five, days 4 to 19 are granted
        // and day 20 refused. Day 10 passes for the veteran, so the number of slips decides and
        // not the day.
        int[] missed = [4, 10, 16, 18, 19, 20];
        Assert.All(missed[..slips], day => Ask(MakeUpFor(day)));
        Refused(MakeUpFor(missed[slips]));

        static LoginBonusCompensateRequest MakeUpFor(int day) =>
            new() { monthly_login_bonus_type = (int)MonthlyLoginBonusType.normal, target_day = day };
    }

    [Fact]
    public void TheDayTurnsAtFive()
    {
        (int, bool) RollCall(Preset? preset = null) =>
            SignIn(preset).beginner_login_bonus is [var card] ? (card.day, card.is_received) : default;
        int Reward() => Ask(new HomeRequest()).home_reward.receivable_home_reward_id;

        Assert.Equal((1, true), RollCall(Preset.New));
        // This stops two minutes before the turn: a second sign-in still shows day 1, now without
        // a stamp, and the home reward can be used up.
        Wait(new TimeSpan(16, 58, 0));
        Assert.Equal((1, false), RollCall());
        Ask(new HomeRewardReceiveRequest { home_reward_id = Reward() });
        Assert.Equal(0, Reward());

        Wait(TimeSpan.FromMinutes(2));
        Assert.Equal((2, true), RollCall());
        Assert.NotEqual(0, Reward());
        Wait(TimeSpan.FromDays(14));
        Assert.Single(SignIn().comeback_login_bonus);
        // Days drops the fraction, so 13 stands for an end between 13 and 14 days ahead; the
        // comparison also demands just one poster.
        Assert.Equal([13], Ask(new PlayerInitializeRequest()).event_news_for_target_player.Select(poster =>
            (ServerDateTime.ParseOrDefault(poster.end_at) - ServerDateTime.Now).Days));
    }

    [Fact]
    public void TheFirstCastIsRewardedOnceAMonth()
    {
        int Presents()
        {
            var count = 0;
            Services.Game.EditPlayer(ledger =>
                count = ledger.Player.Parcels.Count(parcel => parcel.Message.In(LanguageType.english).Contains("First Cast")));
            return count;
        }

        SignIn(Preset.Veteran);
        Assert.Equal(0, Presents());
        Wait(TimeSpan.FromDays(15));
        SignIn();
        var presents = Presents();
        Assert.NotEqual(0, presents);
        Wait(TimeSpan.FromDays(1));
        SignIn();
        Assert.Equal(presents, Presents());
    }

    [Fact]
    public void ErrandsAreAnnouncedOncePayPointsAndReturnTheNextDay()
    {
        const int winAFinale = 5, twentyPoints = 101;
        static int[] Daily(MissionAchievedEntity[] achieved) =>
            [.. achieved.Where(one => one.Category == MissionCategory.daily).Select(one => one.Id)];
        // The id is sent doubled, and the reward must be paid just once: the gains are compared
        // below with a single sum of the group's rows.
        static MissionReceiveRequest Receive(int id) => new() { mission_category = (int)MissionCategory.daily, mission_ids = [id, id] };

        SignIn(Preset.Mid);
        Ask(new ProduceStageStartRequest());
        Refused(Receive(winAFinale));
        Assert.Equal([winAFinale], Daily(Ask(new ProduceBossSkipRequest { stage_id = 1, challenge_count = 1 }).achieved_missions));
        Assert.Empty(Daily(Ask(new HomeRequest()).achieved_missions));
        var received = AskTwice(Receive(winAFinale));
        Assert.Equal([twentyPoints], Daily(received.achieved_missions));
        var tables = MasterDataManager.Current;
        var groupId = tables.DailyMission.First(row => row.Id == winAFinale).RewardGroupId;
        var reward = tables.MissionReward.AllWith(row => row.GroupId, groupId).Sum(row => row.Quantity);
        Assert.Equal(reward, received.updated_items.Sum(item => item.Gain));
        // AskTwice sent one request object twice and got an answer both times; a newly built
        // request for the same errand is refused.
        Refused(Receive(winAFinale));
        Ask(Receive(twentyPoints));
        Assert.Equal(20, Ask(new MissionListRequest()).daily.point_info.current_point);
        AssertBothSidesAgree();

        Wait(TimeSpan.FromDays(1));
        Assert.All(Ask(new MissionListRequest()).daily.entities, entry =>
            Assert.Equal((0, false), (entry.achieved_count, entry.is_received)));
    }

    [Fact]
    public void AnErrandThatWasAnnouncedStaysReached()
    {
        const int presence = 39;
        SignIn(Preset.Mid);
        // The key is the category and the id with a space between; without it the errand counts as
        // not yet received and can be announced again.
        Services.Game.EditPlayer(ledger => ledger.Player.Ever.ReceivedErrands.Remove($"{MissionCategory.main} {presence}"));
        Assert.Contains(Ask(new HomeRequest()).achieved_missions, one => (one.Category, one.Id) == (MissionCategory.main, presence));
        // The order matters: the home request has to announce the errand before the props are
        // taken off the units, and Ask fails if the reward is then refused.
        Services.Game.EditPlayer(ledger => ledger.Player.Props.ForEach(prop => prop.player_sub_unit_id = 0));
        Ask(new MissionReceiveRequest { mission_category = (int)MissionCategory.main, mission_ids = [presence] });
    }

    [Theory]
    [InlineData(Preset.New, 1, 0, 0)]
    [InlineData(Preset.Mid, 3, 3, 2)]
    [InlineData(Preset.Veteran, 1, 1, 0)]
    public void WhateverTheHomeScreenOffersOpens(Preset preset, int campaigns, int passes, int raffles)
    {
        SignIn(preset);
        var home = Ask(new HomeRequest());
        Assert.Equal(
            (campaigns, passes, raffles),
            (home.opened_campaign_missions.Length, home.mission_pass_campaign_badge_list.Length, home.lottery_campaigns.Length));
        Assert.Equal(preset == Preset.Mid, home.game_event.has_physical_reward);

        foreach (var campaign in home.opened_campaign_missions)
        {
            Ask(new MissionCampaignListRequest { schedule_id = campaign.schedule_id });
            // The client's own reckoning reads the entity that the list request above has just
            // filled, so it must come after that request.
            Assert.Equal(campaign.is_show_badge, EntityRepository.Get<PlayerMissionListEntity>().IsReceiveReward(MissionCategory.campaign));
        }
        foreach (var pass in home.mission_pass_campaign_badge_list)
            Ask(new MissionPassTopRequest { campaign_id = pass.campaign_id });
        foreach (var pickup in home.pickup_missions)
            Ask(new MissionPickupListRequest { schedule_id = pickup.schedule_id });
        foreach (var campaign in Ask(new MissionUnitCampaignListRequest()).campaigns)
            Ask(new MissionUnitCampaignDetailRequest { schedule_id = campaign.schedule_id });
        Ask(new DailyChargeBonusTopRequest());
        Ask(new DailyChargeBonusExTopRequest());
        Ask(new ArchiveIndexRequest());
        Assert.All(Ask(new GlobalMenuListRequest()).event_news, banner =>
            Assert.Equal(200, Finish(new HttpCall("GET", banner.resource_url).Send()).Result!.Status));
    }
}
