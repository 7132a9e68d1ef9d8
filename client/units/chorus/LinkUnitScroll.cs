/*
 * Lists the places or candidates of a chorus, with a portrait and icons for the Harmonies that
 * they lend. The scroll hands a cell the model at its index, and the cell draws its icons from a
 * pool of its own. Clicks go out on the Town's broker, or end in a toast if the place or the icon
 * is locked.
 */
namespace Korvane.Town.Member.LinkSkill;

public sealed class LinkUnitScroll : Component
{
    public InfiniteGridScroll scroll = null!;
    public Node goEmpty = null!;

    LinkUnitModel[] models = [];

    public void Setup(LinkUnitModel[] shown)
    {
        // The array is replaced before scroll.Setup because the Fill callback reads it by cell
        // index. It is kept, not copied, so a caller should not reorder it afterwards.
        models = shown;
        goEmpty.SetActive(models is []);
        scroll.Setup(models.Length);
    }

    public void ResetScrollPosition() => scroll.ScrollToTop();

    public void ScrollToUnit(int playerSubUnitId)
    {
        // FindIndex gives -1 for a unit that is not listed, and the scroll then stays where it is.
        if (Array.FindIndex(models, model => model.Unit?.id == playerSubUnitId) is >= 0 and var index)
            scroll.ScrollViewIndexToCenter(index);
    }

    protected override void OnCreated() => scroll.Fill<LinkUnitCell>(cell => cell.Setup(models[cell.Index]));
}

/// <summary>A performer with one icon for each level of Harmony that they lend. Its states are those of a button, and "empty".</summary>
public sealed class LinkUnitCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public AvatarThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Node goNoLinkSkill = null!;
    public CommonLock commonLock = null!;
    public CommonBadge badge = null!;
    [Below, Prototype] public LinkUnitLinkSkill skillTemplate = null!;

    LinkUnitModel model = null!;

    ComponentPool SkillPool => field ??= new(skillTemplate);

    public void Setup(LinkUnitModel model)
    {
        this.model = model;
        Node.SetState("empty", model.IsEmpty);
        button.IsLocked = model.IsLock;
        button.SetStateOn(model.IsSelect, isIgnoreEvent: true);
        button.SetColor(model.IsSelectable);
        badge.SetActive(model.IsBadgeOn);
        commonLock.Setup(model.UnlockCount);
        nameText.Value = model.Avatar?.Name ?? "";
        if (model.ThumbnailModel is { } portrait)
        {
            portrait.SelectInfo = new(isGrayout: !model.IsSelectable);
            thumbnail.Setup(portrait);
        }
        // The cell may have shown another model before, so its old icons go back to the pool
        // before new ones are taken.
        SkillPool.ReturnAll();
        // A row of level 2 gives two icons, so rows of levels 2 and 1 give three. Rows that the
        // unit's avatar does not meet are drawn locked.
        foreach (var row in model.LinkSkillSubUnits.SelectMany(row => Enumerable.Repeat(row, row.Level)))
            SkillPool.Get<LinkUnitLinkSkill>().Setup(row, isLock: !model.Applies(row));
        goNoLinkSkill.SetActive(!model.IsEmpty && SkillPool.ItemList.Count == 0);
    }

    /// <summary>
    /// The index tells TownMemberLinkSkillLayer which place to open; TownMemberChangeLinkUnitLayer
    /// reads just the model, since its cells are candidates and their index is no place.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (model.IsLock)
            this.ShowToast(commonLock.Condition);
        else
            TownBroker.Current.Publish(new ClickLinkUnitCellMessage(Index, model));
    });
}

public sealed class LinkUnitLinkSkill : Component
{
    public SkillIcon skillIcon = null!;
    public CommonPushButton button = null!;
    public string lockLocalization = "chorus.locked";

    LinkSkillSubUnitData row = null!;
    bool isLock;

    public void Setup(LinkSkillSubUnitData row, bool isLock)
    {
        (this.row, this.isLock) = (row, isLock);
        skillIcon.Setup(SkillIcon.Type.LinkSkill, row.LinkSkillId);
        skillIcon.SetLockActive(isLock);
    }

    /// <summary>
    /// A locked icon names the rarity of its row instead of opening the Harmony's sheet.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (isLock)
            this.ShowLocalizationFormatToast(lockLocalization, row.Rarity.ToName());
        else
            TownBroker.Current.Publish(new ClickLinkUnitLinkSkillMessage(row.LinkSkillId));
    });
}
