/*
 * Works out whether any contest has something to do and publishes the answer for the live door.
 * The rule keeps no state: each listed message, or a call from the menu, evaluates it afresh from
 * the entities.
 */
using Korvane.Town.MultiPvp;

namespace Korvane.Common.GlobalMenu;

/// <summary>The Contests door has a badge while any contest that is open to the player has something to do.</summary>
public sealed class LiveBadgeManager : MenuComponent
{
    /// <summary>
    /// An entity that is not loaded counts as nothing to do. Remaining PvP and PvpEx challenges
    /// count only once the player's rank has unlocked them; the other two sources are asked without
    /// a rank check here.
    /// </summary>
    public static bool IsBadge() =>
        (EntityRepository.GetOrNull<PvpEntity>() is { ChallengeOverview.remaining_challenge_count: > 0 }
            && !PlayerRankBonusType.unlock_pvp.IsLocked())
        || EntityRepository.GetOrNull<GameEventEntity>()?.IsBadge() == true
        || EntityRepository.GetOrNull<MultiPvpEntity>() is { IsGlobalMenuBadgeOn: true }
        || (EntityRepository.GetOrNull<PvpExEntity>() is { Challenge.remaining_challenge_count: > 0 }
            && !PlayerRankBonusType.unlock_pvp_ex.IsLocked());

    public void UpdateGlobalMenuBadge() => Publish(new ShowBadgeForLive(IsBadge()));

    protected override void OnCreated()
    {
        On<UpdateGuildRaidEntity>(UpdateGlobalMenuBadge);
        On<UpdatePvpEntity>(UpdateGlobalMenuBadge);
        On<UpdatePvpExEntity>(UpdateGlobalMenuBadge);
        On<UpdateGvgBadgeMessage>(UpdateGlobalMenuBadge);
        On<UpdateMultiPvpBadgeMessage>(UpdateGlobalMenuBadge);
        On<UpdateAllUnitDeckMessage>(message =>
        {
            // Changes to decks of other types do not lead to a new evaluation.
            if (message.DeckType == AllUnitDeckType.gvg)
                UpdateGlobalMenuBadge();
        });
    }
}
