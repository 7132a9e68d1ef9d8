namespace Korvane.Services;

/// <summary>What is saved of one group's half week. The player has seat 0; the Strays have none.</summary>
public sealed class LampMap
{
    public const int OwnSeat = 0, Strays = -1;

    public long GroupId { get; init; }
    public MultiPvpLeagueType League { get; init; }

    /// <summary>The player's rank at the draw, which the Strays match.</summary>
    public int Rank { get; init; }

    public DateTimeOffset[] Days { get; init; } = [];
    public List<LampTroupe> Troupes { get; init; } = [];
    public List<Lamp> Lamps { get; init; } = [];
    public List<LampNews> News { get; init; } = [];

    /// <summary>How many of the moments of the timetable have been dealt with.</summary>
    public int BellsRung { get; set; }

    public int LastId { get; set; }

    /// <summary>The id of the latest team of which a push message has told.</summary>
    public int LastWarnedId { get; set; }

    public LampTroupe Own => Troupes[OwnSeat];

    public Lamp Lamp(int siteId) => Lamps.Find(lamp => lamp.SiteId == siteId) ?? throw Refusal.Impossible($"There is no lamp {siteId}.");

    public IEnumerable<Lamp> Beside(Lamp lamp) =>
        lamp.Site.SiteLinks.Select(link => Lamp(link.Site1Id == lamp.SiteId ? link.Site2Id : link.Site1Id));

    public int PlaceOf(int seat) => 1 + Troupes.Count(troupe => troupe.Points > Troupes[seat].Points);

    /// <summary>The lamp that a performer guards or walks to; 0 for one who is free.</summary>
    public int WhereIs(int seat, int performerId) => Lamps.Find(lamp =>
        lamp.Guards.Concat(lamp.Visitors).Any(team => team.Seat == seat && team.MemberIds.Contains(performerId)))?.SiteId ?? 0;
}

public sealed class LampTroupe
{
    /// <summary>That of a townsperson, or <see cref="Contest.Own"/>.</summary>
    public int Number { get; init; }

    public Dictionary<int, LampMember> Members { get; init; } = [];
    public int Points { get; set; }

    /// <summary>Unset for whoever does not play by themselves.</summary>
    public DateTimeOffset? NextMoveAt { get; set; }
}

/// <summary>A performer as they were at the draw.</summary>
public sealed record LampMember(int AvatarId, int Talent, int Presence, bool IsLit, bool IsHalfLit)
{
    public int Oil { get; set; }

    /// <summary>Their whole record, packed. What they gain or lose later must not change a show that is made up for.</summary>
    public byte[] Strength { get; init; } = [];
}

public sealed class Lamp
{
    public int SiteId { get; init; }

    /// <summary>0 for a troupe's house.</summary>
    public int Level { get; init; }

    public int Seat { get; set; }
    public List<LampTeam> Guards { get; init; } = [];

    /// <summary>In the order of their arrival.</summary>
    public List<LampTeam> Visitors { get; init; } = [];

    /// <summary>The next show cannot begin before.</summary>
    public DateTimeOffset BusyUntil { get; set; }

    public bool IsSeen { get; set; }
    public bool WasLitByPlayer { get; set; }

    public MultiPvpSiteData Site => Tables.MultiPvpSite.Row(SiteId);
    public MultiPvpSiteLevelData Rules => Tables.MultiPvpSiteLevel.First(row => row.Level == Level);

    /// <summary>When the first visitors' show is over.</summary>
    public DateTimeOffset? DecidedAt => Visitors is [var first, ..]
        ? (first.ArrivesAt > BusyUntil ? first.ArrivesAt : BusyUntil).AddSeconds(MultiPvpSettingType.arrival_to_battle_seconds.ToValue())
        : null;
}

public sealed record LampTeam
{
    const int StaminaAWin = 20;

    public int Id { get; init; }
    public int Seat { get; init; }
    public int[] MemberIds { get; init; } = [];
    public int StrayDeckId { get; init; }
    public int FromSiteId { get; init; }
    public DateTimeOffset LeftAt { get; init; }
    public DateTimeOffset ArrivesAt { get; init; }
    public int Wins { get; set; }

    public int Stamina => Math.Max(StaminaAWin, MultiPvpSettingType.max_stamina.ToValue() - Wins * StaminaAWin);
}

/// <summary>A line of the log.</summary>
public sealed record LampNews(int Id, DateTimeOffset At, MultiPvpProgressStatus Status)
{
    public int SiteId { get; init; }
    public int VisitorSeat { get; init; }
    public int HostSeat { get; init; }
    public int Phase { get; init; }
    public int Points { get; init; }
    public LampShow? Show { get; init; }
}

/// <param name="Standing">Who was left at the end, one letter each: first the visitors, then the hosts.</param>
public sealed record LampShow(int[] VisitorIds, int[] HostIds, int StrayDeckId, string Standing, int Run, bool HostsBegan)
{
    public const char Stands = '+', Gone = '-';

    /// <summary>Only the latest shows keep theirs.</summary>
    public byte[]? Recording { get; set; }
}
