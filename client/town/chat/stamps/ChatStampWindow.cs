/*
 * Lists the stamps of one category in a grid and passes taps to the preview. Opening clears the
 * preview and sets up the selector, whose Selected event leads to OnSetup, where the list is
 * built. Cells look up currentModels by index, so the array and the scroll's length must change
 * together. Sent stamps and changes of ownership arrive through the broker and rebuild the list
 * where it is affected.
 */
namespace Pellox.Common.Chat;

/// <summary>The stamps to choose from: those the player owns first, then those that can still be had.</summary>
public sealed class ChatStampWindow : Component
{
    public const int RecentPostCategory = 0;

    public FoldOut window = null!;
    public StampCategorySelector categorySelector = null!;
    public InfiniteGridScroll scroll = null!;
    public Node emptyMessage = null!;
    public ChatStampPreview previewStamp = null!;

    StampModel[] currentModels = [];
    int currentCategoryId;

    public LayoutEvent<bool> OpenChanged { get; } = new();

    static ChatStampEntity? Stamps => EntityRepository.GetOrNull<ChatStampEntity>();

    public void OnClickOpen() => Open(!window.IsOpen);

    public void Open(bool isOpen)
    {
        window.Open(isOpen);
        OpenChanged.Invoke(isOpen);
        if (!isOpen)
            return;
        previewStamp.Close();
        categorySelector.Setup(hasHistory: Stamps?.RecentPostStamps is [_, ..]);
    }

    public void OnSetup(int categoryId)
    {
        var rows = MasterDataManager.Current.ChatStamp;
        var isHistory = categoryId == RecentPostCategory;
        // History keeps the order of the stored ids and drops those without a row. A category
        // leaves out rows that are neither owned nor valid.
        var listed = isHistory
            ? (Stamps?.RecentPostStamps ?? []).SelectMany(id => rows.Where(row => row.Id == id))
            : rows.Where(row => row.CategoryId == categoryId && (IsOwned(row) || row.IsValid)).OrderBy(row => row.Id);
        currentCategoryId = categoryId;
        // The sort is stable, so the order above holds within each group: if 3 is not owned but 5
        // and 8 are, the result is 5, 8, 3.
        currentModels = [.. listed.OrderByDescending(IsOwned)
            .Select(row => new StampModel(row.Id, row.Name, row.ResourceId, row.Description, IsOwned(row)))];
        emptyMessage.SetActive(isHistory && currentModels is []);
        scroll.Setup(currentModels.Length);

        // Whatever is in the history counts as owned, so it keeps its order and can be sent again.
        bool IsOwned(ChatStampData row) => isHistory || Stamps?.HasStampItem(row.Id) == true;
    }

    public void OnRefreshRecentList(int stampId)
    {
        Stamps?.UpdatePostRecent(stampId);
        // Other categories don't depend on what was sent, so only an open history is rebuilt.
        if (currentCategoryId == RecentPostCategory)
            OnSetup(RecentPostCategory);
    }

    protected override void OnCreated()
    {
        scroll.Settings.OnCellCreated.AddListener(cell =>
            ((StampListCell)cell).stampButton.OnClickUp.AddListener(() => previewStamp.OnShow(currentModels[cell.Index])));
        scroll.Fill<StampListCell>(cell => cell.OnUpdate(currentModels[cell.Index], currentModels[cell.Index] == previewStamp.Current));
        // Redraws the cells so that the highlight follows the preview's choice.
        previewStamp.Changed.AddListener(() => scroll.Refresh());
        categorySelector.Selected.AddListener(OnSetup);
        Broker.Default.Subscribe<SubmitChatStamp>(message => OnRefreshRecentList(message.StampId)).AddTo(this);
        Broker.Default.Subscribe<UpdateChatStampEntity>(_ => OnSetup(currentCategoryId)).AddTo(this);
    }
}
