namespace Korvane.Tests;

/// <summary>What a <see cref="ScriptedPlayer"/> did on one day, and where they stood at its end.</summary>
public sealed record PlayedDay(int Number)
{
    public int Scene { get; set; }
    public int Rank { get; set; }
    public long Presence { get; set; }
    public int Performers { get; set; }
    public long LowestHolding { get; set; }

    /// <summary>Of the show that was left running for the night.</summary>
    public double WinRate { get; set; }

    public bool IsHeldByTheCap { get; set; }
    public List<Feature> Deeds { get; } = [];
    public List<PlayedFight> Fights { get; } = [];
}

public sealed record PlayedFight(GameMode Mode, int Scene, BattleBattleResult Log)
{
    public double Seconds => Log.total_battle_milliseconds / 1000.0;
}

/// <summary>All that a player can get something from without paying money.</summary>
public enum Feature
{
    // What it takes to keep up.
    Shows, Marathon, Finales, Parcels, Errands, Auditions, Invitations, Boxes, Shop, Props, Polish, Drills, Rehearsals, Billing, Costumes,

    // The rest of the town.
    Duets, HomeGift, TourBook, SeasonTickets, SwapShop, Maker, Tombola, Friendship, Tea, Busking,
    Baskets, Galley, BigCatch, SquareFestival, PierDuels, TwilightCup, LampRound,
    HouseShow, SpecialShow, GrandBill, Lighthouse, AllHands, OneLongNight, OnTour, DailyLights, DeepSeaGuest,
}
