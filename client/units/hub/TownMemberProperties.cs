namespace Korvane.Town.Member.Top;

/// <summary>What the hub remembers while other screens cover it.</summary>
public sealed class TownMemberProperties : Properties
{
    public bool IsOpenUnitList { get; set; } = true;
    public MemberTopAvatarIconModel? CurrentModel { get; set; }
}
