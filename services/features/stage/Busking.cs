namespace Korvane.Services;

/// <summary>What a performer has once their lamp is lit: they can go busking.</summary>
public sealed class Busker
{
    /// <summary>0 if only the small lamp was lit.</summary>
    public long TokenId { get; init; }

    public int Level { get; set; } = 1;
    public int Breath { get; set; }
}

/// <summary>The buskers in the street, and how long they have played since the hat was last passed.</summary>
public sealed class Busking
{
    const int PresenceAPull = 50;
    const int ScenesALevel = 6;

    public int[] DeckIds { get; set; } = [];
    public int GatheredSeconds { get; set; }
    public DateTimeOffset GatheredAt { get; set; }

    /// <summary>A performer who cannot go busking has the empty record.</summary>
    public static UnitPlayerEarnProduceSubUnit RecordOf(Performer performer) =>
        performer.Busker is { } busker ? new() { id = performer.Id, earn_level = busker.Level, token_energy = busker.Breath } : new();

    public static UnitPlayerEarnProduceSubUnit[] RecordsOf(IEnumerable<Performer> performers) =>
        [.. performers.Where(performer => performer.Busker is not null).Select(RecordOf)];

    /// <summary>Later scenes draw a more generous street.</summary>
    public static int ExpectationIn(ProduceStageData stage) => (stage.Number + ScenesALevel - 1) / ScenesALevel;

    public static int PullOf(Player player, Performer performer) => performer.Busker is { Breath: > 0 } busker
        ? (int)(player.PresenceOf(performer) / PresenceAPull
            * Tables.EarnLevel.First(row => row.Level == busker.Level).Bonus * performer.Avatar.EarnProduceBonus)
        : 0;

    public int SecondsAt(DateTimeOffset now) => (int)Math.Min(
        GatheredSeconds + (DeckIds is [] ? 0 : Math.Max(0, (now - GatheredAt).TotalSeconds)),
        CommonSettingType.earn_produce_total_seconds_accumulation_limit.ToValue());

    /// <summary>Books the time that has passed, and more for a Marathon.</summary>
    public void Gather(DateTimeOffset now, int extraSeconds = 0) =>
        (GatheredSeconds, GatheredAt) = (SecondsAt(now) + (DeckIds is [] ? 0 : extraSeconds), now);
}

public sealed partial class Performer
{
    /// <summary>None until their lamp is lit.</summary>
    public Busker? Busker { get; set; }
}

public sealed partial class Player
{
    public Busking Busking { get; init; } = new();

    /// <summary>The full lamps ever lit. They make room for more buskers.</summary>
    public int LampsLit { get; set; }

    /// <summary>Lit performers in a costume of the opening night.</summary>
    public int FirstCastCount => Troupe.Count(performer => performer.Busker is not null && performer.Avatar.EarnProduceBonus > 1);

    /// <summary>Lights the performer's lamp, or the small one.</summary>
    public Busker LightLamp(Performer performer, bool isLite)
    {
        LampsLit += isLite ? 0 : 1;
        var breath = isLite ? CommonSettingType.lite_awaken_token_energy_initial_value : CommonSettingType.token_energy_initial_value;
        return performer.Busker = new() { TokenId = isLite ? 0 : ShortId % 100_000 * 1000 + LampsLit, Breath = breath.ToValue() };
    }
}

public sealed partial class Today
{
    public int BuskingSecondsClaimed { get; set; }
}
