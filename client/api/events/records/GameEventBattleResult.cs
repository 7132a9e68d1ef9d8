/*
 * Carries one battle's outcome inside the elemental and raid boss answers: log, resource,
 * experience before and after, and rewards. The finishing step of each such answer calls ApplyExp
 * and books drop_items, so other code should not repeat that.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventBattleResult
{
    public long after_exp;
    public BattleBattleResult battle_log = new();
    public BattleBattleResource battle_resource = new();
    public int battle_score;
    public long before_exp;
    public int clear_ranking_point;
    public int clear_turn;
    public ItemUpdatedItem[] drop_items = [];
    public int gained_ranking_point;
    public bool has_clear_turn;
    public bool is_first_clear_reward;
    public GameEventItemGainBonusRate[] item_gain_bonus_rates = [];
    public ItemUpdatedItem[] overall_point_rewards = [];
    public float point_memoria_bonus_rate;
    public float present_bonus_rate;
    public int score_ranking_point;
    public ItemUpdatedItem score_reward = new();
}
