namespace Korvane.Services;

/// <summary>One poster of the event top, as it stands for the caller: an event in one mode, with its hours, tries and progress.</summary>
sealed class Engagement(Call call, IGameEvent row, RaidMode mode)
{
    /// <summary>The hours of each night in which all doors are shut.</summary>
    public static GameEventProhibitedPeriod Interval => new() { start_hour = 3, end_hour = 5 };

    public Call Call => call;
    public IGameEvent Row => row;
    public int Id => row.Id;
    public RaidType Type => row.RaidType;
    public RaidMode Mode => mode;
    public EventKind Kind { get; } = EventKind.Of(row.RaidType);
    public EventProgress Progress => call.Player.Season.ProgressOf(Type, Id);
    public EventTries Tries => new(this);

    /// <summary>Quests grow with the sign over the player's door.</summary>
    public int Level => LevelOf(call.Player);

    /// <summary>A ranking event's term, while one is running.</summary>
    public RaidRankingEventTermData? Term => row is RaidRankingEventData
        ? Tables.RaidRankingEventTerm.FirstOrDefault(term => term.RankingEventId == Id && call.Now.IsWithin(term.StartAt, term.EndAt))
        : null;

    /// <summary>Its days have come, whatever the hour.</summary>
    public bool IsRunning => row switch
    {
        RaidEventData raid => call.Now.IsWithin(raid.OpenStartAt, raid.OpenEndAt),
        RaidRankingEventData => Term is not null,
        _ => call.Now.IsWithin(row.StartAt ?? default, row.EndAt ?? default),
    };

    public bool IsOpen => IsRunning && (Type.IsLimitedOpenTime(mode) ? IsShowTime : !IsInterval);

    /// <summary>Somebody is waiting in a room.</summary>
    public bool IsRecruiting => IsOpen && mode == RaidMode.multi && RaidQuests.Any(quest => TownRooms.For(this, quest.Id).Any());

    /// <summary>The quests of the kinds that the table RaidQuest serves.</summary>
    public RaidQuestData[] RaidQuests => row switch
    {
        RaidBossData boss => [.. Tables.RaidQuest.Where(quest => quest.Id == boss.QuestId || quest.Id == boss.SingleQuestId)],
        RaidEventData => QuestSet(Tables.RaidEventQuest.First(set => set.EventRaidId == Id && set.RaidMode == mode).QuestGroupSetId),
        RaidRankingEventData => QuestSet(Tables.RaidRankingEventTermQuest
            .FirstOrDefault(set => set.RankingEventTermId == Term?.Id && set.RaidMode == mode)?.QuestGroupSetId ?? Id),
        RaidRegularData or RaidGuildEventData => QuestSet(Id),
        _ => [],
    };

    bool IsListed => call.Now.IsWithin(row.StartAt ?? default, (row as RaidBossData)?.RewardEndAt ?? row.EndAt ?? default);
    DateTimeOffset LocalNow => call.Now.ToOffset(ServerDateTime.ServerTimeZone);

    /// <summary>When the doors close for the night. They open with the day.</summary>
    public DateTimeOffset ShutsAt => call.Now.DayStart.AddDays(1).AddHours(Interval.start_hour - Interval.end_hour);

    public bool IsInterval => Interval.start_hour <= LocalNow.Hour && LocalNow.Hour < Interval.end_hour;

    bool IsShowTime => row switch
    {
        RaidEventData => Tables.RaidEventOpenTime.Any(time => time.EventRaidId == Id && time.IsWithin(call.Now)),
        RaidGuildEventData => Tables.RaidGuildEventOpenTime.Any(time => time.GuildEventId == Id && time.IsWithin(call.Now)),
        RaidRankingEventData => Tables.RaidRankingEventOpenTime.Any(time => time.RankingEventTermId == Term?.Id && time.IsWithin(call.Now)),
        _ => Tables.RaidRegularOpenTime.Any(time =>
            (LocalNow.Hour, LocalNow.Minute).CompareTo((time.StartHour, time.StartMinute)) >= 0
            && (LocalNow.Hour, LocalNow.Minute).CompareTo((time.EndHour, time.EndMinute)) <= 0),
    };

    public static int LevelOf(Player player) => Math.Min(player.Evolutions, Tables.RaidQuestLevelCorrection.Max(step => step.Level));

    public static IEnumerable<Engagement> Listed(Call call) => All(call).Where(engagement => engagement.IsListed);

    /// <summary>The event that a request names, also after its end. Without a mode, the first that it has.</summary>
    public static Engagement Of(Call call, RaidType type, int id, RaidMode? mode = null) =>
        All(call).FirstOrDefault(one => one.Type == type && one.Id == id && one.Mode == (mode ?? one.Mode))
        ?? throw Refusal.Impossible($"There is no {type} {id} in mode {mode}.");

    /// <summary>Refuses the call unless the player may play it now.</summary>
    public Engagement Open()
    {
        if (!call.Player.SeesEvents || !Kind.Admits(call.Player))
            throw Kind.NotAdmitted;
        if (!IsRunning)
            throw new Refusal("Korvane.GameEvent.RaidNotActiveError");
        return IsOpen ? this : throw new Refusal("Korvane.GameEvent.RaidNotOpenError");
    }

    public EventQuest RaidQuest(int id) => EventQuest.Of(RaidQuests.Row(id));

    /// <summary>The Presence that a quest asks for at the player's level, in round hundreds.</summary>
    public int RecommendedFor(RaidQuestData quest)
    {
        var rate = EventQuest.Of(quest).CorrectionAt(Type, Level)?.CorrectRecommendedDeckTotalBattlePointRate ?? 1;
        return (int)Math.Round(quest.QuestSetting!.RecommendedDeckTotalBattlePoint * rate / 100) * 100;
    }

    /// <summary>What a townsperson has scored so far. It stands still at the end.</summary>
    public long ScoreOf(Townsperson person, double aDay, DateTimeOffset? at = null)
    {
        var until = at ?? (row.EndAt < call.Now ? row.EndAt.Value : call.Now);
        return ScoreAfter(until - (row.StartAt ?? Season.CurrentStart), Id, person, aDay);
    }

    /// <summary>A townsperson of rank 30 scores about so much a day.</summary>
    public static long ScoreAfter(TimeSpan played, int eventId, Townsperson person, double aDay)
    {
        var hours = Math.Max(0, Math.Ceiling(played.TotalHours));
        var keenness = 0.4 + (person.Number * 37 + eventId * 11) % 23 / 19.0;
        return (long)(aDay * hours / 24 * keenness * person.Rank / 30);
    }

    public GameEventRaidInfo Describe()
    {
        var info = new GameEventRaidInfo
        {
            raid_id = Id,
            raid_type = (int)Type,
            raid_mode = (int)mode,
            challenge_count = Tries.ToRecord(),
            purchased_challenge_count_by_coin = Tries.BoughtToday,
            reset_hours = Tries.ResetHours,
        };
        Kind.Describe(this, info);
        return info;
    }

    public override string ToString() => $"{Type} {Id} {mode}";

    static RaidQuestData[] QuestSet(int setId) => Tables.RaidQuest.AllWith(quest => quest.Id / 100, setId);

    static IEnumerable<Engagement> All(Call call)
    {
        IGameEvent[] together = [.. Tables.RaidRegular, .. Tables.RaidGuildEvent, .. Tables.RaidBoss];
        IGameEvent[] alone = [.. Tables.Tower, .. Tables.RaidEncoreEvent, .. Tables.AreaEvent, .. Tables.ElementalEvent];
        IEnumerable<(IGameEvent Row, RaidMode Mode)> posters =
        [
            .. together.Select(row => (row, RaidMode.multi)),
            .. alone.Select(row => (row, RaidMode.single)),
            .. Tables.RaidEventQuest.Select(set => (Tables.RaidEvent.Row(set.EventRaidId), set.RaidMode)),
            .. Tables.RaidRankingEventTermQuest.Select(set =>
                (Tables.RaidRankingEvent.Row(Tables.RaidRankingEventTerm.Row(set.RankingEventTermId).RankingEventId), set.RaidMode)),
        ];
        return posters.Distinct().Select(poster => new Engagement(call, poster.Row, poster.Mode));
    }
}
