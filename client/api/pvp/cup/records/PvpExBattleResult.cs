/*
 * Carries a fight's outcome: rank before and after, points and combo, beside the two battle
 * records.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExBattleResult
{
    public int after_rank;
    public int before_rank;
    public int change_point;
    public int combo_count;
    public int point;
    public BattleBattleResource realtime_battle_resource = new();
    public BattleBattleResult realtime_battle_result = new();
}
