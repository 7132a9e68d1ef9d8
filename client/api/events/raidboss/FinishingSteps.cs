/*
 * Books raid boss answers into the entities the client keeps. The top answer updates the boss
 * named in its request, and the three battle answers apply experience, items, hotdeals, missions
 * and rank conditions. Totals such as total_coop_point are not booked here, because they belong to
 * a boss that the battle answers do not name; GameEventRaidBossRoomProxy does it for battles in
 * rooms.
 */
namespace Korvane.Network.Apis;

public partial class GameEventRaidBossTopResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<GameEventEntity>()?.RaidBossEvents.Get(Request.raid_boss_id).Update(this);
}

public partial class GameEventRaidBossRoomStartResponse
{
    public override void OnFinishResponse()
    {
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        point_updated_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class GameEventRaidBossRoomMemberBattleResponse
{
    public bool IsRelieved => is_relieved;

    public override void OnFinishResponse()
    {
        battle_result.drop_items.ToItemsUpdateEntity();
        point_updated_items.ToItemsUpdateEntity();
        battle_result.ApplyExp();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class GameEventRaidBossRoomSingleStartResponse
{
    /// <summary>
    /// Built at the first read and then kept, so later changes to the numbers do not show. Damage
    /// comes from the first ranking row, or is 0 without rows.
    /// </summary>
    public SingleModeModel SingleModeModel => field ??= new(
        damage_ranking_players.FirstOrDefault()?.damage ?? 0, single_max_damage, single_damage_rank,
        single_damage_reward_received_borderline, damage_updated_items, damage_converted_items);

    public override void OnFinishResponse()
    {
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        point_updated_items.ToItemsUpdateEntity();
        // Damage rewards exist only in the single battle, and are booked besides the drops and the
        // point rewards.
        damage_updated_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}
