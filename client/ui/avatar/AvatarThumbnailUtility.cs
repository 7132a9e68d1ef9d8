/*
 * Checks the player's decks, events and earn teams for a unit, answering with a flag or with a
 * localized text of reasons, and tells whether an avatar gives a raid bonus. The entities are
 * fetched from the repository at each use, and no result is kept here.
 */
namespace Pellox.Common;

/// <summary>Where an owned unit is tied up, and so cannot be sent away or used.</summary>
public static class AvatarThumbnailUtility
{
    static DeckEntity Decks => EntityRepository.Get<DeckEntity>();
    static MultiPvpEntity MultiPvp => EntityRepository.Get<MultiPvpEntity>();
    static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();
    static PlayerProduceEarnEntity Earn => EntityRepository.Get<PlayerProduceEarnEntity>();

    /// <summary>
    /// Both out values are filled before the other checks, so they hold whatever decides the
    /// result. A unit that is only in a battle deck gives true with both of them false.
    /// </summary>
    public static bool IsAssignedAnyDeck(int playerUnitId, out bool isLinkUnit, out bool isEarnUnit)
    {
        (isLinkUnit, isEarnUnit) = (Decks.IsLinkUnit(playerUnitId), Earn.IsInDeck(playerUnitId));
        return isLinkUnit || isEarnUnit || Decks.IsSetUnitInBattleDeck(playerUnitId) || MultiPvp.IsDeckUnit(playerUnitId)
            || Events.ElementalEvents.IsDeckUnit(playerUnitId);
    }

    /// <summary>A title and a line for each reason; empty if nothing keeps the unit.</summary>
    public static string CreateUnselectableToastMessage(
        int playerSubUnitId, bool isDuringAfterObtainedCoolDown = false, bool isDuringBreedCoolTime = false)
    {
        List<string> reasons = [];
        Add(Decks.IsSetUnitInBattleDeck(playerSubUnitId), "UnitUnselectable-Toast-DuringTeamFormation");
        Add(Decks.IsLinkUnit(playerSubUnitId), "UnitUnselectable-Toast-DuringTeamLinkSkillFormation");
        Add(MultiPvp.DeckPlayerUnits.Any(unit => unit.player_sub_unit_id == playerSubUnitId),
            "UnitUnselectable-Toast-DuringMultiPvpFormation");
        Add(MultiPvp.DeckLinkPlayerSubUnitIds.Contains(playerSubUnitId), "UnitUnselectable-Toast-DuringMultiPvpLinkSkillFormation");
        // Only the first event that holds the unit is named, even if several do.
        if (Events.ElementalEvents.EnumerateEvents().FirstOrDefault(model => model.IsDeckUnit(playerSubUnitId)) is { } holder)
            reasons.Add(LocalizationText.Format("InFormationFormat", holder.ElementalEvent?.Name ?? ""));
        Add(Earn.IsInDeck(playerSubUnitId), "UnitUnselectable-Toast-DuringEarnFormation");
        Add(isDuringAfterObtainedCoolDown, "UnitUnselectable-Toast-DuringAfterObtainedCoolDown");
        Add(isDuringBreedCoolTime, "UnitUnselectable-Toast-DuringBreedCoolDown");
        // The title is prepended only when there is a reason, so two reasons give three lines.
        return reasons.Count == 0 ? "" : string.Join('\n', reasons.Prepend(LocalizationText.Get("UnitUnselectable-Toast-Title")));

        // The conditions are arguments and so are evaluated on each call; only the text lookup
        // depends on them. Reasons do not exclude each other, and the order of the calls is the
        // order of the lines.
        void Add(bool holds, string key)
        {
            if (holds)
                reasons.Add(LocalizationText.Get(key));
        }
    }

    /// <summary>
    /// An id of 0 gives false before the bonus model is fetched.
    /// </summary>
    public static bool IsBonusAvatar(RaidType raidType, int raidId, int avatarId) =>
        avatarId != 0 && Events.GetAvatarBonusModel(raidType, raidId).IsBonusAvatar(avatarId);
}
