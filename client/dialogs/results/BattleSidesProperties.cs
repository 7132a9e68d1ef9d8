namespace Korvane.Common;

/// <summary>A fight, and what its two sides are called. The left one is the player's, unless it is overridden.</summary>
public abstract class BattleSidesProperties : Properties
{
    public IBattleResult? BattleResult { get => Get<IBattleResult>("KeyBattleResult"); set => Set("KeyBattleResult", value); }

    public string? OverrideLeftPlayerName
    {
        get => Get<string>("KeyOverrideLeftPlayerName");
        set => Set("KeyOverrideLeftPlayerName", value);
    }

    public IOtherPlayerProfile? OverrideLeftPlayerProfile
    {
        get => Get<IOtherPlayerProfile>("KeyOverrideLeftPlayerProfile");
        set => Set("KeyOverrideLeftPlayerProfile", value);
    }

    public string? RightPlayerName { get => Get<string>("KeyRightPlayerName"); set => Set("KeyRightPlayerName", value); }

    /// <summary>None for opponents that no player owns.</summary>
    public IOtherPlayerProfile? RightPlayerProfile
    {
        get => Get<IOtherPlayerProfile>("KeyRightPlayerProfile");
        set => Set("KeyRightPlayerProfile", value);
    }

    /// <summary>Paths of raw pictures that replace opponents, by their id.</summary>
    public Dictionary<int, string>? OverrideThumbnailInfo
    {
        get => Get<Dictionary<int, string>>("KeyOverrideThumbnailInfo");
        set => Set("KeyOverrideThumbnailInfo", value);
    }
}
