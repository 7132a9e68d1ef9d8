/*
 * Lists the open rooms of a quest in a scrolling grid and handles a room that the player was
 * invited to. Show stores the screen's properties and calls Refresh, which requests the list; the
 * answer fills models, and the cells read from it by index. Each cell hands its seats a member or
 * null. Pressing an empty seat and receiving a valid invitation publish the same message, so both
 * lead into a room by one path.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The open rooms of one quest. It only lists them: joining and opening are the screen's.</summary>
public sealed class RaidCorpsChoice : Component
{
    public Text selfPartyTotalBattlePoint = null!;
    public InfiniteGridScroll scroll = null!;
    public Node nothingRoom = null!;
    public GameEventQuestChallengeCount questChallengeCount = null!;
    public Node goCoopMark = null!;
    public AvatarLargeMask opponent = null!;
    public CommonPushButton refreshButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton createButton = null!;
    public CommonPushButton quickJoinButton = null!;

    GameEventCorpsChoiceProperties properties = null!;
    /// <summary>
    /// Backs the grid: a cell looks up its room here each time it is filled, so the array and the
    /// count given to the scroll must change together.
    /// </summary>
    IGameEventRoom[] models = [];
    RepeatClickLocker.LockerHandle? clickLocker;

    /// <summary>
    /// Has to run before Refresh is called from elsewhere, since Refresh reads the properties
    /// stored here.
    /// </summary>
    public void Show(GameEventCorpsChoiceProperties screen, int opponentId)
    {
        properties = screen;
        Node.SetActive(true);
        opponent.Setup(opponentId);
        createButton.Node.SetActive(screen.RaidType != RaidType.raid_boss);
        goCoopMark.SetActive(screen.IsRelieveRaidBoss);
        // The challenge count needs an event and is left out for a relieved raid boss; in either
        // case the panel is hidden, so that nothing stays from an earlier Show.
        if (!screen.IsRelieveRaidBoss && screen.GameEvent is { } gameEvent)
            questChallengeCount.Setup(gameEvent, addCountButtonVisible: false);
        else
            questChallengeCount.Hide();
        Refresh();
    }

    public void Refresh()
    {
        selfPartyTotalBattlePoint.Set(GameEventUtility.EventDeck?.TotalBattlePoint ?? 0);
        var events = EntityRepository.Get<GameEventEntity>();
        // Read before the clearing below, and used once. With a shortcut to room 120 of boss 7,
        // the first Refresh asks for that room, and later presses of the refresh button only
        // reload the list. Other raid types drop the shortcut without using it.
        var (raidBossId, roomId, roomKey) = events.ShortcutInRoom;
        events.ClearShortcutRoom();
        new GameEventRoomProxy(this, properties, properties.RaidQuestId).RoomList(OnResponseRoomList);
        if (roomId > 0 && properties.RaidType == RaidType.raid_boss)
            this.Send(
                new GameEventRaidBossRoomGetRequest { raid_boss_id = raidBossId, room_id = roomId, room_key = roomKey },
                OnResponseInvitation, new GameEventErrorHandler().Handle);
    }

    protected override void OnCreated()
    {
        scroll.Fill<RaidCorpsChoiceCell>(cell => cell.Setup(models[cell.Index]));
        refreshButton.OnClickUp.AddListener(() =>
        {
            // On the first press the handle is still null, which doesn't match the pattern, so the
            // press goes through.
            if (clickLocker is { IsLockClick: true })
                return;
            clickLocker = ComponentLocator.Get<RepeatClickLocker>().Lock(refreshButton);
            Refresh();
        });
    }

    void OnResponseRoomList(IGameEventRoomListResponse response)
    {
        // Replaced before scroll.Setup, because filling the cells reads the new array.
        models = response.Rooms;
        nothingRoom.SetActive(models.Length == 0);
        scroll.Setup(models.Length);
    }

    void OnResponseInvitation(GameEventRaidBossRoomGetResponse response)
    {
        // An answer without a positive room id means there is no room to enter, although the
        // request itself succeeded; the player gets a toast instead.
        if (response.room.room_id > 0)
            TownBroker.Current.Publish(new GameEventCorpsChoiceEmptyMemberMessage(response.room));
        else
            this.ShowToast(ErrorNameType.KorvaneGameEventQuickJoinFailedError.ToErrorData()?.Message ?? "");
    }
}

public sealed class RaidCorpsChoiceCell : InfiniteGridCell
{
    public Text corpsNameText = null!;
    public Text totalBattlePoint = null!;
    public Text joinConditionText = null!;
    public Node passwordLockObject = null!;
    [Below] public List<RaidCorpsChoiceMember> choiceMembers = [];

    /// <summary>
    /// Seats are matched to the sorted members by position. With five seats and two members, seats
    /// 0 and 1 show players, and 2 to 4 get null and become entry buttons. Members beyond the last
    /// seat aren't shown.
    /// </summary>
    public void Setup(IGameEventRoom room)
    {
        corpsNameText.Set(room.GetRoomName());
        totalBattlePoint.Set(room.TotalBattlePoint());
        joinConditionText.Value = RaidCorpsPreparationCondition.MinimumText(room.Condition);
        passwordLockObject.SetActive(room.RequiredPassword());
        foreach (var (index, seat) in choiceMembers.Index())
            seat.Setup(room, room.SortedMembers.ElementAtOrDefault(index));
    }
}

/// <summary>A seat of a listed room. An empty one is the way in.</summary>
public sealed class RaidCorpsChoiceMember : Component
{
    public Node memberRoot = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public Text playerName = null!;
    public Text rankText = null!;
    public CommonPushButton emptyButton = null!;

    public IGameEventRoom Room { get; private set; } = null!;

    public void Setup(IGameEventRoom room, IGameEventRoomMember? member)
    {
        // Set before the early return, since it is the empty seat whose button needs the room.
        Room = room;
        memberRoot.SetActive(member is not null);
        emptyButton.Node.SetActive(member is null);
        if (member is null)
            return;
        profileThumbnail.SetupProfile(member, GameMode.raid);
        playerName.Set(member.PlayerName);
        rankText.Set(member.Rank);
    }

    /// <summary>
    /// Added once, while Setup runs again whenever the cell is refilled. The lambda reads Room at
    /// the press, so it publishes the room now shown.
    /// </summary>
    protected override void OnCreated() =>
        emptyButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventCorpsChoiceEmptyMemberMessage(Room)));
}
