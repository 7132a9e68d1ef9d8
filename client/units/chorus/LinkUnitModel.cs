namespace Korvane.Town.Member.LinkSkill;

/// <summary>A member of a chorus, somebody who could be one, or an empty place.</summary>
public sealed class LinkUnitModel : MemberSortFilter.IModel
{
    public LinkUnitModel(UnitPlayerSubUnit? unit, TeamInfo? teamInfo = null)
    {
        (Unit, Avatar) = (unit, unit?.SubUnitAvatar);
        if (unit is not null)
            ThumbnailModel = new(unit) { TeamInfo = teamInfo };
    }

    /// <summary>Another player's. One whose avatar is unknown shows as an empty place.</summary>
    public LinkUnitModel(UnitLinkSkillUnit unit)
    {
        Avatar = unit.Avatar;
        if (Avatar is not null)
            ThumbnailModel =
                new(Avatar) { TalentType = unit.TalentType, IsAwakened = unit.IsAwakened, IsLiteAwakened = unit.is_lite_awakened };
    }

    public UnitPlayerSubUnit? Unit { get; }
    public SubUnitAvatarData? Avatar { get; }
    public AvatarThumbnailModel? ThumbnailModel { get; }
    public bool IsEmpty => Avatar is null;
    public bool IsSelect { get; set; }
    public bool IsSelectable { get; set; } = true;

    /// <summary>It stands nowhere else in the deck.</summary>
    public bool IsEditable { get; init; }

    /// <summary>For a locked place: how many performers must have reached the Billing.</summary>
    public int? UnlockCount { get; init; }

    public bool IsLock => UnlockCount is not null;
    public bool IsBadgeOn { get; init; }
    public IPlayerUnit? PlayerUnit => Unit;
    public bool IgnoreFilter => IsSelect;
    public bool IsBonusUnit => false;

    /// <summary>An own unit also shows what a finer costume would bring.</summary>
    public IEnumerable<LinkSkillSubUnitData> LinkSkillSubUnits => Unit is null
        ? DeckLinkSkill.GrantedBy(Avatar).InDisplayOrder(row => !row.HasLockRarity)
        : (Unit.Unit?.LinkSkillSubUnits ?? []).InDisplayOrder(Applies);

    public bool Applies(LinkSkillSubUnitData row) => Avatar is not null && row.IsSkillEnabled(Avatar);
}
