/*
 * Spreads one reward over the entities: the player takes money and experience as before and after
 * pairs, while the drops are passed on even when no player entity is stored.
 */
namespace Korvane.Network.Apis;

public static class ProduceRewardExtensions
{
    public static void UpdateEntity(this ProduceReward reward)
    {
        var player = EntityRepository.Get<PlayerEntity>();
        player?.UpdateMoneyBeforeAfter(reward.before_money, reward.after_money);
        player?.UpdateRankExp(reward.before_exp, reward.after_exp);
        reward.drop_equipments.AddToEntity();
        reward.drop_items.ToItemsUpdateEntity();
    }
}
