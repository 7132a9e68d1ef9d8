namespace Korvane.Network.Apis;

public partial class GameEventBattleResult
{
    public bool IsWin => battle_log.battle_result_type == (int)BattleResultType.win;

    internal void ApplyExp() => EntityRepository.Get<PlayerEntity>()?.UpdateRankExp(before_exp, after_exp);

    /// <summary>Items arrive as totals, so they are taken in the order in which the server gave them.</summary>
    internal void Apply()
    {
        ApplyExp();
        drop_items.ToItemsUpdateEntity();
        score_reward.ToItemUpdateEntity();
        overall_point_rewards.ToItemsUpdateEntity();
    }
}
