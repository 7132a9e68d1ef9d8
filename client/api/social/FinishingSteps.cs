/*
 * Copies the results of player requests into the local entities when each response finishes, so
 * the client's state follows the reply without another fetch. Replies that change items apply them
 * first, then the missions, and then the player or profile entity. An entity that is not there is
 * skipped through a null-conditional call.
 */
namespace Korvane.Network.Apis;

public partial class PlayerEvolutionResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<PlayerEntity>()?.UpdateEvolutionCount(after_evolution_count);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PlayerProfileGetResponse
{
    /// <summary>
    /// Replaces the whole display item, so a reference taken earlier keeps pointing at the old one.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<PlayerEntity>()?.Player.profile_display_item = profile_display_item;
}

public partial class PlayerProfileUpdateResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // Applies the parameters that the reply returned, not those that the request sent.
        EntityRepository.Get<PlayerEntity>()?.UpdateProfile(update_params);
    }
}

public partial class PlayerProfileFrameBuyResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<PlayerProfileEntity>()?.ActivateFrame(activated_profile_frame);
    }
}

public partial class PlayerSubUnitInventoryUpgradeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        var player = EntityRepository.Get<PlayerEntity>();
        player?.UpdateMaxUnitInventoryCount(updated_max_unit_inventory_count, updated_add_max_unit_inventory_count);
    }
}

public partial class PlayerTutorialProgressResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PlayerTutorialEntity>()?.Add(tutorial_id);
}

public partial class PlayerDetailResponse
{
    /// <summary>
    /// The whole response goes to the guild entity, as both self_player and target_player carry a
    /// guild.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.Update(this);
}
