/*
 * Pairs a battle's resource with its result and tells whether the defense attacked first.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteHistoryDetail
{
    public BattleBattleResource battle_resource = new();
    public BattleBattleResult battle_result = new();
    public bool is_first_attack_by_defense;
}
