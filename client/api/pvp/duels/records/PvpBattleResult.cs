/*
 * Pairs a fight's resources with its result, both starting non-null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpBattleResult
{
    public BattleBattleResource realtime_battle_resource = new();
    public BattleBattleResult realtime_battle_result = new();
}
