using Korvane.Common;

namespace Korvane.Town.Battle;

/// <summary>What every battle screen is opened with.</summary>
public class BattleProperties : BattleSidesProperties
{
    public ProduceReward? Reward { get => Get<ProduceReward>("KeyReward"); set => Set("KeyReward", value); }

    /// <summary>The movie behind the boards; 0 for the theatre.</summary>
    public int BgResourceId { get => Get<int>("KeyBgResourceId"); set => Set("KeyBgResourceId", value); }

    public string? BgmCue { get => Get<string>("KeyBgmCue"); set => Set("KeyBgmCue", value); }
    public bool IsStoreReview { get => Get<bool>("KeyIsStoreReview"); set => Set("KeyIsStoreReview", value); }
    public RaidType ReplayRaidType { get => Get<RaidType>("KeyReplayRaidType"); set => Set("KeyReplayRaidType", value); }

    /// <summary>The attacking deck stands at the left.</summary>
    public virtual bool IsPlayerAttack => true;

    /// <summary>The defenders are the player's own team, though they stand at the right.</summary>
    public bool IsSelfDefense { get; set; }

    /// <summary>The kind of event that it belongs to, if any.</summary>
    public virtual RaidType RaidType => ReplayRaidType;
}
