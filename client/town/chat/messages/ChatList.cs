namespace Pellox.Common.Chat;

/// <summary>The messages of one tab.</summary>
public sealed class ChatList : ChatListBase
{
    /// <summary>Only on a tab with a notice board.</summary>
    public FixedMessages? fixedMessages;

    public string newMessageCue = "chat";

    public bool IsApiRequestRequired => Store?.IsNewMessage(Channel) is { SerialNumber: not Constants.EmptySerialNumber } newest
        && (newest.IsNew || Stored is []);

    protected override ChatType Channel => CurrentTabType.ToChatType();

    public override void Initialize()
    {
        base.Initialize();
        fixedMessages?.CurrentTabType = CurrentTabType;
        fixedMessages?.Initialize();
        // Whether a guild's invitation can be taken up depends on the player's guild and rank.
        if (CurrentTabType is ChatTabType.All or ChatTabType.Guild)
            Broker.Default.Subscribe<UpdateGuildEntityMessage>(_ => OnUpdateGuild()).AddTo(this);
        if (CurrentTabType is ChatTabType.All)
            Broker.Default.Subscribe<PlayerRankUpMessage>(_ => SetupScroll()).AddTo(this);
    }

    /// <param name="isApiRequest">Also fetches the newest messages, if some are known to be missing.</param>
    public void Refresh(bool isApiRequest)
    {
        fixedMessages?.Refresh(isApiRequest);
        if (isApiRequest && !IsFetching && !IsGuildChatUnavailable && IsApiRequestRequired)
            Fetch(ChatGetMessageRequest.FromNewest, Messages is [] ? null : Chime);
        SetupScroll();
    }

    public override void SetupScroll()
    {
        base.SetupScroll();
        if (!IsFetching)
            Store?.UpdateTabBadge(CurrentTabType);
    }

    void Chime()
    {
        if (IsActiveAndEnabled)
            UISounds.Play(newMessageCue);
    }

    void OnUpdateGuild()
    {
        if (IsGuildChatUnavailable)
        {
            Store?.RemoveMessages(ChatType.guild);
            Store?.RemoveMessages(ChatType.guild_fixed);
        }
        Refresh(isApiRequest: false);
    }
}
