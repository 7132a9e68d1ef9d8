/*
 * Spreads one battle list response over the client's entities, creating GvgEntity if it does not
 * exist yet, and adds typed views of the GvG tour status and season times.
 */
namespace Korvane.Network.Apis;

/// <summary>The state of every battle mode at once, for the badges and locks of the battle list.</summary>
public partial class BattleListResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<GuildEntity>()?.UpdateGuild(guild);
        EntityRepository.Get<GameEventEntity>()?.UpdateOverview(game_event);
        EntityRepository.Get<PvpEntity>()?.Update(pvp);
        // Takes the whole response because the maintenance and suspension flags sit at its top
        // level.
        EntityRepository.Get<MultiPvpEntity>()?.Update(this);
        EntityRepository.Get<PvpExEntity>()?.Update(pvp_ex);
        // Must come before the update below, which uses the entity without a null check.
        if (EntityRepository.GetOrNull<GvgEntity>() is null)
            EntityRepository.Set(new GvgEntity(gvg.schedule, gvg.TourStatusType, gvg.is_gvg_participant));
        EntityRepository.Get<GvgEntity>().Update(this);
    }
}

public partial class BattleListResponseGvg
{
    public GvgTourStatusType TourStatusType => (GvgTourStatusType)tour_status;
}

public partial class BattleListResponseGvgCurrentSeason
{
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
