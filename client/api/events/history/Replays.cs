/*
 * Lets the replay answers of six kinds of event be played through the one IBattleResult interface.
 * Each answer hands on its own battle_log and battle_resource, so a player of replays needs to
 * know nothing of the request that fetched them. A new kind of event needs the same three members
 * to be playable this way.
 */
namespace Korvane.Network.Apis;

public partial class GameEventHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    /// <summary>
    /// The same mode for all six answers, so a reader of IBattleResult cannot tell the kinds of
    /// event apart by it.
    /// </summary>
    public GameMode GameMode => GameMode.raid;
}

public partial class GameEventTowerHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}

public partial class GameEventAreaEventHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}

public partial class GameEventRaidBossHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}

public partial class GameEventEncoreEventHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}

public partial class GameEventElementalEventHistoryReplayResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}
