/*
 * Keeps the fixed messages of the current tab in a pane that folds out, with a banner for the
 * newest unread one while it is folded. Refresh compares the store's newest serial number with the
 * last one fetched, requests messages when they differ, and then lays out the view through
 * SetupScroll. Opening, folding or closing the banner all end in ReadWithUpdateBadge, which marks
 * the channel as read.
 */
namespace Pellox.Common.Chat;

/// <summary>The guild's notice board, which folds out over its talk.</summary>
public sealed class FixedMessages : ChatListBase
{
    public UnreadHeadMessage unreadHeadMessage = null!;
    public CommonPushButton openCloseButton = null!;
    public FoldOut pane = null!;

    long displayedMessageSerialNumber;

    protected override ChatType Channel => CurrentTabType.ToChatType(isFixed: true);

    public override void Initialize()
    {
        base.Initialize();
        openCloseButton.OnClickUp.AddListener(OnClickOpen);
        unreadHeadMessage.closeButton.OnClickUp.AddListener(ReadWithUpdateBadge);
    }

    public void Refresh(bool isApiRequest)
    {
        var newest = Store?.GetNewMessageSerialNumber(Channel) ?? Constants.EmptySerialNumber;
        // With no store or no messages both numbers become equal, so the test below requests
        // nothing.
        if (newest == Constants.EmptySerialNumber)
            displayedMessageSerialNumber = newest;
        if (isApiRequest && !IsFetching && newest != displayedMessageSerialNumber)
            Fetch(ChatGetMessageRequest.FromNewest, () => OnFetched(newest));
        SetupScroll();
    }

    public override void SetupScroll()
    {
        base.SetupScroll();
        openCloseButton.Node.SetActive(!IsGuildChatUnavailable);
        // The open button is hidden in this case, so a pane left open could not be folded by hand.
        if (IsGuildChatUnavailable)
            Fold(isOpen: false);
        if (!pane.IsOpen && Messages is [.., var newest] && Store!.IsNewMessage(Channel).IsNew)
            unreadHeadMessage.ShowMessage(newest);
        else
            unreadHeadMessage.Hide();
    }

    public void OnClickOpen()
    {
        Fold(!pane.IsOpen);
        // Taps wait until the fold has finished moving, or a second one would reverse it halfway.
        this.BlockTapsFor(pane.tween.Seconds);
        ReadWithUpdateBadge();
    }

    public void ReadWithUpdateBadge()
    {
        Store?.ForceAlreadyReadSerialNumber(Channel);
        Store?.UpdateTabBadge(CurrentTabType);
        unreadHeadMessage.Hide();
    }

    void Fold(bool isOpen)
    {
        pane.Open(isOpen);
        openCloseButton.IsOn = isOpen;
    }

    // Noted only now, so that a fetch that failed is made again.
    void OnFetched(long newest)
    {
        displayedMessageSerialNumber = newest;
        if (pane.IsOpen)
            ReadWithUpdateBadge();
    }
}
