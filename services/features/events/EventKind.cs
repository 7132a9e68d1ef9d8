namespace Korvane.Services;

/// <summary>What sets one kind of event apart. As it stands it is the plain kind, which has drops and nothing else.</summary>
class EventKind
{
    public static EventKind Of(RaidType type) => type switch
    {
        RaidType.guild_event => new AllHands(),
        RaidType.raid_boss => new DeepSeaGuest(),
        RaidType.ranking_event => new GrandBill(),
        RaidType.encore_event => new OneLongNight(),
        RaidType.area_event => new OnTour(),
        RaidType.elemental_event => new DailyLights(),
        _ => new EventKind(),
    };

    public virtual bool Admits(Player player) => true;

    /// <summary>What a player whom it doesn't admit is told.</summary>
    public virtual Refusal NotAdmitted => Refusal.Impossible("This kind of event has not opened to the player.");

    /// <summary>Adds the kind's own members to its entry in the index.</summary>
    public virtual void Describe(Engagement engagement, GameEventRaidInfo info) { }

    /// <summary>Before the curtain: may refuse, and may set the fight's laps and bonus.</summary>
    public virtual void Prepare(EventFight fight) { }

    /// <summary>After the drops, won or lost: points and their prizes.</summary>
    public virtual void Settle(EventFight fight) { }
}
