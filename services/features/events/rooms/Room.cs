using System.Security.Cryptography;
using System.Text;

namespace Korvane.Services;

/// <summary>A Meet-Up of any kind of event. Only the one that the player sits in is saved; the others follow from the clock.</summary>
public sealed class Room
{
    public const int Size = 3;

    public long Id { get; init; }
    public int Key { get; init; }
    public RaidType Type { get; init; }
    public int RaidId { get; init; }
    public int QuestId { get; init; }
    public int LeastPresence { get; set; }

    /// <summary>Empty without a password.</summary>
    public string PasswordHash { get; set; } = "";

    /// <summary>The host first.</summary>
    public List<Seat> Seats { get; init; } = [];

    /// <summary>Townsfolk who have left or were asked to. They don't come back.</summary>
    public List<int> Gone { get; init; } = [];

    /// <summary>What a townsperson who hosts will do in the end: start, give up, or ask the player to leave.</summary>
    public RaidCheckStatus Fate { get; init; } = RaidCheckStatus.started;

    /// <summary>When the host did it.</summary>
    public DateTimeOffset? OverAt { get; set; }

    public DateTimeOffset NextKnockAt { get; set; }
    public DateTimeOffset ChangedAt { get; set; }
    public int Version { get; set; }

    public bool IsOver => OverAt is not null;
    public bool IsPlayers => Seats[0].IsPlayer;
    public bool IsFull => Seats.Count >= Size;
    public bool HasPassword => PasswordHash != "";
    public string Stamp => ChangedAt.ToString("O");

    public string HashOf(string password) =>
        password is "" ? "" : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Id} {Key} {password}")));

    /// <summary>No two changes share a stamp.</summary>
    public void Change(DateTimeOffset at) => (ChangedAt, Version) = (at > ChangedAt ? at : ChangedAt.AddTicks(1), Version + 1);
}

/// <param name="Who">A townsperson's number, or 0 for the player.</param>
public sealed record Seat(int Who, DateTimeOffset JoinedAt, DateTimeOffset ReadyAt, DateTimeOffset? LeavesAt = null)
{
    public bool IsPlayer => Who == 0;
}

public sealed partial class Player
{
    public Room? Room { get; set; }
}

public sealed partial class Today
{
    /// <summary>Rooms whose host went home or sent the player away, and would only do so again.</summary>
    public HashSet<long> RoomsGivenUp { get; init; } = [];
}
