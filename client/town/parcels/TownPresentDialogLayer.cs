using Korvane.Common;
using Pellox.Town.Presenters;

namespace Korvane.Town.Present;

/// <summary>The present box: three tabs that load page by page. The player takes one present, or all that are loaded.</summary>
public sealed class TownPresentDialogLayer : ViewLayer
{
    public const int TextDisplayLimitOfPresentCount = 99999;

    /// <summary>With fewer presents than this left of the loaded ones, the next page is fetched.</summary>
    public const int RequestPresentListBorder = 10;

    const string ShelfKey = "KeyShelf";

    static readonly PresentTabType[] TabsByUrgency = [PresentTabType.HasDeadline, PresentTabType.Important, PresentTabType.NoDeadline];

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;
    public Text totalCountText = null!;
    public Node deadlineNote = null!;
    public CommonPushButton historyButton = null!;

    /// <summary>One for each tab.</summary>
    public List<CommonBadge> badges = [];

    PresentTabType tabType;

    /// <summary>What "Collect All" could not take, to be told once its parcels have been seen.</summary>
    int leftCount;

    public PresentsEntity.PresentListEntity CurrentPresentList => ListOf(tabType);

    static int ReceiveLimit => CommonSettingType.max_receive_present.ToValue();

    bool HasMorePages => CurrentPresentList.Presents.Count < CurrentPresentList.TotalCount;

    public void RequestPresentList(PresentTabType type, int offset, Action? onFinished, Action? onGivenUp = null) =>
        this.Send(new PresentListRequest { offset = offset, type = (int)type }, _ =>
        {
            UpdateBadge(type);
            onFinished?.Invoke();
        }, onGivenUp: onGivenUp);

    public void RequestPresentReceive(IEnumerable<PresentPresent> presents, bool isAll = false)
    {
        var selection = PresentSelection.Of(presents, ReceiveLimit, EntityRepository.Get<PlayerUnitEntity>().RoomCount);
        if (selection.Ids is [_, ..])
        {
            this.Send(new PresentReceiveRequest { present_ids = selection.Ids, type = (int)tabType }, response =>
            {
                leftCount = isAll ? CurrentPresentList.TotalCount : 0;
                OnPresentReceiveResponse(response);
            });
        }
        if (selection.HasUnitOverflow)
            this.ShowLocalizedToast("UnitMaxQuantity");
    }

    protected override void InitializeOnce()
    {
        this.PauseUnitEntrance();
        historyButton.OnClickUp.AddListener(() => ViewDirector.Push("TownPresentHistoryDialog"));
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1)
            .Subscribe(_ => RequestPresentReceive(CurrentPresentList.Presents, isAll: true)).AddTo(this);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.OnTabChanged.AddListener(OnTabChanged);
        gridScroll.Fill<PresentCell>(OnUpdateCell);
        gridScroll.Settings.OnScrollToEndPosition.AddListener(RequestNextPage);
        TownBroker.Current.Subscribe<ClickReceiveMessage>(message => RequestPresentReceive([message.Cell.Present])).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        // Pages of an earlier visit would put the offsets of this one out of step.
        EntityRepository.Clear<PresentsEntity>();
        RequestFirstPages(PresentTabType.Important);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (leftCount > 0)
            this.ShowLocalizationFormatToast("parcels.left", leftCount);
        leftCount = 0;
    }

    static PresentsEntity.PresentListEntity ListOf(PresentTabType type) => EntityRepository.Get<PresentsEntity>().GetTabList(type)!;

    void RequestFirstPages(PresentTabType type) => RequestPresentList(
        type, 0, type == PresentTabType.HasDeadline ? Open : () => RequestFirstPages(type + 1), () => CloseViewWhenOnTop());

    void RequestNextPage()
    {
        if (HasMorePages)
            RequestPresentList(tabType, CurrentPresentList.Presents.Count, Refresh);
    }

    void Open() => dialog.Open(new Parameters
    {
        StartTabIndex = Properties.Get(
            ShelfKey, (int)TabsByUrgency.FirstOrDefault(type => ListOf(type).Presents.Count > 0, PresentTabType.HasDeadline)),
    });

    void OnTabChanged(int index, bool isOpen)
    {
        if (!isOpen)
            return;
        tabType = (PresentTabType)index;
        Properties.Set(ShelfKey, index);
        this.HideToast();
        Refresh();
        gridScroll.ScrollToTop();
    }

    void Refresh()
    {
        var (list, hasAny) = (CurrentPresentList, CurrentPresentList.TotalCount > 0);
        goEmptyMessage.SetActive(!hasAny);
        deadlineNote.SetActive(hasAny && tabType == PresentTabType.HasDeadline);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.IsInteractable = hasAny;
        totalCountText.Set(Math.Min(list.TotalCount, TextDisplayLimitOfPresentCount));
        gridScroll.Node.SetActive(hasAny);
        gridScroll.Setup(list.Presents.Count);
    }

    void OnUpdateCell(PresentCell cell)
    {
        if (CurrentPresentList.Presents.ElementAtOrDefault(cell.Index) is { } present)
            cell.Setup(present, tabType == PresentTabType.HasDeadline ? PresentCellType.HasDeadline : PresentCellType.NoDeadline);
    }

    void OnPresentReceiveResponse(PresentReceiveResponse response)
    {
        if (IsDestroyed)
            return;
        UpdateBadge(tabType);
        if (response is { has_expired: true, updated_items: [], converted_items: [], ReceiveSubUnits: [] })
        {
            // No sheet opens from which there would be a return.
            leftCount = 0;
            this.ShowLocalizedToast("TownPresentDialogLayer-Expired");
        }
        else
        {
            ItemDialogUtility.StartGetFlow(response.updated_items, "TownPresentAllReceivedDialogLayer-Title",
                response.has_expired ? "TownPresentAllReceivedDialogLayer-02" : "TownPresentAllReceivedDialogLayer-01",
                response.converted_items, "CommonItemConvertDialog-Title", "CommonItemConvertDialog-Message", response.ReceiveSubUnits);
        }
        // At once, so that what was taken is gone even if the next page never comes.
        Refresh();
        if (CurrentPresentList.Presents.Count < RequestPresentListBorder)
            RequestNextPage();
    }

    void UpdateBadge(PresentTabType type)
    {
        badges[(int)type].SetCount(ListOf(type).TotalCount);
        var waiting = TabsByUrgency.Sum(tab => ListOf(tab).TotalCount);
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForPresent(waiting > 0);
        TownBroker.Current.Publish(new TownPresentInfoMessage(ListOf(PresentTabType.HasDeadline).TotalCount > 0, waiting));
    }
}
