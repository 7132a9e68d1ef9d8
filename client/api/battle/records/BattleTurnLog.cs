/*
 * Groups the action logs of one battle turn under its turn number.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleTurnLog
{
    public BattleActionLog[] action_logs = [];
    public int turn_number;
}
