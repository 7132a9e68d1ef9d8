/*
 * Applies raid answers to shared state: battles and skips update items and missions, while both
 * ranking lists feed one ranking entity and the status feeds the raid entity.
 */
namespace Korvane.Network.Apis;

public partial class GuildRaidBattleResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GuildRaidBattleSkipResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GuildRaidRankingGuildListResponse
{
    public GuildRaidRankingPeriod RankingPeriod => (GuildRaidRankingPeriod)ranking_period;

    /// <summary>
    /// Registers the entity when there is none, so the first ranking answer is kept whichever list
    /// arrives first.
    /// </summary>
    public override void OnFinishResponse() => GuildRaidRankingEntity.GetOrRegister().Update(this);
}

public partial class GuildRaidRankingPlayerListResponse
{
    public GuildRaidRankingPeriod RankingPeriod => (GuildRaidRankingPeriod)ranking_period;

    public override void OnFinishResponse() => GuildRaidRankingEntity.GetOrRegister().Update(this);
}

public partial class GuildRaidStatusResponse
{
    /// <summary>The newest first.</summary>
    public GuildRaidDamageLog[] OrderedDamageLogs => field ??= [.. damage_logs.OrderByDescending(log => log.AttackedAt)];

    /// <summary>
    /// Unlike the rankings, a status is not stored when no raid entity is held.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildRaidEntity>()?.Update(this);
}
