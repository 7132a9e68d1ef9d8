namespace Korvane.Town.Member.LinkSkill;

public class BaseMemberLinkSkillProperties : Properties
{
    public ILinkUnitDeck? LinkUnitDeck { get => Get<ILinkUnitDeck>(nameof(LinkUnitDeck)); set => Set(nameof(LinkUnitDeck), value); }

    /// <summary>Link units were stored during this visit.</summary>
    public bool IsUpdatedLinkSkill { get => Get<bool>(nameof(IsUpdatedLinkSkill)); set => Set(nameof(IsUpdatedLinkSkill), value); }
}

public sealed class MemberLinkSkillProperties : BaseMemberLinkSkillProperties
{
    /// <summary>Another player's chorus, only to be looked at.</summary>
    public UnitLinkSkillUnit[]? LinkSkillUnits { get; set; }

    /// <summary>The deck plays somewhere, so its empty places are worth a badge.</summary>
    public bool IsDeckAssignment { get; set; }
}

public sealed class PopMemberLinkSkillProperties : Properties
{
    public bool IsUpdatedLinkSkill { get; set; }
}

public sealed class MemberChangeLinkUnitProperties : BaseMemberLinkSkillProperties
{
    public int SelectCellIndex { get; set; }
}

public sealed class MemberChangeLinkSkillConfirmProperties : BaseMemberLinkSkillProperties
{
    public int SelectedPlayerSubUnitId { get; set; }
}

public sealed class PopChangeLinkSkillConfirmProperties : Properties
{
    public bool IsChange { get; set; }
    public int SelectedPlayerSubUnitId { get; set; }
}
