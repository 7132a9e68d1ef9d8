/*
 * Brings event answers into the shared GameEventEntity and refreshes the badges and home state
 * that depend on it.
 */
using Korvane.Town.Live.GameEvent;

namespace Korvane.Network.Apis;

public partial class GameEventIndexResponse
{
    public override void OnFinishResponse()
    {
        ComponentLocator.Get<GameEventBadgeManager>().Refresh(this);
        foreach (var raid in raid_info_list)
            raid.Initialize(prohibited_period);
        // Created here if missing, because the update below needs an entity to work on.
        if (EntityRepository.GetOrNull<GameEventEntity>() is null)
            EntityRepository.Set(new GameEventEntity([], hasCountOrForceBadge: false));
        var events = EntityRepository.Get<GameEventEntity>();
        events.Update(this);
        // Asked after the update, so the answer reflects the new events.
        EntityRepository.GetOrNull<HomeEntity>()?.UpdateRaidBossHasCoop(events.AnyRecruitingForRaidBoss());
    }
}

public partial class GameEventQuestQuickStartResponse
{
    protected override void Book(GameEventEntity events) => events.UpdateRankingFromBattleResponse(this);
}
