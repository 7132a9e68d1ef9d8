/*
 * Keeps a working list of link unit ids beside the saved one and derives the active skills of both
 * from the owned units on each read. SetLinkUnits replaces only the working list, Cancel returns
 * it to the saved one, and RequestUpdate makes it the saved one.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>The chorus of the Lamp Round's cast while it is edited. It sends nothing: its screen does.</summary>
public sealed class MultiPvpLinkUnitDeck(IReadOnlyList<int> playerSubUnitIds) : ILinkUnitDeck
{
    public IReadOnlyList<int> LinkPlayerSubUnitIds { get; private set; } = playerSubUnitIds;
    public IReadOnlyList<int> SavedLinkPlayerSubUnitIds { get; private set; } = playerSubUnitIds;
    public IReadOnlyList<DeckLinkSkill> ActiveLinkSkills => SkillsOf(LinkPlayerSubUnitIds);
    public IReadOnlyList<DeckLinkSkill> SavedActiveLinkSkills => SkillsOf(SavedLinkPlayerSubUnitIds);
    public IReadOnlyList<TeamUnit> TeamUnits { get; private set; } = [];
    public bool IsShowTeamInfo => false;

    static IReadOnlyList<UnitPlayerSubUnit> Owned => EntityRepository.Get<PlayerUnitEntity>().SubUnits;

    public void SetTeamUnits(IEnumerable<UnitPlayerSubUnit> units) => TeamUnits = [.. units.Select(unit => TeamUnit.Create(unit, 0))];

    /// <summary>
    /// Needs a free link slot and an owned unit that has reached the breakthrough threshold and is
    /// neither linked nor in TeamUnits. SetTeamUnits must run first, or units already placed would
    /// count as available.
    /// </summary>
    public bool HasSettableLinkUnit() => LinkPlayerSubUnitIds.Count < EntityRepository.Get<DeckEntity>().MaxDeckLinkUnitSlotCount()
        && Owned.Where(unit => unit.character.breakthrough >= CommonSettingType.link_skill_condition_breakthrough_count.ToValue())
            .Select(unit => unit.id).Except(LinkPlayerSubUnitIds).Except(TeamUnits.Select(unit => unit.PlayerSubUnitId)).Any();

    public void SetLinkUnits(int[] ids) => LinkPlayerSubUnitIds = ids;

    public void Cancel() => LinkPlayerSubUnitIds = SavedLinkPlayerSubUnitIds;

    /// <summary>
    /// Answers at once, so the callback has run before this method returns.
    /// </summary>
    public void RequestUpdate(Action<IDeckEditResponse>? onResponse)
    {
        SavedLinkPlayerSubUnitIds = LinkPlayerSubUnitIds;
        onResponse?.Invoke(new DeckEditResponse());
    }

    /// <summary>
    /// The units come in the order of Owned, not of the ids, and ids that are not owned drop out.
    /// </summary>
    static DeckLinkSkill[] SkillsOf(IReadOnlyList<int> ids) =>
        [.. DeckLinkSkill.ActiveFor(
            Owned.Where(unit => ids.Contains(unit.id)).Select(unit => unit.SubUnitAvatar).OfType<SubUnitAvatarData>())];
}
