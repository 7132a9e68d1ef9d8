/*
 * Fills the home screen and hands out a reward twice a day. Home and ReceiveReward both ask
 * WaitingReward, which goes by the clock and by when the player last took one. So the id that Home
 * reports is the one that ReceiveReward accepts, until it is taken or another period brings a
 * different one. Raffles come from a sheet and are listed only for a player with a prize to claim.
 */
namespace Korvane.Services;

static class HomeHandlers
{
    /// <summary>
    /// Half a day, so PeriodStart has just two answers for each day.
    /// </summary>
    static readonly TimeSpan RewardPeriod = TimeSpan.FromHours(12);
    static readonly List<Sheet.Line> Raffles = Sheets.Read("Raffles");

    /// <summary>Every feature adds its own share; see <see cref="Shares"/>.</summary>
    public static HomeResponse Home(HomeRequest request, Call call)
    {
        var (player, now) = (call.Player, call.Now);
        return new()
        {
            has_present = player.Parcels.Exists(parcel => parcel.IsWaiting(now)),
            home_reward =
                new() { last_lotted_at = PeriodStart(now).ToISOString(), receivable_home_reward_id = WaitingReward(call)?.Id ?? 0 },
            announcement_updated_at = Gazette.UpdatedAt(now).ToISOString(),
            lottery_campaigns = player.HasPrizeToClaim ? [.. Raffles.Select(line => Raffle(line, call))] : [],
            warning_messages = [.. player.Warnings.Select(warning =>
                new PlayerWarningMessage { inserted_at = warning.At.ToISOString(), text = warning.Text.In(player.Language) })],
        };
    }

    public static HomeRewardReceiveResponse ReceiveReward(HomeRewardReceiveRequest request, Call call)
    {
        // With nothing waiting the left side is null, which differs from every number. So the 0
        // that Home sends for no reward is refused too.
        if (WaitingReward(call)?.Id != request.home_reward_id)
            throw new Refusal("Korvane.Advertisement.ExpiredRewardError");
        // From here on WaitingReward finds nothing until the next period, so a second request is
        // refused.
        call.Player.Today.HomeRewardTakenAt = call.Now;
        call.Ledger.Give(Tables.HomeRewardDetail.AllWith(row => row.HomeRewardId, request.home_reward_id)
            .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)));
        return new();
    }

    /// <summary>05:00 or 17:00.</summary>
    static DateTimeOffset PeriodStart(DateTimeOffset now) => now - now.DayStart < RewardPeriod ? now.DayStart : now.DayStart + RewardPeriod;

    /// <summary>The morning's is simply given; the evening's comes with a video, except on a player's first day.</summary>
    static HomeRewardData? WaitingReward(Call call)
    {
        // The evening period runs on past midnight: 04:59 still belongs to the 17:00 before it.
        var start = PeriodStart(call.Now);
        // On the first day this is false in the evening as well, so the reward without a video
        // comes twice.
        var hasVideo = start != call.Now.DayStart && call.Now.DaysSince(call.Player.StartedAt) > 0;
        // Null compares as false, so a reward that was not yet taken is waiting. One taken at
        // 09:00 lies before 17:00 and does not block the evening's.
        var isTaken = call.Player.Today.HomeRewardTakenAt >= start;
        return isTaken ? null : Tables.HomeReward.FirstWith(row => row.IsAdvertisementReward, hasVideo);
    }

    /// <summary>
    /// The end is worked out from the current month at each call, so a raffle in the sheet runs on
    /// from month to month. The player's short id makes the unique id differ between players.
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

/// <summary>
/// Keeps its text in all its languages; Home picks the player's when it is shown.
/// </summary>
public sealed record Warning(DateTimeOffset At, Words Text);

public sealed partial class Today
{
    /// <summary>
    /// Holds the moment and not just a flag, because one day has two periods to tell apart.
    /// </summary>
    public DateTimeOffset? HomeRewardTakenAt { get; set; }
}

public sealed partial class Player
{
    public List<Warning> Warnings { get; init; } = [];

    /// <summary>Has won something that comes by real post.</summary>
    public bool HasPrizeToClaim { get; set; }

    /// <summary>Whether the stage lock with this key has come off.</summary>
    public bool HasOpened(string lockKey) =>
        ClearedScene >= (Tables.FunctionUnlock.FirstWith(row => row.LockKey, lockKey)?.ClearStageNumber ?? 0);
}
