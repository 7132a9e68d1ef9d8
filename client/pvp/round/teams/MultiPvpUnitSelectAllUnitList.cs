/*
 * Shows the owned units with sort and filter tools and reports clicks through onClickUnit. Setup
 * builds a model for each unit, and Arrange derives the shown array from them, again whenever the
 * tools call it. Clicks do not change the ticks here: the listener has to call Setup again with
 * the new ids.
 */
using Korvane.Town.Member;
using Korvane.Town.Member.PartySelect;

namespace Korvane.Town.MultiPvp;

/// <summary>The whole troupe, sorted and filtered, with ticks on those who are placed.</summary>
public sealed class MultiPvpUnitSelectAllUnitList : Component
{
    const string ViewName = "TownMultiPvpUnitSelect";

    public SortFilterBar tools = null!;
    public InfiniteGridScroll scroll = null!;
    public Text possessionText = null!;
    public Node emptyObject = null!;
    public readonly LayoutEvent<UnitPlayerSubUnit> onClickUnit = new();

    PartySelectBatchThumbnailModel[] models = [], shown = [];

    /// <summary>
    /// Wraps the unit in a passing model just to reach its detail view, so the caller needs no list
    /// that is set up.
    /// </summary>
    public static void PushDetail(UnitPlayerSubUnit unit) =>
        new PartySelectBatchThumbnailModel(unit, null, false, null).PushEntityUnitDetail();

    public void Setup(IReadOnlyCollection<int> selectedIds, IReadOnlyList<int> linkUnitIds)
    {
        models = [.. EntityRepository.Get<PlayerUnitEntity>().SubUnits.Select(unit =>
            new PartySelectBatchThumbnailModel(unit, null, linkUnitIds.Contains(unit.id), bonus: null)
            {
                IsSelected = selectedIds.Contains(unit.id),
            })];
        // The counting callback tries a filter on all the models and leaves the shown array alone.
        tools.Initialize(ViewName, Arrange, filter => MemberSortFilter.ExecuteFilter(models, filter).Count(), () => models.Length);
        Arrange();
    }

    protected override void OnCreated() => scroll.Fill<MultiPvpUnitCell>(cell =>
    {
        var model = shown[cell.Index];
        var (unit, isLink) = ((UnitPlayerSubUnit)model.PlayerUnit, model.TeamInfo.IsLinkUnit);
        cell.Setup(new AvatarThumbnailModel(unit)
        {
            TeamInfo = model.TeamInfo,
            SelectInfo = new(model.IsSelected, isGrayout: isLink),
            SortValue = SortLabels.CaptionOf(unit, tools.Sort),
        });
        // A linked unit is greyed out and takes no click, so it cannot be placed as well; holding
        // it still opens its details.
        cell.OnClick = isLink ? null : () => onClickUnit.Invoke(unit);
        cell.OnHold = model.PushEntityUnitDetail;
    });

    void Arrange()
    {
        shown = [.. MemberSortFilter.ExecuteSortFilter(models, tools.Filter, tools.Sort)];
        emptyObject.SetActive(shown is []);
        possessionText.Format(shown.Length, models.Length);
        scroll.Setup(shown.Length);
    }
}
