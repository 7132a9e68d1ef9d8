/*
 * Works out whether a raid can still be challenged, whether more tries can be bought and at what
 * prices, and takes in new counts. The raid type picks the price table and the source of extra
 * tries. Both update methods end in SetDirty.
 */
namespace Korvane.Network.Apis;

public partial class GameEventRaidInfo
{
    public bool HasRemainsChallengeCount => challenge_count.is_unlimited || challenge_count.remaining_count > 0;
    public bool HasChallengeCountResetHours => reset_hours.Length > 0;
    public IGameEventChallengeCountAddable? ChallengeCountAddable => RaidType.GetChallengeCountAddable(raid_id);

    /// <summary>
    /// The limit must be a counted one, and a null ChallengeCountAddable gives false.
    /// </summary>
    public bool CanAddChallengeCount =>
        (IsRaidBoss || IsSolo) && !challenge_count.is_unlimited && IsOpenTime && ChallengeCountAddable?.IsChallengeCountAddable() == true;

    /// <summary>The prices of further challenges.</summary>
    public IReadOnlyList<IAddCountMasterData> AddCountMasterData => RaidType switch
    {
        RaidType.event_raid => MasterDataManager.Current.RaidEventChallengeCountBuySetting,
        RaidType.ranking_event => MasterDataManager.Current.RaidRankingEventChallengeCountBuySetting,
        RaidType.tower => MasterDataManager.Current.TowerChallengeCountBuySetting,
        RaidType.area_event => MasterDataManager.Current.AreaEventChallengeCountBuySetting,
        RaidType.raid_boss => MasterDataManager.Current.RaidBossChallengeCountBuySetting,
        _ => [],
    };

    /// <summary>
    /// The highest To is the purchase limit: rows ending at 3 and 10 with 4 bought leave 6. An
    /// empty table makes Max null, which ends as 0.
    /// </summary>
    public int RemainingAddCount => AddCountMasterData.Max(row => (int?)row.To) - purchased_challenge_count_by_coin ?? 0;
    public bool HasRemainingAddCount => RemainingAddCount > 0;

    public void UpdateRemainingChallenge(int remainingChallengeCount, bool isUnlimitedChallenge)
    {
        (challenge_count.remaining_count, challenge_count.is_unlimited) = (remainingChallengeCount, isUnlimitedChallenge);
        // Read before the badge update, since the comparison below must see the old state to
        // notice a change.
        var hadBadge = IsShowBadge;
        UpdateBadgeForChallengeCountOrPresentChance();
        IsNeedsRefreshBanner = hadBadge != IsShowBadge;
        SetDirty();
    }

    public void UpdatePurchasedChallengeCountByCoin(int count)
    {
        purchased_challenge_count_by_coin = count;
        SetDirty();
    }
}
