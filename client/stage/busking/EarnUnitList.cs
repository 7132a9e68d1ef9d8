using Korvane.Town.Member;

namespace Korvane.Town.ProduceEarn;

/// <summary>Earn units in the order and with the filter that the player has chosen. Its owner fills the cells.</summary>
public sealed class EarnUnitList : Component
{
    public InfiniteGridScroll scroll = null!;
    public SortFilterBar tools = null!;
    public Node emptyRoot = null!;
    public Text emptyText = null!;
    public Text? possessionText;

    ProduceEarnUnitModel[] models = [];
    ProduceEarnUnitModel[] viewModels = [];

    public ProduceEarnUnitModel this[int index] => viewModels[index];

    /// <param name="viewName">What the choice is stored under.</param>
    public void Setup(string viewName, IEnumerable<ProduceEarnUnitModel> units)
    {
        models = [.. units];
        tools.Initialize(viewName, Arrange, filter => UnitSortFilter.ExecuteFilter(models, filter).Count(), () => models.Length);
        Arrange();
    }

    void Arrange()
    {
        viewModels = [.. UnitSortFilter.ExecuteSortFilter(models, tools.Filter, tools.Sort)];
        scroll.Setup(viewModels.Length);
        scroll.ScrollToTop();
        emptyRoot.SetActive(viewModels is []);
        emptyText.SetLocalizationKey(models is [] ? "units.none" : "units.none.filter");
        Node.SetState("none", models is []);
        possessionText?.Format(viewModels.Length, models.Length);
    }
}
