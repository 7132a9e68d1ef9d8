namespace Korvane.Common;

/// <summary>The left side is the player's, unless it is overridden.</summary>
public sealed class CommonLiveResultDetailProperties : Properties
{
    public IBattleResult? BattleResult { get => Get<IBattleResult>("KeyBattleResult"); set => Set("KeyBattleResult", value); }
    public bool IsDefenseLeft { get => Get<int>("KeyIsDefenseLeft") == 1; set => Set("KeyIsDefenseLeft", value ? 1 : 0); }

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

    /// <summary>Paths of raw pictures, by the battle unit's id.</summary>
    public Dictionary<int, string>? OverrideThumbnailInfo
    {
        get => Get<Dictionary<int, string>>("KeyOverrideThumbnailInfo");
        set => Set("KeyOverrideThumbnailInfo", value);
    }
}
