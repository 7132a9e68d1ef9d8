/*
 * Carries the results of stage, boss and earning requests into the local entities as each response
 * finishes. Rewards and changed items are applied first where a reply has them, followed by the
 * produce or earn state, hot deals and missions as far as the reply holds them. Two of the replies
 * also read their Request, because the ids they need were sent rather than returned. Missing
 * entities are skipped through null-conditional calls.
 */
namespace Korvane.Network.Apis;

public partial class ProduceStageEndResponse
{
    public override void OnFinishResponse()
    {
        reward.UpdateEntity();
        EntityRepository.Get<ProduceEntity>()?.SetStatistics(stage_statistics, genesis_count);
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(earn_total_seconds);
    }
}

public partial class ProduceStageBulkBattleResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        var produce = EntityRepository.Get<ProduceEntity>();
        produce?.SetBatchBattleResult(batch_battle_result, isBulk: true);
        produce?.SetBulkBattleStatus(bulk_battle_status);
        // Books the drops, money and experience of the same result that was stored above; with a
        // battle count of 0 it changes nothing.
        batch_battle_result.UpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(earn_produce_simple_latest_data);
    }
}

public partial class ProduceBossSkipResponse
{
    public override void OnFinishResponse()
    {
        reward.UpdateEntity();
        // Boss can be null as well as the entity, and then the count is dropped.
        EntityRepository.Get<ProduceEntity>()?.Boss?.SetClearCount(today_clear_count);
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ProduceBossAddChallengesResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<ProduceEntity>()?.Boss?.SetBoss(boss_status);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EarnInfoResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(earn_produce_simple_latest_data);
}

public partial class EarnProduceDeckAssignmentResponse
{
    /// <summary>
    /// The ids that were sent become the new assignment once the response has finished.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(Request.player_sub_unit_ids);
}

public partial class EarnProduceExchangeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        var earn = EntityRepository.Get<PlayerProduceEarnEntity>();
        // Update is overloaded, so the type of each argument picks which of the earnings data
        // changes.
        earn?.Update(earn_deck_player_sub_unit_ids);
        earn?.Update(player_sub_units);
        earn?.Update(earn_produce_simple_latest_data);
        // Comes after the updates, so none of them can overwrite the reset total.
        earn?.ResetTotalSeconds(earn_receive_limit_seconds);
    }
}

public partial class EarnProduceRecoverTokenEnergyResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(player_earn_produce_sub_unit);
        // The consumed unit's id comes from the request, while the equipment removed along with it
        // is listed by the reply.
        EntityRepository.Get<PlayerUnitEntity>()?.RemoveUnits([Request.consumed_player_sub_unit_id]);
        EntityRepository.Get<PlayerEquipmentEntity>()?.RemoveEquipmentsFromUnit(removed_player_equipment_ids);
    }
}
