namespace Korvane.Town.Member.Top;

/// <summary>What the hub remembers while other screens cover it.</summary>
public sealed class TownMemberProperties : Properties
{
    public bool IsOpenUnitList { get; set; } = true;
    public MemberTopAvatarIconModel? CurrentModel { get; set; }

    /// <summary>The troupe, opened on that performer; on its first if there is none.</summary>
    public static TownMemberProperties On(UnitPlayerSubUnit? unit) =>
        new() { CurrentModel = unit is null ? null : new(TeamUnit.Create(unit, DeckConstants.EmptyDeckNumber)) };
}
