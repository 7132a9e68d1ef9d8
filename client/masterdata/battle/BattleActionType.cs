/*
 * Numbers battle actions in gapped ranges; escape is 99 here but 50 in BattleResultType.
 */
namespace MasterData;

public enum BattleActionType
{
    normal_attack = 1,
    use_skill = 11,
    dead_before_action = 12,
    action_start = 20,
    action_end = 21,
    not_actable = 22,
    action_preparation = 23,
    turn_start = 24,
    escape = 99,
}
