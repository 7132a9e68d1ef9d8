/*
 * Gives each battle mode its own opening properties, which BattleLayer reads through the overrides
 * of IsPlayerAttack and RaidType, and defines what the view hands back on closing. The raid's
 * properties also decide, through the challenge count, where closing leads.
 */
namespace Korvane.Town.Battle;

public sealed class PvpBattleProperties : BattleProperties
{
    public PvpBattleType BattleType { get => Get<PvpBattleType>("KeyPvpBattleType"); set => Set("KeyPvpBattleType", value); }

    /// <summary>
    /// Any type other than attack puts the defending deck at the left.
    /// </summary>
    public override bool IsPlayerAttack => BattleType == PvpBattleType.attack;
}

public sealed class PvpExBattleProperties : BattleProperties
{
    public bool IsAttack { get => Get<bool>("KeyIsAttack"); set => Set("KeyIsAttack", value); }

    public override bool IsPlayerAttack => IsAttack;
}

public sealed class MultiPvpBattleProperties : BattleProperties
{
    /// <summary>The defending deck stands at the left.</summary>
    public bool IsDefenseByElementBonus { get; set; }

    public override bool IsPlayerAttack => !IsDefenseByElementBonus;
}

public sealed class RaidBattleProperties : BattleProperties
{
    /// <summary>
    /// Must be set before RaidType or ChallengeCount is read, since both go through it.
    /// </summary>
    public IGameEventBattleResponse BattleResponse { get; set; } = null!;
    public bool IsStayPreparationRoom { get; set; }

    public GameEventChallengeCount ChallengeCount => BattleResponse.ChallengeCount;
    /// <summary>
    /// A remaining count of 0 still gives true when challenges are unlimited.
    /// </summary>
    public bool HasRemainingChallengeCount => ChallengeCount.remaining_count > 0 || ChallengeCount.is_unlimited;
    public override RaidType RaidType => BattleResponse.RaidType;
}

/// <summary>What the view "Battle" answers.</summary>
public class PopBattleProperties : Properties;

/// <summary>
/// Filled by CloseRaid from the raid's opening properties, so that the view returned to gets them
/// back.
/// </summary>
public sealed class PopRaidBattleProperties : PopBattleProperties
{
    public IGameEventBattleResponse BattleResponse { get; set; } = null!;
    public string? OverrideLeftPlayerName { get; set; }
    public IOtherPlayerProfile? OverrideLeftPlayerProfile { get; set; }
    public string? RightPlayerName { get; set; }
    public Dictionary<int, string>? OverrideThumbnailInfo { get; set; }
}
