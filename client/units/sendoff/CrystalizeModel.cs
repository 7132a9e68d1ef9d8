namespace Korvane.Town.Member.Crystalize;

/// <summary>One performer in the list of those who could be sent off.</summary>
public sealed class CrystalizeModel(UnitPlayerSubUnit unit) : MemberSortFilter.IModel
{
    public UnitPlayerSubUnit Unit => unit;
    public IPlayerUnit PlayerUnit => unit;
    public bool IsSelect { get; set; }
    public bool IgnoreFilter => IsSelect;
    public bool IsBonusUnit => false;
    public bool IsSetUnitInDeck => TeamInfo.IsSetupUnit || TeamInfo.IsLinkUnit || TeamInfo.IsEarnUnit;
    public bool IsSelectable => !IsSetUnitInDeck && !(unit.Unit is { IsLiteAwaken: true } ? unit.IsLiteAwakened : unit.IsAwakened);

    TeamInfo TeamInfo => field ??= FindPlace();

    /// <param name="isFull">No more can be picked.</param>
    public ThumbnailModel ToThumbnail(SortData sort, bool isFull)
    {
        var isFree = IsSelect || (IsSelectable && !isFull);
        return new(unit)
        {
            TeamInfo = TeamInfo,
            SelectInfo = new(IsSelect, isInteractable: isFree, isGrayout: !isFree),
            SortValue = SortLabels.CaptionOf(unit, sort),
        };
    }

    // A portrait has room for one mark, and the Chorus and the street say more than "in use".
    TeamInfo FindPlace()
    {
        var isAssigned = AvatarThumbnailUtility.IsAssignedAnyDeck(unit.id, out var isLinkUnit, out var isEarnUnit);
        return new(TeamType.Waiting, 0, isLinkUnit, IsSetupUnit: isAssigned && !isLinkUnit && !isEarnUnit, isEarnUnit);
    }
}

/// <summary>Says, on a click, why somebody has to stay.</summary>
public sealed class CrystalizeCell : CustomizeAvatarThumbnailCellBase
{
    public CommonPushButton toastButton = null!;

    CrystalizeModel model = null!;

    public void Setup(CrystalizeModel shown) => toastButton.Node.SetActive(!(model = shown).IsSelectable);

    protected override void OnCreated() => toastButton.OnClickUp.AddListener(() =>
        this.ShowToast(AvatarThumbnailUtility.CreateUnselectableToastMessage(model.Unit.id) is not "" and var reasons
            ? reasons
            : LocalizationText.Get("sendoff.lamp")));
}
