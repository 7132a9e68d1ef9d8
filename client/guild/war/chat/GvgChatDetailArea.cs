/*
 * Runs the chat sheet: Open shows it, restores the draft and scrolls to the end, and broker
 * messages refresh the list only while it is open. Text and stamps both go through Post, which
 * checks the guild and the sending interval before it hands them to the session. The draft lies in
 * War, so it does not depend on this component's life.
 */
using Pellox.Common.Chat;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The chat's sheet. A post shows when the server has passed it on; one that could not be sent stays in the field.</summary>
public sealed class GvgChatDetailArea : Component
{
    public FoldOut sheet = null!;
    public CommonPushButton backgroundButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton submitButton = null!;
    public TextField inputField = null!;
    public GvgChatList chatList = null!;
    public ChatStampWindow stampWindow = null!;
    public float sendChatInterval = 1;

    /// <summary>
    /// Starts at the earliest date there is, so the first post passes the interval.
    /// </summary>
    DateTimeOffset prevSendChatTime;

    protected override void OnCreated()
    {
        var vessa = GvgVessaMessageBroker.Current;
        inputField.CharacterLimit = GvgVessaHandler.ChatWordLimit;
        inputField.ValueChanged.AddListener(() => War.UnsentChatMessage = inputField.Value);
        inputField.Submitted.AddListener(OnSubmitChatMessage);
        submitButton.OnClickUp.AddListener(OnSubmitChatMessage);
        backgroundButton.OnClickUp.AddListener(() => Open(false));
        closeButton.OnClickUp.AddListener(() => Open(false));
        this.WhileShown<GvgChatOpenMessage>(TownBroker.Current, message => Open(message.IsOpen));
        WhileOpen(vessa.Receive<UpdateChatMessage>(), _ => chatList.Refresh());
        WhileOpen(vessa.Receive<VessaReceivedResponseGetChatMessages>(), _ => chatList.Refresh(toBottom: true));
        WhileOpen(Broker.Default.Receive<SubmitChatStamp>().Where(stamp => stamp.IsRequestToVessa),
            stamp => Post(session => session.PostChatStamp(stamp.StampId)));

        // What is skipped while the sheet is closed is made up for by Open, which refreshes the
        // list from War.
        void WhileOpen<T>(Observable<T> messages, Action<T> handle) =>
            messages.Where(_ => sheet.IsOpen && Node.ActiveInHierarchy).Subscribe(handle).AddTo(this);
    }

    /// <summary>
    /// The sheet may still be open when the node is shown again, so the key follows the sheet's
    /// state.
    /// </summary>
    protected override void OnEnabled() => TakeBackKey(sheet.IsOpen);

    protected override void OnDisabled() => TakeBackKey(false);

    void TakeBackKey(bool takes) => closeButton.TakeBackKey(takes, closeButton.Click);

    void Open(bool isOpen)
    {
        sheet.Open(isOpen);
        stampWindow.Open(isOpen);
        TakeBackKey(isOpen);
        if (!isOpen)
            return;
        inputField.Value = War.UnsentChatMessage;
        chatList.Refresh(toBottom: true);
        if (War.IsNeedRequestChatMessages)
            GvgVessaHandler.Current?.RequestGetChatMessages(War.RequestChatMessagesSerialNumber);
    }

    void OnSubmitChatMessage()
    {
        // Blanks alone are trimmed to length 0 and never reach Post. The field is emptied only
        // after Post has succeeded.
        if (inputField.Value.Trim() is { Length: > 0 } text && Post(session => session.PostChatMessage(text)))
            inputField.Value = "";
    }

    bool Post(Func<GvgVessaHandler, bool> send)
    {
        // The server drops what a new guild, which takes no part yet, would say.
        if (!War.IsCurrentGuildWhenMatching)
        {
            this.ShowLocalizedToast("GvgStatusGuide-11");
            return false;
        }
        // With an interval of 1, a post after exactly 1 second is still refused, and one after 1.1
        // seconds goes on.
        if ((ServerDateTime.Now - prevSendChatTime).TotalSeconds <= sendChatInterval)
        {
            this.ShowLocalizedToast("GvgSendChatInterval-Toast");
            return false;
        }
        if (GvgVessaHandler.Current is not { } session || !send(session))
            return false;
        // Noted only after a successful send, so a failed one can be repeated at once.
        prevSendChatTime = ServerDateTime.Now;
        return true;
    }
}
