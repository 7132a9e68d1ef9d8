/*
 * Books the outcome of a batch of battles into the item, equipment and player entities, and tells
 * whether equipment dropped.
 */
namespace Korvane.Network.Apis;

/// <summary>The battles that were fought while nobody watched.</summary>
public partial class ProduceBatchBattleResult
{
    /// <summary>
    /// Counts bonus and dropped equipment; remake_equipments alone do not make it true.
    /// </summary>
    public bool HasDropEquipments => bonus_equipments.Length > 0 || drop_equipments.Length > 0;

    public void UpdateEntity()
    {
        // Without a battle there is nothing to book, and going on would hand this record's money
        // and experience values to the player.
        if (battle_count == 0)
            return;
        drop_items.ToItemsUpdateEntity();
        bonus_equipments.AddToEntity();
        drop_equipments.AddToEntity();
        remake_items.ToItemsUpdateEntity();
        remake_equipments.AddToEntity();
        var player = EntityRepository.Get<PlayerEntity>();
        player?.UpdateMoneyBeforeAfter(before_money, after_money);
        player?.UpdateRankExp(before_exp, after_exp);
    }
}
