namespace Korvane.Services;

/// <summary>
/// The rooms that townsfolk open: one for each quest every half minute, which stands for three minutes. Every second one of a company
/// hosts, and the others come as guests, so that nobody sits in two rooms of a list.
/// </summary>
static class TownRooms
{
    const int SlotSeconds = 30;
    const int Standing = 6;
    const int GuestsAround = 3;
    const int QuestIds = 10_000;
    const int Slots = 100_000;
    const int CompanyRanks = 12;

    static readonly TimeSpan LastSeatTaken = TimeSpan.FromSeconds(75);
    static readonly TimeSpan InvitationLife = TimeSpan.FromMinutes(15);

    /// <summary>Those with a free seat, newest first.</summary>
    public static IEnumerable<Room> For(Engagement engagement, int questId) => Waiting(engagement, questId).Where(room => !room.IsFull);

    /// <summary>A room's id ends in that of its quest. Null if the room is no more.</summary>
    public static Room? Find(Call call, long id) => (
        from engagement in Engagement.Listed(call)
        let questId = (int)(id % QuestIds)
        where engagement.Mode == RaidMode.multi && engagement.RaidQuests.Any(quest => quest.Id == questId)
        from room in Waiting(engagement, questId)
        where room.Id == id
        select room).FirstOrDefault() ?? Advertised(call, id);

    /// <summary>Who would come: guild mates to the guild's event, and else those whose rank is nearest to the player's.</summary>
    public static List<Townsperson> Company(Engagement engagement)
    {
        var (player, rank) = (engagement.Call.Player, engagement.Call.Player.Rank);
        return [.. Townsfolk.People
            .Where(person => !player.HasBlocked(person.Id) && (engagement.Type != RaidType.guild_event || player.Mates.Contains(person)))
            .OrderBy(person => Math.Abs(person.Rank - rank))
            .Take(CompanyRanks)];
    }

    static IEnumerable<Room> Waiting(Engagement engagement, int questId)
    {
        var newest = engagement.Call.Now.ToUnixTimeSeconds() / SlotSeconds;
        var halves = Company(engagement).Index().ToLookup(one => one.Index % 2 == 0, one => one.Item);
        Townsperson[] hosts = [.. halves[true]], guests = [.. halves[false]];
        return Enumerable.Range(0, Math.Min(Standing, hosts.Length))
            .Select(age => Open(engagement, questId, newest - age, hosts, guests))
            .Where(room => !engagement.Call.Player.Today.RoomsGivenUp.Contains(room.Id));
    }

    static Room Open(Engagement engagement, int questId, long slot, Townsperson[] hosts, Townsperson[] guests)
    {
        var openedAt = DateTimeOffset.FromUnixTimeSeconds(slot * SlotSeconds);
        var (host, habit) = (hosts[(slot + questId) % hosts.Length], slot % Standing);
        var room = Hosted(host, engagement.Row, questId, (slot % Slots + 1) * QuestIds + questId, openedAt, habit switch
        {
            2 => RaidCheckStatus.dissolution,
            5 => RaidCheckStatus.dismissed,
            _ => RaidCheckStatus.started,
        });

        // Townsfolk are forgetful: the password is the number that stands under their own name.
        if (habit == 1)
            room.PasswordHash = room.HashOf($"{host.Rank:0000}");
        if (habit is 0 or 3)
            Bring(turn: habit == 0 ? 0 : 2, openedAt);
        if (habit == 0)
            Bring(turn: 1, openedAt + LastSeatTaken);
        // Whoever sits there has met the condition.
        if (habit == 3)
            room.LeastPresence = room.Seats.Min(seat => PresenceOf(seat.Who)) / 10_000 * 10_000;
        return room;

        int PresenceOf(int number) =>
            Townsfolk.People[number - 1].AsPlayer(engagement.Call.Player, engagement.Call.Now).PresenceIn(GameMode.raid);

        void Bring(int turn, DateTimeOffset at)
        {
            if (at > engagement.Call.Now || guests.Length < GuestsAround)
                return;
            var guest = guests[(slot / Standing * GuestsAround + turn + questId) % guests.Length];
            room.Seats.Add(new(guest.Number, at, at.AddSeconds(SlotSeconds / 2.0)));
        }
    }

    static Room? Advertised(Call call, long id)
    {
        var invitation = ChatHandlers.Heard(ChatType.all, call).FirstOrDefault(message => id > 0 && message.raid_info.raid_room_id == id);
        if (invitation is null || Townsfolk.Find(invitation.sender.sender_id) is not { } host)
            return null;
        var (info, sentAt) = (invitation.raid_info, DateTimeOffset.Parse(invitation.sent_at));
        if (call.Now - sentAt > InvitationLife)
            return null;
        var room = Hosted(host, Tables.RaidBoss.Row(info.raid_id), info.quest_id, id, sentAt, RaidCheckStatus.started);
        room.LeastPresence = info.required_minimum_deck_total_battle_point;
        return room;
    }

    static Room Hosted(Townsperson host, IGameEvent row, int questId, long id, DateTimeOffset at, RaidCheckStatus fate) => new()
    {
        Id = id,
        Key = row.RaidType == RaidType.raid_boss ? 1000 + host.Number : 0,
        Type = row.RaidType,
        RaidId = row.Id,
        QuestId = questId,
        Fate = fate,
        Seats = [new(host.Number, at, at)],
        ChangedAt = at,
    };
}
