/*
 * Completes the raid boss answers: the top answer updates its boss's model, and a battle fought
 * alone also books its damage rewards.
 */
namespace Korvane.Network.Apis;

public partial class GameEventRaidBossTopResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<GameEventEntity>()?.RaidBossEvents.Get(Request.raid_boss_id).Update(this);
}

public partial class GameEventRaidBossRoomMemberBattleResponse
{
    public override bool IsRelieved => is_relieved;
}

public partial class GameEventRaidBossRoomSingleStartResponse
{
    /// <summary>
    /// Built once on first read and then kept. An empty damage ranking gives a damage of 0.
    /// </summary>
    public override SingleModeModel SingleModeModel => field ??= new(
        damage_ranking_players.FirstOrDefault()?.damage ?? 0, single_max_damage, single_damage_rank,
        single_damage_reward_received_borderline, damage_updated_items, damage_converted_items);

    public override void OnFinishResponse()
    {
        base.OnFinishResponse();
        damage_updated_items.ToItemsUpdateEntity();
        // The request names the boss, so this answer can book itself once the base class has
        // booked the common rewards.
        BookFor(Request.raid_boss_id);
    }
}
