namespace Korvane.Services;

/// <summary>
/// What the townsfolk have done in the player's room since the last call: come, had tea, got ready, left, or made up their minds.
/// </summary>
sealed class RoomLife(Room room, Engagement engagement)
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(25);
    static readonly TimeSpan LastLook = TimeSpan.FromSeconds(4);

    readonly Call call = engagement.Call;

    /// <summary>When a townsperson who hosts acts: soon after all are ready in a full room, or when patience runs out.</summary>
    DateTimeOffset? DecidesAt => room.IsPlayers ? null
        : room.IsFull ? room.Seats.Max(seat => seat.ReadyAt) + LastLook
        : room.Seats.First(seat => seat.IsPlayer).JoinedAt + Patience;

    /// <summary>A room with a password is found by guild mates only, and later.</summary>
    public void ExpectKnock(DateTimeOffset from) => room.NextKnockAt = from.AddSeconds((room.HasPassword ? 2 : 1) * Between(3, 7));

    public void CatchUp()
    {
        while (!room.IsOver)
        {
            var leaver = room.Seats.Where(seat => seat.LeavesAt is not null).MinBy(seat => seat.LeavesAt);
            var comer = room.IsFull ? null : NextComer();
            DateTimeOffset?[] moments = [DecidesAt, leaver?.LeavesAt, comer is null ? null : room.NextKnockAt];
            if (moments.Min() is not { } at || at > call.Now)
                break;
            if (at == DecidesAt)
                End(at);
            else if (at == leaver?.LeavesAt)
                Unseat(leaver, at);
            else
                Seat(comer!, at);
        }
        if (room.Seats.Any(seat => room.ChangedAt < seat.ReadyAt && seat.ReadyAt <= call.Now))
            room.Change(call.Now);
    }

    public void Unseat(Seat seat, DateTimeOffset at)
    {
        room.Seats.Remove(seat);
        room.Gone.Add(seat.Who);
        room.Change(at);
        ExpectKnock(at);
    }

    void End(DateTimeOffset at)
    {
        room.OverAt = at;
        if (room.Fate != RaidCheckStatus.started)
            call.Player.Today.RoomsGivenUp.Add(room.Id);
    }

    void Seat(Townsperson person, DateTimeOffset at)
    {
        // Every third one has somewhere else to be, if the player keeps them waiting.
        var leavesAt = room.IsPlayers && person.Number % 3 == 0 ? at.AddSeconds(Between(40, 70)) : (DateTimeOffset?)null;
        room.Seats.Add(new(person.Number, at, at.AddSeconds(Between(2, 8)), leavesAt));
        room.Change(at);
        ExpectKnock(at);
    }

    Townsperson? NextComer()
    {
        var player = call.Player;
        var acquainted = room is { HasPassword: true, IsPlayers: true }
            ? player.Mates.Where(person => !player.HasBlocked(person.Id))
            : TownRooms.Company(engagement);
        return acquainted
            .Where(person => !room.Gone.Contains(person.Number) && room.Seats.All(seat => seat.Who != person.Number))
            .OrderBy(person => person.Number * (room.Id % 97 + 1) % 101)
            .FirstOrDefault(person => person.AsPlayer(player, call.Now).PresenceIn(GameMode.raid) >= room.LeastPresence);
    }

    double Between(double least, double most) => least + (most - least) * call.Dice.NextDouble();
}
