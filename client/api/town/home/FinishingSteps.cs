/*
 * Passes home, reward and menu responses on to the entities and to a badge message. The home and
 * news entities are created when their own responses arrive; others are updated only if they
 * exist.
 */
namespace Korvane.Network.Apis;

public partial class HomeResponse
{
    public override void OnFinishResponse()
    {
        // Published rather than stored, so it doesn't depend on an entity being there.
        Broker.Default.Publish(new ShowBadgeForGacha(gacha.has_free_playable));
        EntityRepository.Get<GuildEntity>()?.Update(this);
        // Registered before it is filled, because it announces each part as it takes it.
        if (EntityRepository.GetOrNull<HomeEntity>() is null)
            EntityRepository.Set(new HomeEntity());
        EntityRepository.Get<HomeEntity>().Update(this);
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
        EntityRepository.Get<PvpExEntity>()?.UpdateChallenge(pvp_ex_challenge);
    }
}

public partial class HomeRewardReceiveResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // Doesn't create a home entity: without one there is no shown reward to mark as received.
        EntityRepository.GetOrNull<HomeEntity>()?.ReceiveHomeReward();
    }
}

public partial class GlobalMenuListResponse
{
    public override void OnFinishResponse()
    {
        // Starts with an empty list, which the update below fills.
        if (EntityRepository.GetOrNull<EventNewsEntity>() is null)
            EntityRepository.Set(new EventNewsEntity([]));
        EntityRepository.Get<EventNewsEntity>().Update(event_news);
        EntityRepository.Get<GuildEntity>()?.UpdateMembers(guild_member_details);
    }
}
