namespace Pellox.Common;

/// <summary>
/// The filter sheet of any list, which counts along as the player ticks. Its layout names the categories, in their order.
/// </summary>
public class FilterDialogLayer : ViewLayer<FilterDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonFilterList filterList = null!;
    public Text possessionText = null!;

    ListDialogExitProperties? answer;
    int filteredCount;

    protected override void OnLayerAppearOnce()
    {
        var recordName = Properties.FilterViewName ?? View!.Name;
        filterList.Initialize(recordName);
        Count(ComponentLocator.Get<SortFilterDataManager>().GetFilterData(recordName));
        TownBroker.Current.Subscribe<CommonFilterUpdateFilterMessage>(message => Count(message.FilterData)).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, filterList.AllCategoryClear);
        dialog.OnAnswer(ButtonType.Normal2, Apply);
        dialog.OnClosed.AddListener(OnClosed);
        dialog.Open();
    }

    protected virtual void Count(FilterData filter)
    {
        filteredCount = Properties.FilterExecutor?.Invoke(filter) ?? 0;
        possessionText.Format(filteredCount, Properties.MaxCount);
    }

    void Apply()
    {
        filterList.SaveFilterData();
        answer = new() { IsChanged = filterList.IsChanged, FilteredCount = filteredCount };
        dialog.Close();
    }

    // The list below may read the record as soon as it resumes, which is before this layer is destroyed.
    void OnClosed()
    {
        filterList.DropChanges();
        CloseView(answer);
    }
}
