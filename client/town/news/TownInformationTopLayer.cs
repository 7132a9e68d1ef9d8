/*
 * Runs the announcement board: a banner carousel, tabs and one grid that serves them all.
 * InitializeOnce wires the handlers, then OnLayerAppearOnce opens the dialog and, if the player
 * asked for the board, requests the latest from the server. The lists live in the shared
 * InformationEntity. A tab sets menuType, Listed reads the entity for that menu, and Refresh
 * brings the grid, the empty notice and the badges into line.
 */
using Korvane.Common;

namespace Korvane.Town.Information;

/// <summary>The board of announcements: the front page's pictures, and a list for each <see cref="InformationMenuType"/>.</summary>
public sealed class TownInformationTopLayer : ViewLayer<InformationTopProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text todayText = null!;
    public TopBannerScroll topBannerScroll = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyInfoObject = null!;
    public CommonPushButton disableTodayButton = null!;

    /// <summary>One for each menu but the first, which holds everything.</summary>
    public List<CommonBadge> tabBadges = [];

    InformationMenuType menuType;

    static InformationEntity? News => EntityRepository.Get<InformationEntity>();

    /// <summary>
    /// Read from the entity at each use, so after a change there Refresh must run to give the grid
    /// its new length.
    /// </summary>
    AnnouncementAnnouncement[] Listed => News?.GetList(menuType) ?? [];

    protected override void InitializeOnce()
    {
        EntityRepository.GetOrNull<HomeEntity>()?.OpenInformationTimestamp();
        var today = ServerDateTime.Now.DateTime;
        todayText.Format(today, TimeUtility.ToStringForDayOfWeek(today));
        disableTodayButton.SetStateOn(Settings.GetString(PlayerPrefsKeys.InformationDisableToday) != "", isIgnoreEvent: true);
        disableTodayButton.OnClickUp.Subscribe(_ => OnDisableToday()).AddTo(this);
        gridScroll.Fill<InformationCell>(cell => cell.OnUpdate(Listed[cell.Index]));
        // Reaching the end asks for more of the current menu, passing the number already listed,
        // with Refresh as the callback.
        gridScroll.Settings.OnScrollToEndPosition.Subscribe(_ => News?.AddInformationRequest(menuType, Listed.Length, Refresh)).AddTo(this);
        // Events whose flag is false are dropped. The tab index is cast as it is, so the tabs must
        // stand in the order of InformationMenuType.
        dialog.OnTabChanged.Where(tab => tab.Item2).Subscribe(tab => ShowMenu((InformationMenuType)tab.Item1)).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        dialog.Open();
        topBannerScroll.Setup();
        if (Properties.IsManuallyOpen)
            RequestAnnouncementTop();
    }

    protected override void OnLayerResumeFrom(string viewName, InformationTopProperties properties)
    {
        // Only an announcement view returns the properties that are read below.
        if (viewName != CommonInformationComponentLayer.ViewName)
            return;
        if (properties.As<PopCommonInformationProperties>().IsRefresh)
            RequestAnnouncementTop();
        // Does not wait for the request above, whose response refreshes once more.
        Refresh();
        topBannerScroll.InfiniteGridScroll.Refresh();
    }

    void RequestAnnouncementTop() => this.Send(new AnnouncementTopRequest(), _ =>
    {
        topBannerScroll.Setup();
        Refresh();
    });

    void ShowMenu(InformationMenuType menu)
    {
        menuType = menu;
        Refresh();
        // The menus share one grid, so the position reached in the last one is dropped.
        gridScroll.ScrollToTop();
        UIAnimator.PlayAnimation(gridScroll.Node, "turn");
    }

    void Refresh()
    {
        emptyInfoObject.SetActive(Listed is []);
        gridScroll.Setup(Listed.Length);
        gridScroll.Refresh();
        // Badge 0 counts the new entries of menu 1, badge 1 those of menu 2, and so on; without an
        // entity each count is 0.
        foreach (var (index, badge) in tabBadges.Index())
            badge.SetCount(News?.GetList((InformationMenuType)(index + 1)).Count(entry => entry.IsNewBadge) ?? 0);
    }

    void OnDisableToday()
    {
        // Holds the server's time while the button is on; InitializeOnce sets the button from this
        // entry.
        Settings.SetString(PlayerPrefsKeys.InformationDisableToday, disableTodayButton.IsOn ? ServerDateTime.Now.ToISOString() : "");
        Settings.Save();
    }
}
