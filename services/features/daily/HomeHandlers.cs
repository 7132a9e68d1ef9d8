/*
 * Answers the home screen with badges, dates and lists worked out from the player, the call's time
 * and the tables, and hands out the reward that waits there twice a day. Home and ReceiveReward
 * meet in WaitingReward: the one shows the id it finds, the other compares the id sent back with a
 * fresh look. Between the two calls the state is Player.HomeRewardTakenAt, which ReceiveReward
 * sets and WaitingReward reads. The Player members declared at the end hold what these answers
 * need to remember.
 */
namespace Korvane.Services;

static class HomeHandlers
{
    const int RaidBossTriesADay = 3;

    /// <summary>
    /// Splits the day, which starts at 05:00, in two. At 16:59 only 11 h 59 min have passed, so the
    /// period still began at 05:00; at 17:00 the difference is no longer below 12 h and the
    /// evening's begins.
    /// </summary>
    static readonly TimeSpan RewardPeriod = TimeSpan.FromHours(12);
    static readonly List<Sheet.Line> Raffles = Sheets.Read("Raffles");

    /// <summary>What belongs to events and shops stays away until the player has come far enough to use it.</summary>
    public static HomeResponse Home(HomeRequest request, Call call)
    {
        var (player, now) = (call.Player, call.Now);
        // One Errands serves the badges, campaigns, pickups and passes below, so they are worked
        // out from the same player and the same moment.
        var errands = new Errands(player, now);
        var unitCampaigns = MissionHandlers.UnitCampaigns(errands, now);
        var (monthStart, isInGuild) = (now.MonthStart.ToISOString(), player.GuildId != 0);
        // Opened by progress and running today are both needed: without either, the answer has no
        // co-op and a remaining count of 0.
        var hasRaidBoss = HasOpened(player, "RaidBoss") && Tables.RaidBoss.Any(boss => now.IsWithin(boss.StartAt, boss.EndAt));
        return new()
        {
            has_present = player.Parcels.Exists(parcel => parcel.IsWaiting(now)),
            has_mission = errands.Open.Exists(errand =>
                errand.IsReceivable && errand.Category is MissionCategory.main or MissionCategory.daily or MissionCategory.limited),
            has_stage_up_pass_reward = SeasonTicketHandlers.Active(call).Any(pass => !pass.is_daily_bonus_received),
            gacha = new() { has_free_playable = true },
            home_reward =
                new() { last_lotted_at = PeriodStart(now).ToISOString(), receivable_home_reward_id = WaitingReward(call)?.Id ?? 0 },
            announcement_updated_at = Gazette.UpdatedAt(now).ToISOString(),
            store_shop_updated_at = monthStart,
            credit_card_shop_updated_at = monthStart,
            latest_stage_up_pass_open_at = player.StartedAt.ToISOString(),
            opened_campaign_missions = [..
                from term in errands.Campaigns
                let missions = errands.Of(MissionCategory.campaign, term.Id)
                select new MissionListOpenedCampaign
                {
                    schedule_id = term.Id,
                    end_at = term.EndsAt.ToISOString(),
                    is_show_badge = missions.Exists(errand => errand.IsReceivable),
                }],
            pickup_missions = MissionHandlers.Pickups(errands),
            mission_pass_campaign_badge_list = HasOpened(player, "StageUpPass") ? TourBookHandlers.Badges(errands) : [],
            unit_campaign_badge_info = new()
            {
                is_open_unit_campaign = unitCampaigns.Length > 0,
                opened_unit_campaign_max_end_at = unitCampaigns.Max(campaign => campaign.end_at) ?? "",
                achieved_schedule_ids =
                    [.. unitCampaigns.Where(campaign => campaign.is_show_badge).Select(campaign => campaign.schedule_id)],
            },
            daily_charge_bonus_list = player.SeesEvents ? [ShopBonusHandlers.SpendingBadge(call)] : [],
            daily_charge_bonus_ex_list = player.SeesEvents ? [ShopBonusHandlers.BuyingBadge(call)] : [],
            lottery_campaigns = player.HasPrizeToClaim ? [.. Raffles.Select(line => Raffle(line, call))] : [],
            game_event = new()
            {
                has_physical_reward = player.HasPrizeToClaim
                    && Tables.RaidRankingEvent.Any(row => row.PhysicalRewardStartAt <= now && now <= row.PhysicalRewardEndAt),
                raid_boss_has_coop = hasRaidBoss && isInGuild,
                raid_boss_remaining_count = hasRaidBoss ? RaidBossTriesADay : 0,
            },
            pvp_ex_challenge = DuelHandlers.CupChallenge(call),
            warning_messages = [.. player.Warnings.Select(warning =>
                new PlayerWarningMessage { inserted_at = warning.At.ToISOString(), text = warning.Text.In(player.Language) })],
        };
    }

    public static HomeRewardReceiveResponse ReceiveReward(HomeRewardReceiveRequest request, Call call)
    {
        // The id must be that of the reward waiting now, so one shown at 16:59 is refused after
        // 17:00 if the evening's differs. With nothing waiting the left side is null, which equals
        // no number, so even the 0 that Home sends for "none" is refused.
        if (WaitingReward(call)?.Id != request.home_reward_id)
            throw new Refusal("Korvane.Advertisement.ExpiredRewardError");
        // From here on WaitingReward finds nothing until the next period starts, which is what
        // stops a second claim. It has to stay behind the check above, or that check would refuse
        // every claim.
        call.Player.HomeRewardTakenAt = call.Now;
        // A reward can have several detail rows; each becomes one Goods.
        call.Ledger.Give(Tables.HomeRewardDetail.AllWith(row => row.HomeRewardId, request.home_reward_id)
            .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)));
        return new();
    }

    /// <summary>
    /// A key without a row in FunctionUnlock asks for scene 0, so a missing row locks nothing for a
    /// player whose ClearedScene is 0 or more.
    /// </summary>
    static bool HasOpened(Player player, string lockKey) =>
        player.ClearedScene >= (Tables.FunctionUnlock.FirstWith(row => row.LockKey, lockKey)?.ClearStageNumber ?? 0);

    /// <summary>05:00 or 17:00.</summary>
    static DateTimeOffset PeriodStart(DateTimeOffset now) => now - now.DayStart < RewardPeriod ? now.DayStart : now.DayStart + RewardPeriod;

    /// <summary>The morning's is simply given; the evening's comes with a video, except on a player's first day.</summary>
    static HomeRewardData? WaitingReward(Call call)
    {
        var start = PeriodStart(call.Now);
        // Both halves must hold: a start other than the day's own means evening, and at least one
        // day must have gone by since the player began. A newcomer's first evening therefore gets
        // the row without a video.
        var hasVideo = start != call.Now.DayStart && call.Now.DaysSince(call.Player.StartedAt) > 0;
        // A player who has never taken one has null here, and null >= start is false, so the
        // reward waits. Taken at 16:30, it is gone until 17:00, when the start moves past that
        // time.
        return call.Player.HomeRewardTakenAt >= start ? null : Tables.HomeReward.FirstWith(row => row.IsAdvertisementReward, hasVideo);
    }

    /// <summary>
    /// The player's ShortId makes unique_id differ between players for the same line, while
    /// url_param is the bare key in lower case, whatever the server's culture.
    /// </summary>
    static LotteryCampaignCampaign Raffle(Sheet.Line line, Call call) => new()
    {
        unique_id = $"{line["Key"]}-{call.Player.ShortId}",
        url_param = line["Key"].ToLowerInvariant(),
        name = line.Words("Name").In(call.Player.Language),
        end_at = call.Now.EndOfMonth.ToISOString(),
        rewards =
            [new() { label = line.Words("Label").In(call.Player.Language), rewards = [line.Words("Prize").In(call.Player.Language)] }],
    };
}

public sealed record Warning(DateTimeOffset At, Words Text);

public sealed partial class Player
{
    /// <summary>
    /// Null until the first claim. Only its place before or after the current period's start
    /// matters.
    /// </summary>
    public DateTimeOffset? HomeRewardTakenAt { get; set; }
    public List<Warning> Warnings { get; init; } = [];

    /// <summary>Has won something that comes by real post.</summary>
    public bool HasPrizeToClaim { get; set; }
}
