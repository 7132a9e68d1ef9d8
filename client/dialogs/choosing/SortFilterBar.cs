namespace Pellox.Common;

/// <summary>
/// The sort, order and filter buttons above a list. It opens their sheets, keeps the stored choice and its own looks up to date, and
/// tells its screen when the list must be arranged anew.
/// </summary>
public sealed class SortFilterBar : Component
{
    public CommonSortButton sortButton = null!;
    public CommonPushButton filterButton = null!;

    /// <summary>The views of the two sheets. Without a view its buttons are hidden.</summary>
    public string sortView = "";
    public string filterView = "";

    /// <summary>The text keys of the sort types, by their values.</summary>
    public List<string> sortLabels = [];

    public bool isDefaultAscending;
    public int defaultSortType;

    /// <summary>The filter is stored under the name of its own view, so that tabs with a sort order each can share it.</summary>
    public bool hasOwnFilterRecord;

    string recordName = "";
    Action refresh = null!;
    Func<FilterData, int>? countPassing;
    Func<int>? countAll;
    bool isAsking;

    public SortData Sort => Records.GetSortData(recordName, isDefaultAscending, defaultSortType);
    public FilterData Filter => Records.GetFilterData(FilterRecordName);

    /// <summary>For lists in which what is chosen passes every filter: an unchanged filter may then keep fewer than are shown.</summary>
    public Func<int>? CountShown { get; set; }

    /// <summary>For lists that the server sorts, which may refuse to be turned too often.</summary>
    public Func<bool>? MayTurnOrder { get; set; }

    string FilterRecordName => hasOwnFilterRecord ? filterView : recordName;

    static SortFilterDataManager Records => ComponentLocator.Get<SortFilterDataManager>();

    /// <summary>May be called again, for a screen whose tabs have a record each.</summary>
    /// <param name="recordName">What the choice is stored under; usually the name of the screen's view.</param>
    /// <param name="refresh">Called after each change, but not at first.</param>
    public void Initialize(string recordName, Action refresh, Func<FilterData, int>? countPassing = null, Func<int>? countAll = null)
    {
        (this.recordName, this.refresh, this.countPassing, this.countAll) = (recordName, refresh, countPassing, countAll);
        sortButton.Node.SetActive(sortView != "");
        filterButton.Node.SetActive(filterView != "");
        ShowChoice();
    }

    protected override void OnCreated()
    {
        sortButton.SortButton.OnClickUp.AddListener(() => Ask(sortView, new SortDialogProperties { SortViewName = recordName }));
        sortButton.OrderButton.OnClickUp.AddListener(TurnOrder);
        filterButton.OnClickUp.AddListener(() => Ask(filterView, new FilterDialogProperties
        {
            FilterViewName = FilterRecordName, FilterExecutor = countPassing, MaxCount = countAll?.Invoke() ?? 0,
        }));
        Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(Hear).AddTo(this);
    }

    void Ask(string viewName, Properties properties)
    {
        isAsking = true;
        ViewDirector.Current.Push(viewName, properties);
    }

    void Hear(OnLayerResumeWithPropertiesMessage message)
    {
        if (!isAsking || (message.FromViewName != sortView && message.FromViewName != filterView))
            return;
        isAsking = false;
        if (message.Properties is ListDialogExitProperties answer && (answer.IsChanged || IsNotShown(answer.FilteredCount)))
            Rearrange();
    }

    bool IsNotShown(int? filteredCount) => filteredCount is not null && CountShown is not null && filteredCount != CountShown();

    void TurnOrder()
    {
        if (MayTurnOrder?.Invoke() == false)
        {
            ShowChoice();
            return;
        }

        Sort.IsAscending = !Sort.IsAscending;
        Records.SaveSortData(Sort);
        Rearrange();
    }

    void Rearrange()
    {
        ShowChoice();
        refresh();
    }

    void ShowChoice()
    {
        filterButton.SetStateOn(Filter.UseFilter(), isIgnoreEvent: true);
        sortButton.IsAscendingOrder = Sort.IsAscending;
        sortButton.Text = sortLabels.ElementAtOrDefault(Sort.SortType) is { } key ? LocalizationText.Get(key) : "";
    }
}
