/*
 * Carries out what a player may do with a multiplayer room: open, enter, change, leave it and
 * begin its fight. The player's one room is held in Player.Room, and TownRooms supplies those of
 * the townsfolk. Calls about the player's own room go through Current, which matches id and key
 * and lets RoomLife catch up to the present, so seats and outcome are up to date before they are
 * judged. Hosted adds that the player must be the host. Start and FollowHost meet in Perform,
 * which gives up the room and plays the fight.
 */
namespace Korvane.Services;

/// <summary>What the player does with rooms, whichever kind's route asks for it.</summary>
sealed class Lobby(Call call)
{
    const int PasswordLength = GameEventConstants.RequiredPasswordLength;
    const int MostPresence = 99_999_999;

    /// <summary>While it rises, nobody gets out.</summary>
    static readonly TimeSpan Curtain = TimeSpan.FromSeconds(2);

    Player Player => call.Player;

    public Room[] List(Engagement engagement, int questId) => [.. TownRooms.For(engagement.Open(), engagement.RaidQuest(questId).Id)];

    /// <summary>A room that the player never left, as after a crash, is given up.</summary>
    public Room Create(Engagement engagement, int questId, GameEventRoomEditCondition condition)
    {
        engagement.Open().Tries.Require();
        // Ids run from 1000 to 9999. Kinds other than the raid boss get the key 0, so their later
        // calls must pass 0 to match. The player is Who 0 and takes the first seat, which makes
        // them the host.
        var room = Player.Room = new()
        {
            Id = call.Dice.Next(1000, 10_000),
            Key = engagement.Type == RaidType.raid_boss ? call.Dice.Next(1, int.MaxValue) : 0,
            Type = engagement.Type,
            RaidId = engagement.Id,
            QuestId = engagement.RaidQuest(questId).Id,
            Seats = [new(0, call.Now, call.Now)],
        };
        Admit(room, condition);
        return room;
    }

    /// <summary>
    /// An unknown id and a wrong key get the same answer. The password is compared by hash, and
    /// only after the tries, the free seat and the presence have been checked.
    /// </summary>
    public Room Join(long id, int key, string password)
    {
        if (TownRooms.Find(call, id) is not { } room || room.Key != key)
            throw Refuse("RoomBattleExecuted");
        RequireTry(EngagementOf(room));
        if (room.IsFull)
            throw Refuse("EntryCountReachedRoomCapacity");
        // A presence equal to the least one is enough.
        if (Player.PresenceIn(GameMode.raid) < room.LeastPresence)
            throw Refuse("DeckTotalBattlePointNotEnough");
        return room.HasPassword && room.HashOf(password) != room.PasswordHash ? throw Refuse("PasswordNotMatch") : SitDown(room);
    }

    public Room QuickJoin(Engagement engagement, int questId)
    {
        RequireTry(engagement);
        var presence = Player.PresenceIn(GameMode.raid);
        // Takes the first room in the list without a password whose Fate is started and whose
        // demand the player meets.
        return SitDown(List(engagement, questId)
            .FirstOrDefault(room => room is { HasPassword: false, Fate: RaidCheckStatus.started } && room.LeastPresence <= presence)
            ?? throw Refuse("TheRoomCanQuickJoinNotExists"));
    }

    /// <param name="isKnown">Whether the client has the room as it is now.</param>
    public (RaidCheckStatus Status, Room? Room) Check(long id, int key, Func<Room, bool> isKnown) => Current(id, key) switch
    {
        null => (RaidCheckStatus.dissolution, null),
        { IsOver: true } room => (room.Fate, room),
        var room => (isKnown(room) ? RaidCheckStatus.no_change : RaidCheckStatus.changed, room),
    };

    public GameEventRoomViewCondition ChangeCondition(long id, int key, GameEventRoomEditCondition condition)
    {
        var room = Hosted(id, key);
        Admit(room, condition);
        return ConditionOf(room);
    }

    /// <summary>Somebody who has left by themselves meanwhile needs no asking.</summary>
    public void Dismiss(long id, int key, string playerId)
    {
        // An id that belongs to no townsperson gives null, which equals no seat's Who, so nothing
        // happens.
        var room = Hosted(id, key);
        if (room.Seats.Find(seat => seat.Who == Townsfolk.Find(playerId)?.Number) is { } seat)
            new RoomLife(room, EngagementOf(room)).Unseat(seat, call.Now);
    }

    /// <summary>
    /// Leaving succeeds quietly if the player has no room at all, but is refused if they sit in a
    /// different one.
    /// </summary>
    public void Leave(long id, int key)
    {
        var room = Current(id, key);
        if (room is null && Player.Room is not null)
            throw Refuse("RoomNotExited");
        // A room that is over cannot be left, and the refusal tells why. For a started one, 1.5
        // seconds after the end gives RoomInBattle, and from 2 seconds on RoomBattleExecuted.
        if (room is { IsOver: true })
            throw Refuse(room.Fate switch
            {
                RaidCheckStatus.started when call.Now - room.OverAt < Curtain => "RoomInBattle",
                RaidCheckStatus.started => "RoomBattleExecuted",
                RaidCheckStatus.dismissed => "Dismissed",
                _ => "RoomDissolution",
            });
        Player.Room = null;
    }

    /// <summary>
    /// A seat whose ReadyAt is exactly now counts as ready.
    /// </summary>
    public EventFight Start(long id, int key)
    {
        var room = Hosted(id, key);
        return room.Seats.Any(seat => seat.ReadyAt > call.Now) ? throw Refuse("ThereIsMemberNotReady") : Perform(room);
    }

    /// <summary>
    /// A guest may perform only in a room that is over because it started; an open, dissolved or
    /// dismissed one is refused.
    /// </summary>
    public EventFight FollowHost(long id, int key) => Current(id, key) switch
    {
        null => throw Refuse("RoomDissolution"),
        { IsOver: true, Fate: RaidCheckStatus.started } room => Perform(room),
        _ => throw Refusal.Impossible("The host has not started."),
    };

    /// <summary>Those who read the invitation come at once.</summary>
    public ChatRaidInfo Advertise(long id, int key)
    {
        // Only the host of a raid boss's room can advertise, and the room must have no password
        // and a least presence above 0.
        var room = Hosted(id, key);
        if (room.Type != RaidType.raid_boss || room.HasPassword || room.LeastPresence == 0)
            throw new Refusal("Korvane.Chat.InvalidInviteGameEventRoomError");
        room.NextKnockAt = call.Now.AddSeconds(1);
        return new()
        {
            raid_type = (int)room.Type,
            raid_id = room.RaidId,
            quest_id = room.QuestId,
            raid_room_id = room.Id,
            raid_room_key = room.Key,
            required_minimum_deck_total_battle_point = room.LeastPresence,
        };
    }

    /// <summary>
    /// The host is whoever has the first seat, so the order of Seats carries meaning.
    /// </summary>
    public GameEventRoomRoomMember[] MembersOf(Room room) =>
        [.. room.Seats.Select((seat, place) => Seats.Describe(TroupeOn(seat), seat, isHost: place == 0, call.Now))];

    /// <summary>
    /// The guild restriction follows from the kind of event and is no setting of the host's.
    /// </summary>
    public static GameEventRoomViewCondition ConditionOf(Room room) => new()
    {
        is_password_required = room.HasPassword,
        is_same_guild_members_only = room.Type == RaidType.guild_event,
        required_minimum_deck_total_battle_point = room.LeastPresence,
    };

    static Refusal Refuse(string what) => new($"Korvane.GameEvent.{what}Error");

    Engagement EngagementOf(Room room) => Engagement.Of(call, room.Type, room.RaidId, RaidMode.multi).Open();

    /// <summary>
    /// Townsfolk are numbered from 1, so Who 1 is People[0], while 0 stands for the player.
    /// </summary>
    Player TroupeOn(Seat seat) => seat.IsPlayer ? Player : Townsfolk.People[seat.Who - 1].AsPlayer(Player, call.Now);

    /// <summary>
    /// For a raid boss, a player who can relieve gets by without a try left; everybody else must
    /// have one.
    /// </summary>
    void RequireTry(Engagement engagement)
    {
        if (engagement.Type != RaidType.raid_boss || !DeepSeaGuest.CanRelieve(Player))
            engagement.Tries.Require();
    }

    /// <summary>
    /// Both checks come before the assignment, so a refused condition leaves the room's old one in
    /// force. A demand of 99,999,999 still passes, 100,000,000 does not.
    /// </summary>
    void Admit(Room room, GameEventRoomEditCondition condition)
    {
        if (condition.required_password is not "" and var password && (password.Length != PasswordLength || !int.TryParse(password, out _)))
            throw Refuse("InvalidPasswordFormat");
        if (condition.required_minimum_deck_total_battle_point is < 0 or > MostPresence)
            throw Refuse("InvalidRangeOfMinDeckTotalBattlePoint");
        (room.LeastPresence, room.PasswordHash) =
            (condition.required_minimum_deck_total_battle_point, room.HashOf(condition.required_password));
        room.Change(call.Now);
        new RoomLife(room, EngagementOf(room)).ExpectKnock(call.Now);
    }

    /// <summary>
    /// The seat is added at the end, so a guest never takes the host's place at index 0.
    /// </summary>
    Room SitDown(Room room)
    {
        room.Seats.Add(new(0, call.Now, call.Now));
        room.Change(call.Now);
        new RoomLife(room, EngagementOf(room)).ExpectKnock(call.Now);
        return Player.Room = room;
    }

    /// <summary>
    /// Null means that the player has no room, or has one with another id or key. CatchUp must run
    /// before the room is returned, since callers read IsOver, Fate and Seats right away.
    /// </summary>
    Room? Current(long id, int key)
    {
        if (Player.Room is not { } room || room.Id != id || room.Key != key)
            return null;
        new RoomLife(room, EngagementOf(room)).CatchUp();
        return room;
    }

    Room Hosted(long id, int key) => Current(id, key) switch
    {
        null => throw Refuse("RoomDissolution"),
        { IsPlayers: false } => throw Refusal.Impossible("Only the host may do that."),
        var room => room,
    };

    EventFight Perform(Room room)
    {
        var engagement = EngagementOf(room);
        // Tested before the room is given up, so a refusal here leaves the player in it. Tries may
        // have changed since they sat down.
        RequireTry(engagement);
        Player.Room = null;
        // Relief means fighting in somebody else's room without a try left. It is settled in the
        // initializer, before Play runs.
        return new EventFight(engagement, engagement.RaidQuest(room.QuestId))
        {
            Troupes = [.. room.Seats.Select(TroupeOn)],
            IsRelief = !room.IsPlayers && !engagement.Tries.Any,
        }.Play();
    }
}
