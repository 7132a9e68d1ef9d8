namespace Pellox.Common.Chat;

/// <summary>The row of stamp categories, led by the stamps that were sent last.</summary>
public sealed class StampCategorySelector : Component
{
    public InfiniteGridScroll scroll = null!;

    StampCategoryModel[] currentModels = [];
    int? selectedCategoryId;

    public LayoutEvent<int> Selected { get; } = new();

    /// <summary>Selects what was selected last. The first time that is the history, unless it has nothing to offer.</summary>
    public void Setup(bool hasHistory)
    {
        currentModels =
        [
            new(ChatStampWindow.RecentPostCategory, 0),
            .. MasterDataManager.Current.ChatStampCategory.OrderByDescending(row => row.Priority)
                .Select(row => new StampCategoryModel(row.Id, row.CategoryResourceId)),
        ];
        scroll.Setup(currentModels.Length);
        Select(selectedCategoryId ?? currentModels[hasHistory || currentModels is [_] ? 0 : 1].CategoryId);
    }

    protected override void OnCreated()
    {
        scroll.Settings.OnCellCreated.AddListener(cell =>
            ((StampCategoryCell)cell).selectedButton.OnClickUp.AddListener(() => Select(currentModels[cell.Index].CategoryId)));
        scroll.Fill<StampCategoryCell>(cell =>
            cell.OnUpdate(currentModels[cell.Index], currentModels[cell.Index].CategoryId == selectedCategoryId));
    }

    void Select(int categoryId)
    {
        selectedCategoryId = categoryId;
        scroll.Refresh();
        Selected.Invoke(categoryId);
    }
}
