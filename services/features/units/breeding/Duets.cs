namespace Korvane.Services;

/// <summary>The Duets that a performer has led, and those in which they were the partner.</summary>
public sealed class Duets
{
    /// <summary>One more than they have led.</summary>
    public int Level { get; set; } = 1;

    /// <summary>Added to the limits of Might, Grace, Wit and Pluck.</summary>
    public int[] LimitGains { get; set; } = new int[4];

    /// <summary>The bundles of stubs that have gone into those gains.</summary>
    public int StubBundles { get; set; }

    public int KnacksTaught { get; set; }
    public int TimesPartnered { get; set; }
    public DateTimeOffset? RestsUntil { get; set; }
}

/// <summary>What a Duet would make of its lead. It is paid for, and waits over restarts until it is taken or left.</summary>
public sealed class OpenDuet
{
    public int PerformerId { get; init; }
    public int[] LimitGains { get; init; } = [];
    public int StubBundles { get; init; }
    public UnitTalentType Talent { get; init; }
    public EquipmentType[] SubSlots { get; init; } = [];
    public int SongLevel { get; init; }

    /// <summary>The learnt Knacks before and after. One that is gained while the Duet waits is in neither, and stays.</summary>
    public int[] FormerKnackIds { get; init; } = [];

    /// <inheritdoc cref="FormerKnackIds"/>
    public List<int> LearntKnackIds { get; init; } = [];

    public int KnacksTaught { get; set; }
}

public sealed partial class Player
{
    /// <summary>It lapses if its lead leaves the troupe.</summary>
    public OpenDuet? OpenDuet { get => Troupe.Exists(performer => performer.Id == field?.PerformerId) ? field : null; set; }
}

public sealed partial class Today
{
    public int FreeDuets { get; set; }
}
