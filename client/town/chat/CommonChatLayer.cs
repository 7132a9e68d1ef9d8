/*
 * Opens and closes the chat panel and decides which list shows and when it is refreshed. Buttons,
 * the back key and OpenChatMessage lead to OnOpen, which sets IsOpen and then plays the slide. A
 * change of tab goes through buttonGroup: SwitchList selects a button, and its event brings
 * OnChangeTab, which sets currentChatTabType for the lists and tells the input menu. Both paths
 * meet in ShowCurrentList. RefreshList reads IsOpen and currentChatTabType, so both must be set
 * before it is called.
 */
namespace Pellox.Common.Chat;

/// <summary>The panel that slides in over any place of the Town, with a list for each channel.</summary>
public sealed partial class CommonChatLayer : ViewLayer
{
    /// <summary>Around all that shows. It is switched off while the chat is closed.</summary>
    public CanvasGroup canvasGroup = null!;

    public Tween openTweener = null!;
    public Tween bgTweener = null!;
    public CommonPushButton bgButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton blockListButton = null!;
    public CommonPushButtonGroup buttonGroup = null!;
    public Node universalChatTab = null!;
    public Text universalChatTabText = null!;
    public ChatStampWindow chatStampWindow = null!;
    public InputMenu inputMenu = null!;
    public float enterSeconds = .35f;

    /// <summary>In the order of the tabs.</summary>
    [Below] public List<ChatList> chatLists = [];

    ChatTabType currentChatTabType = ChatTabType.World;

    public bool IsOpen { get; private set; }
    /// <summary>
    /// Tab values count from 1 and the lists from 0, so a tab of value 3 shows chatLists[2]. A
    /// value of 0 would fall outside the list.
    /// </summary>
    public ChatList CurrentList => chatLists[(int)currentChatTabType - 1];

    public static bool IsAvailableUniversalChat => MasterDataManager.Current.RaidBoss.Any(boss => boss.IsWithinPeriod);

    public void OnOpen(bool isOpen)
    {
        // While isMaintenance is set, opening only sends a check; its answer clears the flag and
        // calls OnOpen(true) again. Closing is not held up.
        if (isOpen && isMaintenance)
        {
            OpenIfMaintenanceIsOver();
            return;
        }
        IsOpen = isOpen;
        canvasGroup.SetTouchable(isOpen);
        if (isOpen)
            SlideIn();
        else
            SlideOut();
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, isOpen, CanvasPanel, OnBackKey));
    }

    /// <summary>Does nothing unless that tab's talk is shown, which "All" also does for the other open channels.</summary>
    public void RefreshList(ChatTabType targetTabType, bool isApiRequest)
    {
        RefreshUniversalChat();
        // An event tab whose period has ended gives way to World. OnChangeTab then asks for the
        // refresh itself, so none is made here.
        if (currentChatTabType == ChatTabType.RaidEventUniversal && !IsAvailableUniversalChat)
            SwitchList(ChatTabType.World);
        else if (IsOpen && (targetTabType == currentChatTabType
            || currentChatTabType == ChatTabType.All && targetTabType != ChatTabType.Guild))
            CurrentList.Refresh(isApiRequest);
    }

    public void SwitchList(ChatTabType targetTabType) => buttonGroup.SelectedIndex((int)targetTabType - 1);

    public void RefreshUniversalChat()
    {
        universalChatTab.SetActive(IsAvailableUniversalChat);
        var world = MasterDataManager.Current.World.FirstOrDefault(WorldSettings.CurrentWorldId);
        if (IsAvailableUniversalChat && world?.WorldGroup?.Universal is { } sea)
            universalChatTabText.Value = sea.Name;
    }

    public void RefreshBlockPlayer() => chatLists.ForEach(list => list.Refresh(isApiRequest: false));

    protected override void InitializeOnce()
    {
        chatLists.ForEach(list => list.Initialize());
        bgButton.OnClickUp.AddListener(() => OnOpen(false));
        closeButton.OnClickUp.AddListener(() => OnOpen(false));
        blockListButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonBlockList"));
        // IsOpen is read when the tween is back at its start, so a panel opened again by then
        // stays on.
        bgTweener.Rewound.AddListener(() => canvasGroup.Node.SetActive(IsOpen));
        buttonGroup.OnUpdateSelectButton.AddListener(button => OnChangeTab((ChatTabType)(button.Index + 1)));
        // Comes after the listener above, or the first tab would be chosen without OnChangeTab
        // hearing of it.
        SwitchList(currentChatTabType);

        Broker.Default.Subscribe<OpenChatMessage>(OnOpenChatMessage).AddTo(this);
        Broker.Default.Subscribe<RefreshChatWindow>(message => RefreshList(message.TargetTabType, message.IsApiRequest)).AddTo(this);
        Broker.Default.Subscribe<UpdateBlockPlayers>(_ => RefreshBlockPlayer()).AddTo(this);
        StartPolling();
    }

    void OnBackKey() => (chatStampWindow.window.IsOpen ? inputMenu.stampButton : closeButton).Click();

    void OnOpenChatMessage(OpenChatMessage message)
    {
        // The tab goes first, so that opening refreshes the wanted list and not the former one.
        if (message.IsSelectTab)
            SwitchList(message.TabType);
        OnOpen(message.IsOpen);
        // CanCheckNewMessageRequest counts its calls at peak time, so it is asked only when a
        // check is wanted. With a limit of 1, a call that finds skipCount at 0 says no and the
        // next says yes.
        if (message.IsCheckNewMessage && CanCheckNewMessageRequest())
            CheckNewMassages();
    }

    void OnChangeTab(ChatTabType tab)
    {
        currentChatTabType = tab;
        chatLists.ForEach(list => list.Node.SetActive(list == CurrentList));
        inputMenu.OnChangeTab(tab);
        ShowCurrentList();
    }

    void SlideIn()
    {
        canvasGroup.Node.SetActive(true);
        openTweener.PlayAnimation();
        bgTweener.PlayAnimation();
        this.BlockTapsFor(enterSeconds);
        ShowCurrentList();
        inputMenu.Focus();
    }

    void SlideOut()
    {
        // A close that comes while the panel is off plays no tween backwards.
        if (!canvasGroup.Node.ActiveSelf)
            return;
        inputMenu.inputMessage.Deselect();
        chatStampWindow.Open(false);
        openTweener.PlayBackward();
        bgTweener.PlayBackward();
    }

    void ShowCurrentList()
    {
        RefreshList(currentChatTabType, isApiRequest: true);
        // After a failed first check, or in a guild just joined, the list would stay blank until the next tick.
        if (IsOpen && CurrentList.IsAwaitingFirstCheck)
            CheckNewMassages();
    }
}
