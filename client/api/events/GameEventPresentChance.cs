/*
 * Tells whether a present chance is running, either as an offer of bonuses or as one active bonus,
 * and clears it after expiry.
 */
namespace Korvane.Network.Apis;

public partial class GameEventPresentChance
{
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(expire_at);
    public bool IsActiveBonusOrAppearanceChance => !IsExpire() && (is_active_bonus || is_appearance_present_chance);

    /// <summary>The bonuses to choose from.</summary>
    public RaidRankingEventPresentBonusData[] PresentBonuses => is_appearance_present_chance
        ? MasterDataManager.Current.RaidRankingEventPresentBonus.AllWith(row => row.PresentBonusGroupId, present_bonus_group_id)
        : [];

    /// <summary>
    /// Follows the flag alone and does not check the expiry.
    /// </summary>
    public RaidRankingEventPresentBonusData? ActivePresentBonus =>
        is_active_bonus ? MasterDataManager.Current.RaidRankingEventPresentBonus.FirstOrDefaultWithErrorLog(present_bonus_id) : null;

    /// <summary>
    /// The exact moment of expiry already counts as expired.
    /// </summary>
    public bool IsExpire() => ExpireAt <= ServerDateTime.Now;

    /// <summary>
    /// Does nothing before expiry, so it can be called at any time; afterwards it clears flags, ids
    /// and count together.
    /// </summary>
    public void ResetForExpire()
    {
        if (!IsExpire())
            return;
        (expire_at, is_active_bonus, is_appearance_present_chance) = ("", false, false);
        (present_bonus_group_id, present_bonus_id, remaining_count) = (0, 0, 0);
    }
}
