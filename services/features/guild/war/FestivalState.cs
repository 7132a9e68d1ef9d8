namespace Korvane.Services;

public sealed partial class Player
{
    public FestivalState Festival { get; init; } = new();
}

/// <summary>The Square Festival as this player's town has lived it.</summary>
public sealed class FestivalState
{
    /// <summary>When the game day that is being played began.</summary>
    public DateTimeOffset Day { get; set; }

    /// <inheritdoc cref="FestivalHours.QuickStart"/>
    public DateTimeOffset? QuickStart { get; set; }

    public DateTimeOffset SeasonStart { get; set; }
    public DateTimeOffset WeekStart { get; set; }
    public List<BattleGroup> Groups { get; set; } = [];

    /// <summary>The season's Festival Points by guild, and the league in which each plays this week.</summary>
    public Dictionary<int, int> Points { get; init; } = [];

    public Dictionary<int, GvgClassType> Leagues { get; init; } = [];
    public GvgRankingInfo LastSeason { get; set; } = new();

    /// <summary>The player's own of the season.</summary>
    public int OwnPoints { get; set; }

    public int OwnPointsLastSeason { get; set; }
    public HashSet<int> PrizeIds { get; init; } = [];

    /// <summary>The guild for which the player plays today. Whoever changes guilds watches until tomorrow.</summary>
    public int GuildId { get; set; }

    /// <summary>The guild for which they last lined up this week, and whose week it is that pays; 0 until they do.</summary>
    public int PlayedFor { get; set; }

    /// <summary>How often each performer has lined up today.</summary>
    public Dictionary<int, int> Entries { get; init; } = [];

    /// <summary>The player's teams of today as they lined up, so that later growth changes no replay.</summary>
    public Dictionary<int, UnitPlayerSubUnit[]> Casts { get; init; } = [];

    public List<FestivalChatLine> Chat { get; init; } = [];
    public ulong LastSerialNumber { get; set; }
    public DateTimeOffset? ReplyAt { get; set; }
}

/// <param name="Sender">Empty for the festival's own announcements.</param>
public sealed record FestivalChatLine(ulong SerialNumber, string Sender, string Text, int StampId);

/// <summary>The guilds that share a map for a week.</summary>
public sealed class BattleGroup
{
    public int Id { get; init; }
    public List<Contender> Guilds { get; init; } = [];
    public List<Contender> LastWeek { get; init; } = [];
    public List<Square> Squares { get; init; } = [];

    /// <summary>How many moments of today's programme have passed. It stays 0 while nobody comes to look.</summary>
    public int Step { get; set; }

    public GvgServerInternalStatus Status { get; set; }
    public int LastId { get; set; }

    public Contender? GuildOf(long guildId) => Guilds.Find(guild => guild.Id == guildId);
}

public sealed class Contender
{
    public int Id { get; init; }
    public GvgClassType League { get; init; }
    public int WeekPoints { get; set; }
    public int SeasonPoints { get; set; }
    public int Dares { get; set; }
    public DateTimeOffset NextDareAt { get; set; }

    /// <summary>The sites that it held at the end of the last evening.</summary>
    public int[] SiteIds { get; set; } = [];
}

/// <summary>An Alley, a Street or a Square. A guild id of 0 is nobody.</summary>
public sealed class Square
{
    public int Id { get; init; }
    public int HostId { get; set; }
    public int VisitorId { get; set; }
    public bool IsFixed { get; set; }

    /// <summary>Set once it has changed hands today: when the former hosts may play back.</summary>
    public DateTimeOffset? CounterAt { get; set; }

    public List<Team> Hosts { get; set; } = [];
    public List<Team> Visitors { get; set; } = [];

    /// <summary>Today's shows, the oldest first.</summary>
    public List<SquareBout> Bouts { get; init; } = [];

    public bool IsContested => VisitorId != 0 && !IsFixed;
    public IEnumerable<Team> Teams => Hosts.Concat(Visitors);
}

/// <param name="Person">The number of a townsperson, or 0 for the player.</param>
public sealed record Team(int Id, int Person, string Name, int Rank, int Wins, TeamUnit[] Units)
{
    public bool IsOwn => Person == 0;
    public long Hp => Units.Sum(unit => unit.Hp);
}

public sealed record TeamUnit(int Uid, int AvatarId, int Presence, long MaxHp, int MaxSp, long Hp, int Sp);

/// <summary>A show with its teams as they entered it, from which the seed plays it again.</summary>
public sealed record SquareBout(int Id, int Seed, GvgBattleResultType Result, Team Visitors, Team Hosts);
