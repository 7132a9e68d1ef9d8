/*
 * Hangs the banners of EventNewsEntity in two carousels and lists them by tab on the board.
 * Refresh does the hanging, refills the board if it is open, and sets one timer for the next start
 * or end, which calls Refresh again. Asking the server is kept apart: events only raise
 * isRequestEventNews, and RequestEventNews sends if it is raised. That happens when the board
 * opens, on return after a long absence, or when a caller asks.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>What is on: two posters that take turns, and a board with all of them. Badges tell of those that have just begun.</summary>
public sealed class EventNews : MenuComponent
{
    /// <summary>
    /// Serves both as the period of the timer and as the absence after which the list counts as
    /// old.
    /// </summary>
    static readonly TimeSpan RefreshInterval = TimeSpan.FromMinutes(10);

    public EventNewsCarousel upperCarousel = null!;
    public EventNewsCarousel lowerCarousel = null!;
    public CommonPushButton openCloseButton = null!;
    public PosterPictures pictures = null!;
    public Tween board = null!;
    public CommonPushButtonGroup tabButtonGroup = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyInfoObject = null!;
    public CommonBadge openBadge = null!;
    public CommonBadge eventBadge = null!;
    public CommonBadge campaignBadge = null!;

    GlobalMenuEventNews[] listed = [];
    GlobalMenuEventNews[] standbyBanners = [];
    BannerTabType currentTabType;
    IDisposable? nextChange;
    DateTimeOffset lostFocusAt;
    bool isRequestEventNews;

    static EventNewsEntity? Banners => EntityRepository.GetOrNull<EventNewsEntity>();

    /// <summary>Asks the server again, if the posters may be out of date.</summary>
    public void RequestEventNews()
    {
        if (!isRequestEventNews)
            return;
        // Lowered before sending, so that further calls while the answer is on its way do not send
        // again.
        isRequestEventNews = false;
        this.Send(new GlobalMenuListRequest(), _ =>
        {
            // Comes before Refresh, so that the cells it redraws ask anew for the pictures that
            // failed.
            pictures.ForgetMissing();
            Refresh();
        });
    }

    public void Open(bool isOpen)
    {
        openCloseButton.SetStateOn(isOpen);
        Publish(new BackButtonScreenOverlayMessage(this, isOpen, Node.GetAbove<Canvas>(), openCloseButton.Click));
        board.PlayToward(isOpen);
        if (!isOpen)
            return;
        board.Node.SetActive(true);
        // Without an active event the campaign tab is chosen. If the entity itself is missing,
        // null == false is false and the last tab stays.
        tabButtonGroup.SelectedIndex((int)(Banners?.IsActiveEventBanner() == false ? BannerTabType.Campaign : currentTabType));
        ShowTab(tabButtonGroup.SelectButton!);
        RequestEventNews();
    }

    protected override void OnCreated()
    {
        board.Rewind();
        // The board is switched off only when it has run all the way back, so that its closing can
        // be seen. Open switches it on again.
        board.Rewound.AddListener(() => board.Node.SetActive(false));
        openCloseButton.OnClickUp.AddListener(() => Open(openCloseButton.IsOn));
        tabButtonGroup.OnValueChanged.AddListener(ShowTab);
        gridScroll.Fill<EventNewsCell>(cell => cell.OnUpdate(listed[cell.Index]));

        On<StandbyBannerNotifier>(message => standbyBanners = message.StandbyBanners);
        On<UpdateHomeEntity>(Refresh);
        TownBroker.Current.Subscribe<GuildJoinResponseMessage>(_ => isRequestEventNews = true).AddTo(this);
        TownBroker.Current.Subscribe<GuildLeaveResponseMessage>(_ => isRequestEventNews = true).AddTo(this);
        Timers.Every(RefreshInterval.TotalSeconds, () => isRequestEventNews = true, Clock.Unscaled).AddTo(this);
    }

    protected override void OnStart() => Refresh();

    protected override void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus)
            lostFocusAt = ServerDateTime.Now;
        else if (ServerDateTime.Now - lostFocusAt >= RefreshInterval)
        {
            isRequestEventNews = true;
            RequestEventNews();
        }
    }

    void Refresh()
    {
        // Campaigns hang above events; where one kind is missing, the other fills both places.
        GlobalMenuEventNews[] hung = [.. (Banners?.GetBanners() ?? []).OrderBy(IsEvent)];
        // False sorts before true, so campaigns come first, and the sort is stable, so each kind
        // keeps its given order.
        var campaigns = hung.Count(banner => !IsEvent(banner));
        // Two campaigns and three events split into 2 and 3. Five banners of one kind split at (5
        // + 1) / 2 = 3, into 3 and 2. A single banner goes to the upper place, and the lower one
        // gets an empty list.
        var upper = campaigns > 0 && campaigns < hung.Length ? campaigns : (hung.Length + 1) / 2;
        upperCarousel.Setup(hung[..upper]);
        lowerCarousel.Setup(hung[upper..]);
        if (openCloseButton.IsOn)
            FillBoard();
        AwaitNextChange();
    }

    void ShowTab(CommonPushButton tab)
    {
        currentTabType = (BannerTabType)tab.Index;
        // Opening a tab counts as having seen what is new in it.
        SwitchTabBadge(currentTabType, false);
        FillBoard();
        gridScroll.ScrollToTop();
    }

    void FillBoard()
    {
        listed = Banners?.GetBanners(currentTabType) ?? [];
        gridScroll.Setup(listed.Length);
        gridScroll.Refresh(isAllCell: true);
        emptyInfoObject.SetActive(listed.Length == 0);
    }

    // One timer serves all posters: it waits for whichever starts or ends first.
    void AwaitNextChange()
    {
        // Refresh may run at any time, so the earlier timer has to go, or several would be waiting
        // at once.
        nextChange?.Dispose();
        var waiting = standbyBanners;
        var now = ServerDateTime.Now;
        // Only moments still ahead count; a missing end becomes now and drops out. At 10:30, with
        // starts at 10:00 and 12:00 and an end at 11:00, the timer is set for 11:00.
        DateTimeOffset[] moments = [.. waiting.Select(banner => banner.StartAt).Append(Banners?.NextEndAt ?? now).Where(at => at > now)];
        if (moments.Length == 0)
            return;
        nextChange = ServerTimer.At(moments.Min(), () =>
        {
            foreach (var banner in waiting.Where(banner => banner.StartAt <= ServerDateTime.Now))
                SwitchTabBadge(banner.BannerType.ToTabType(), true);
            // This also sets the timer for the moment after this one.
            Refresh();
        }).AddTo(this);
    }

    void SwitchTabBadge(BannerTabType tab, bool isOn)
    {
        (tab == BannerTabType.Event ? eventBadge : campaignBadge).SetActive(isOn);
        openBadge.SetActive(eventBadge.Node.ActiveSelf || campaignBadge.Node.ActiveSelf);
    }

    static bool IsEvent(GlobalMenuEventNews banner) => banner.BannerType.ToTabType() == BannerTabType.Event;
}
