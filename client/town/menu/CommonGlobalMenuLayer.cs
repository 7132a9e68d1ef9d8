/*
 * Lays out the global menu for its states: switch open or closed, at home or elsewhere, with or
 * without an inner list. InitializeOnce connects buttons and messages, sets the closed home layout
 * and hides the root; OnLayerAppearOnce then fills badges and wallets. Changes of layout end in
 * DoSwitch, which passes the state on to the header, wallet, tiles, news and mission guide.
 * SetGlobalMenu also sets the switch button, whereas OnClickMenu takes the state from that button.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>
/// What stands over every place of the Town. At home all of it shows; elsewhere only the head does, and its switch lays the rest over
/// the screen. It stays hidden until the home screen asks for it.
/// </summary>
public sealed partial class CommonGlobalMenuLayer : ViewLayer
{
    /// <summary>
    /// In minutes; used when the launch information gives no positive span of its own.
    /// </summary>
    const int RequestChatCheckNewMessageInterval = 1;

    static readonly WalletItem[] Currencies = [new(ItemType.oshi), new(ItemType.hime), new(ItemType.export_hime), new(ItemType.money)];

    public CanvasGroup root = null!;
    public CommonPushButton menu = null!;
    public CommonPushButton help = null!;
    public CommonPushButton chat = null!;
    public RightHeaderMenu rightHeaderMenu = null!;

    public WalletContents walletContents = null!;
    public CanvasGroup walletGroup = null!;

    /// <summary>Forward, it takes the purse away: a place shows only what it spends.</summary>
    public Tween walletTweener = null!;

    /// <summary>Forward, the purse makes room for the switch.</summary>
    public Tween walletShift = null!;

    public SwitchMenuButtons switchMenuButtons = null!;
    public EventNews eventNews = null!;
    public MissionGuide missionGuide = null!;
    public float rootFaderDuration = 0.2f;
    public string unveiledEvolutionDate = "2020-01-01 00:00:00";

    Tweener? rootFade;
    /// <summary>
    /// True while the battle or preparation list is open. It keeps the wallet shown and makes
    /// OnClickMenu use the layout for places other than home.
    /// </summary>
    bool isEnabledInnerView;
    /// <summary>
    /// Raised by the timer and cleared when a check is sent, so opening the menu repeatedly asks
    /// the server at most once per interval.
    /// </summary>
    bool isRequestChatCheckNewMessage;

    public bool IsHome => ViewDirector.IsCurrentHome;

    /// <summary>
    /// Until the server's clock reaches this date, UpdateBadges does not ask the player entity to
    /// publish, and the player badge ignores its messages.
    /// </summary>
    public bool IsUnveiledPlayerEvolution() => ServerDateTime.Now >= ServerDateTime.ParseOrDefault(unveiledEvolutionDate);

    /// <summary>
    /// Code that changes the layout without a click should come through here; DoSwitch alone would
    /// leave the button showing the old state.
    /// </summary>
    public void SetGlobalMenu(bool isOpen, bool isHome)
    {
        menu.SetStateOn(isOpen);
        DoSwitch(isOpen, isHome);
    }

    protected override void InitializeOnce()
    {
        help.OnClickUp.AddListener(OnClickHelpButton);
        chat.OnClickUp.AddListener(() => Broker.Default.Publish(new OpenChatMessage(IsOpen: true)));
        menu.OnClickUp.AddListener(OnClickMenu);
        SetGlobalMenu(isOpen: false, isHome: true);
        InitializeFooter();

        On<OpenChargeTopMessage>(OnOpenChargeMessage);
        On<GlobalMenuActiveMessage>(message => ShowRoot(message.IsActive, 0));
        On<RootCanvasGroupFade>(message => ShowRoot(message.IsActive, rootFaderDuration));
        On<GlobalMenuButtonActiveMessage>(message => menu.Node.SetActive(message.IsActive));
        On<GlobalHeaderHelpButtonActiveMessage>(message => help.Node.SetActive(message.IsActive));
        On<GlobalHeaderChatButtonActiveMessage>(message => chat.Node.SetActive(message.IsActive));
        On<GlobalHeaderButtonsActiveMessage>(message =>
            Array.ForEach([menu, help, chat], button => button.Node.SetActive(message.IsActive)));
        On<ForceSwitchGlobalMenuMessage>(message => SetGlobalMenu(message.IsOpen, message.IsHome));
        ShowRoot(false, 0);

        // A span of 5 gives a tick every 300 seconds; a missing, zero or negative one falls back
        // to 1 minute, or 60 seconds.
        var minutes = LaunchInformation.ChatClosedCheckSpanMinutes is > 0 and var own ? own : RequestChatCheckNewMessageInterval;
        // The tick only raises the flag; the request itself waits until the player next opens the
        // menu.
        Timers.Every(TimeSpan.FromMinutes(minutes).TotalSeconds, () => isRequestChatCheckNewMessage = true, Clock.Unscaled).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        // The badges start hidden and change only on messages, so the managers must publish once
        // here for states that were settled before the menu appeared.
        UpdateBadges();
        ComponentLocator.Get<ManagementBadgeManager>().UpdateBadgeImmediate();
        ComponentLocator.Get<GuildBadgeManager>().UpdateGlobalMenuBadge();
        ComponentLocator.Get<ProduceBadgeManager>().UpdateGlobalMenuBadge();
        ArchiveBadgeManager.FollowFor(this);
        ComponentLocator.Get<Town.Profile.PlayerProfileBadgeHandler>().UpdateGlobalMenuBadge();
        walletContents.UpdateWallets(true, Currencies, isAnimated: true);
    }

    void On<T>(Action<T> handler) => Broker.Default.Subscribe(handler).AddTo(this);

    void ShowRoot(bool isShown, float seconds)
    {
        // A fade still running would go on writing alpha against the new state.
        rootFade?.Kill();
        // Touch changes at once, without waiting for the fade to end.
        root.SetTouchable(isShown);
        // The fade starts from the present alpha, so one interrupted at 0.4 turns back from there
        // without a jump.
        if (seconds > 0)
            rootFade = Tweens.FromTo(this, root.Alpha, isShown ? 1 : 0, seconds, alpha => root.Alpha = alpha);
        else
            root.SetShown(isShown);
    }

    void OnClickMenu()
    {
        Broker.Default.Publish(new OpenOtherListMessage(IsOpen: false));
        // With an inner list open at home, closing the switch must not bring the home tiles back
        // over that list.
        DoSwitch(menu.IsOn, IsHome && !isEnabledInnerView);
        UISounds.Play(menu.IsOn ? SeType.OpenGlobalMenu : SeType.CloseGlobalMenu);
        if (!menu.IsOn)
            return;
        // When a chat check is due it takes the place of the news request for this opening.
        if (isRequestChatCheckNewMessage)
            CheckNewMessages();
        else
            eventNews.RequestEventNews();
    }

    void CheckNewMessages()
    {
        // Cleared before sending, so a failed check is not repeated until the timer raises the
        // flag again.
        isRequestChatCheckNewMessage = false;
        this.Send(new ChatCheckNewMessageRequest().ToActiveTypes(), onError: error =>
        {
            // The server no longer knows the player as a guild member, so the local guild entity
            // is brought into line.
            if (error.NameType == ErrorNameType.KorvaneGuildMemberNotFoundError)
                EntityRepository.GetOrNull<GuildEntity>()?.LeaveGuild();
        });
    }

    /// <summary>
    /// Closed at home: no room for the switch, wallet shown. Open anywhere: both. Closed elsewhere:
    /// room for the switch but no wallet, unless an inner list is open.
    /// </summary>
    void DoSwitch(bool isOn, bool isHome)
    {
        var hasSwitch = isOn || !isHome;
        var hasWallet = isOn || isHome || isEnabledInnerView;
        rightHeaderMenu.Play(hasSwitch);
        walletShift.PlayToward(hasSwitch);
        walletTweener.PlayToward(!hasWallet);
        walletGroup.SetTouchable(hasWallet);
        switchMenuButtons.DoSwitch(isOn, isHome);
        eventNews.Open(false);
        missionGuide.DoSwitch(isOn, isHome);
        // Hands over menu.Click together with the open state, so that the back button can close
        // the menu by the same path as a tap.
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, isOn, CanvasPanel, menu.Click));
        UpdateBadges();
    }

    void UpdateBadges()
    {
        ComponentLocator.Get<LiveBadgeManager>().UpdateGlobalMenuBadge();
        if (IsUnveiledPlayerEvolution())
            EntityRepository.GetOrNull<PlayerEntity>()?.PublishMessage();
    }

    static void OnClickHelpButton() =>
        ViewDirector.Push("CommonHelpDialog", new CommonHelpDialogProperties { TopViewName = ViewDirector.TopView?.Name });

    static void OnOpenChargeMessage(OpenChargeTopMessage message)
    {
        var shop = RealMoneyShopUtility.GetViewName();
        // The shop may lie anywhere in the stack; a second request then neither publishes nor
        // pushes another copy.
        if (ViewDirector.Views.Any(view => view.Name == shop))
            return;
        Broker.Default.Publish(new OpendChargeTopMessage());
        ViewDirector.Push(shop, new CommonRealMoneyShopProperties { FirstSelectMenuItemType = message.ItemType });
    }
}
