/*
 * Posts what is typed, or a stamp announced by SubmitChatStamp, to the tab last given to
 * OnChangeTab. Both kinds go through OnSubmit, which refuses a post while another is under way or
 * the wait of its kind still runs. OnPosted starts the next wait, while OnNotPosted gives the
 * words back. BlockInputArea covers the input when the tab cannot be written to.
 */
namespace Pellox.Common.Chat;

/// <summary>The line to write in. It posts words and stamps to the tab that shows, and has the player wait between two of a kind.</summary>
[CreatedAtLoad]
public sealed class InputMenu : Component
{
    public CommonTextField inputMessage = null!;
    public CommonPushButton submitButton = null!;
    public CommonPushButton stampButton = null!;
    public Node blockInputImage = null!;
    public ChatStampWindow chatStampWindow = null!;
    public float postIntervalSecondsLong = 10;
    public float postIntervalSecondsStamp = 5;

    /// <summary>Takes the place of both other waits from <see cref="changePostIntervalRank"/> on.</summary>
    public float postIntervalSeconds = 3;

    public int changePostIntervalRank = 10;

    ChatTabType currentTabType = ChatTabType.World;
    /// <summary>
    /// On the clock of Time.Unscaled. Both times start at 0, so the first post has no wait.
    /// </summary>
    double nextTextTime;
    double nextStampTime;
    readonly Holders posting = new();

    bool HasText => !string.IsNullOrWhiteSpace(inputMessage.InputText);

    public void OnChangeTab(ChatTabType tab)
    {
        currentTabType = tab;
        // A channel without a row in ChatSettings gets a limit of 0.
        inputMessage.InputField.CharacterLimit =
            MasterDataManager.Current.ChatSettings.FirstWith(row => row.ChatType, tab.ToChatType())?.WordLimit ?? 0;
        BlockInputArea(isForceBlock: false);
    }

    public void BlockInputArea(bool isForceBlock)
    {
        // The tab is asked anew each time, so a call without force also lifts the cover once guild
        // chat is available.
        var isBlocked = isForceBlock || currentTabType.IsGuildChatUnavailable();
        blockInputImage.SetActive(isBlocked);
        if (!isBlocked)
            return;
        inputMessage.Deselect();
        chatStampWindow.Open(false);
    }

    public void Focus()
    {
        if (!blockInputImage.ActiveSelf)
            inputMessage.InputField.Focus();
    }

    /// <param name="stampId">0 posts the text.</param>
    public void OnSubmit(int stampId)
    {
        // The tab is taken now, as the player may have switched to another by the time OnPosted
        // updates the badge.
        var (isStamp, tab) = (stampId != 0, currentTabType);
        var text = isStamp ? "" : inputMessage.InputText;
        if (posting.Any || !(isStamp || HasText))
            return;
        if (Time.Unscaled < (isStamp ? nextStampTime : nextTextTime))
        {
            this.ShowLocalizedToast("CommonChatLayer-IntervalToast");
            return;
        }
        // A sticker may go out between two halves of a sentence.
        if (!isStamp)
            inputMessage.UpdateInputFieldText("");
        var request = new ChatPostMessageRequest(tab, isFixed: false, text, stampId);
        this.Send(request, _ => OnPosted(tab, isStamp), onGivenUp: () => OnNotPosted(text)).Holding(posting.Hold(this));
    }

    public void StartPostIntervalTimer(bool isStamp)
    {
        // With the default values, rank 9 waits 10 seconds after words and 5 after a stamp, and
        // rank 10 waits 3 after either. Without a PlayerEntity the comparison with null is false,
        // and the longer waits hold.
        var isTrusted = EntityRepository.GetOrNull<PlayerEntity>()?.Player.rank >= changePostIntervalRank;
        if (isStamp)
            nextStampTime = Time.Unscaled + (isTrusted ? postIntervalSeconds : postIntervalSecondsStamp);
        else
            nextTextTime = Time.Unscaled + (isTrusted ? postIntervalSeconds : postIntervalSecondsLong);
    }

    protected override void OnCreated()
    {
        var field = inputMessage.InputField;
        field.ValueChanged.AddListener(() => submitButton.SetColor(HasText));
        field.Submitted.AddListener(() =>
        {
            OnSubmit(0);
            field.Focus();
        });
        submitButton.SetColor(false);
        submitButton.OnClickUp.AddListener(() => OnSubmit(0));
        stampButton.OnClickUp.AddListener(chatStampWindow.OnClickOpen);
        chatStampWindow.OpenChanged.AddListener(isOpen => stampButton.IsOn = isOpen);
        Broker.Default.Subscribe<SubmitChatStamp>(message =>
        {
            // Stamps marked IsRequestToVessa are passed over, and so are those that come while
            // this menu is inactive.
            if (!message.IsRequestToVessa && IsActiveAndEnabled)
                OnSubmit(message.StampId);
        }).AddTo(this);
        Broker.Default.Subscribe<UpdateGuildEntityMessage>(_ => BlockInputArea(isForceBlock: false)).AddTo(this);
    }

    void OnPosted(ChatTabType tab, bool isStamp)
    {
        StartPostIntervalTimer(isStamp);
        EntityRepository.GetOrNull<ChatEntity>()?.UpdateTabBadge(tab);
    }

    void OnNotPosted(string text)
    {
        // Words typed since the post went out are not overwritten. A stamp comes here with an
        // empty text, so it adds nothing.
        if (inputMessage.InputText is "")
            inputMessage.UpdateInputFieldText(text);
    }
}
