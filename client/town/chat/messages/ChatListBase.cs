namespace Pellox.Common.Chat;

/// <summary>The loaded messages of one channel, the oldest at the top. Reaching the top asks for older ones.</summary>
public abstract class ChatListBase : Component
{
    const float NearTheEnd = 40;
    const float FollowSeconds = 0.25f;

    public InfiniteGridScroll gridScroll = null!;
    public EmptyMessage emptyMessage = null!;

    /// <summary>Where the words of a room invitation are cut; 0 for nowhere.</summary>
    public int inviteMessageOmitLengthJp;

    public int inviteMessageOmitLengthEn;

    readonly Dictionary<(long Serial, string Words), float> heights = [];
    List<ChatMessage> currentMessageList = [];
    readonly Holders fetching = new();
    long lastRequestStartSerial;
    bool isEndTop;

    public ChatTabType CurrentTabType { get; set; }
    public IReadOnlyList<ChatMessage> Messages => currentMessageList;
    public bool IsGuildChatUnavailable => CurrentTabType.IsGuildChatUnavailable();

    /// <summary>The server has not yet said whether the channel has any messages.</summary>
    public bool IsAwaitingFirstCheck => !IsGuildChatUnavailable && Store?.IsChecked(Channel) != true;

    protected static ChatEntity? Store => EntityRepository.GetOrNull<ChatEntity>();
    protected abstract ChatType Channel { get; }
    protected IReadOnlyList<ChatMessage> Stored => Store?.GetCachedMessages(Channel) ?? [];
    protected bool IsFetching => fetching.Any;

    IEnumerable<ChatMessage> Heard => Stored.Where(message => EntityRepository.GetOrNull<PlayerEntity>()?.IsBlocked(message) != true);

    public virtual void Initialize()
    {
        gridScroll.Fill<ChatMessageCell>(cell => cell.OnUpdate(currentMessageList[cell.Index]));
        gridScroll.Settings.OnScrollToStartPosition.AddListener(() => isEndTop = true);
    }

    /// <summary>Shows what the store holds. A reader at the end is taken along to the new end; any other keeps their place.</summary>
    public virtual void SetupScroll()
    {
        var former = currentMessageList;
        currentMessageList = [.. Heard.Reverse()];
        var isJapanese = Locale.Current.Language == LanguageType.japanese;
        currentMessageList.SetInviteMessageShorter(isJapanese ? inviteMessageOmitLengthJp : inviteMessageOmitLengthEn);
        MarkDays();
        if (currentMessageList.Select(message => message.SerialNumber).SequenceEqual(former.Select(message => message.SerialNumber)))
            gridScroll.Refresh();
        else if (currentMessageList is [])
            Clear();
        else
            LayOut(former);
        emptyMessage.Setup(currentMessageList is [], IsGuildChatUnavailable, isWaiting: IsAwaitingFirstCheck || IsFetching);
    }

    // During a drag the new page would be pulled away from under the finger.
    protected override void OnUpdate()
    {
        if (!isEndTop || gridScroll.ScrollArea.IsDragging || IsFetching)
            return;
        isEndTop = false;
        OnAddLoadCellData();
    }

    protected void Fetch(long startSerial, Action? onFetched = null)
    {
        // Talk that arrives by itself must not take a click or a drag away from the reader.
        var isBlockTap = startSerial != ChatGetMessageRequest.FromNewest || currentMessageList is [];
        this.Send(
            new ChatGetMessageRequest(Channel, Constants.OneTimeLoadCount, startSerial),
            _ =>
            {
                onFetched?.Invoke();
                SetupScroll();
            },
            onGivenUp: () => lastRequestStartSerial = Constants.EmptySerialNumber,
            isBlockTap: isBlockTap).Holding(fetching.Hold(this));
    }

    // From the oldest that is stored, not shown: a whole page may have come from blocked players.
    void OnAddLoadCellData()
    {
        if (Stored is not [.., var oldest] || oldest.SerialNumber - 1 == lastRequestStartSerial)
            return;
        var shownCount = currentMessageList.Count;
        Fetch(lastRequestStartSerial = oldest.SerialNumber - 1, () => isEndTop = Heard.Count() == shownCount);
    }

    void MarkDays()
    {
        var previousDate = DateTime.MinValue;
        foreach (var message in currentMessageList)
        {
            var date = message.PostDateTime.Date;
            (message.IsChangeDate, previousDate) = (date > previousDate, date);
        }
    }

    void Clear()
    {
        heights.Clear();
        gridScroll.Clear();
        lastRequestStartSerial = Constants.EmptySerialNumber;
    }

    void LayOut(List<ChatMessage> former)
    {
        var sizes = gridScroll.Settings.AsVariableScrollSize()!;
        var (distance, wasAtEnd) = (gridScroll.StartDistance, gridScroll.EndDistance < NearTheEnd);
        var topIndex = Math.Clamp(sizes.GetLineNumber(distance), 0, Math.Max(0, former.Count - 1));
        var formerFoot = FootOf(topIndex);

        sizes.Setup([.. currentMessageList.Select(message => new Vector2(0, HeightOf(message)))]);

        if (former is [])
        {
            gridScroll.ScrollToBottom();
            return;
        }
        var sameIndex = currentMessageList.FindIndex(message => message.SerialNumber >= former[topIndex].SerialNumber);
        if (sameIndex >= 0 && FootOf(sameIndex) != formerFoot)
            gridScroll.ScrollToPosition(distance + FootOf(sameIndex) - formerFoot);
        if (Store!.GetMessages(Channel).IsMoveToBottom || (wasAtEnd && !gridScroll.ScrollArea.IsDragging))
            gridScroll.AnimateScrollToPosition(gridScroll.EndPosition, FollowSeconds);

        // A message is held by its foot, since the day above it may come or go.
        float FootOf(int index) => sizes.GetCellSize(index).Y - sizes.GetCellPosition(index, 0).Y;
    }

    float HeightOf(ChatMessage message)
    {
        var prototype = (ChatMessageCell)gridScroll.Settings.CellPrototype;
        var key = (message.SerialNumber, message.Message);
        if (!heights.TryGetValue(key, out var height))
            heights[key] = height = prototype.ContentFor(message).HeightOf(message);
        return height + (message.IsChangeDate ? prototype.DateHeight : 0);
    }
}
