namespace Korvane.Town.Battle;

/// <summary>What every battle screen is opened with. The left side is the player's, unless it is overridden.</summary>
public class BattleProperties : Properties
{
    public IBattleResult? BattleResult { get => Get<IBattleResult>("KeyBattleResult"); set => Set("KeyBattleResult", value); }
    public ProduceReward? Reward { get => Get<ProduceReward>("KeyReward"); set => Set("KeyReward", value); }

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

    public IOtherPlayerProfile? RightPlayerProfile
    {
        get => Get<IOtherPlayerProfile>("KeyRightPlayerProfile");
        set => Set("KeyRightPlayerProfile", value);
    }

    /// <summary>Paths of raw pictures that replace opponents, by their sub-unit's id.</summary>
    public Dictionary<int, string>? OverrideThumbnailInfo
    {
        get => Get<Dictionary<int, string>>("KeyOverrideThumbnailInfo");
        set => Set("KeyOverrideThumbnailInfo", value);
    }

    /// <summary>The movie behind the boards; 0 for the theatre.</summary>
    public int BgResourceId { get => Get<int>("KeyBgResourceId"); set => Set("KeyBgResourceId", value); }

    public string? BgmCue { get => Get<string>("KeyBgmCue"); set => Set("KeyBgmCue", value); }
    public bool IsStoreReview { get => Get<bool>("KeyIsStoreReview"); set => Set("KeyIsStoreReview", value); }
    public RaidType ReplayRaidType { get => Get<RaidType>("KeyReplayRaidType"); set => Set("KeyReplayRaidType", value); }

    /// <summary>The attacking deck stands at the left.</summary>
    public virtual bool IsPlayerAttack => true;

    /// <summary>The kind of event that it belongs to, if any.</summary>
    public virtual RaidType RaidType => ReplayRaidType;
}
