/*
 * Copies guild API responses into the client's shared entities once each response finishes. Every
 * handler overrides OnFinishResponse and most work on the GuildEntity held by EntityRepository.
 * When that entity is absent, the ?. skips the update silently, but item, mission and message
 * steps still run. Screens therefore read guild state from the entities rather than from the
 * responses.
 */
namespace Korvane.Network.Apis;

public partial class GuildCreateResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<GuildEntity>()?.Update(this);
        updated_items.ToItemsUpdateEntity();
        // Published after the guild and item updates, so a subscriber reacting at once reads the
        // new state.
        Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GuildInfoResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<GuildEntity>()?.Update(this);
        EntityRepository.Get<GuildRaidEntity>()?.Update(guild_raid);
        // Sent once guild and raid data are both in place.
        Broker.Default.Publish(new UpdateFlowerStandEntityMessage());
        EntityRepository.Get<BackstageEntity>()?.DropGauge();
    }
}

public partial class GuildGiftReceiveResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GuildGiftSendResponse
{
    public override void OnFinishResponse() => achieved_missions.ToInstantMissionEntity();
}

public partial class GuildGuildMessageChangeResponse
{
    /// <summary>
    /// The null-conditional assignment writes nothing when there is no GuildEntity.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.Message = guild_message;
}

public partial class GuildInviteMessageChangeResponse
{
    /// <summary>
    /// Changes this one field and leaves the rest of JoinSetting alone.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.JoinSetting.invite_message = invite_message;
}

public partial class GuildIconChangeResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.Update(this);
}

public partial class GuildPolicyChangeResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.Update(this);
}

public partial class GuildRankingResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.Update(this);
}

public partial class GuildJoinRequestAcceptResponse
{
    /// <summary>
    /// Applies no member data here; it only reserves a guild info update on the entity.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.ReserveUpdateGuildInfo();
}

public partial class GuildJoinRequestListResponse
{
    /// <summary>
    /// Passes on just the number of requests; the list itself stays in the response.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.UpdateJoinRequestCount(join_requests.Length);
}

public partial class GuildJoinRequestSettingsChangeResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.UpdateJoinSetting(this);
}

public partial class GuildLeaveResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.LeaveGuild();
}

public partial class GuildListResponse
{
    /// <summary>
    /// Stores a new entity on every response, so references to an earlier GuildListEntity do not
    /// see the new suggestions.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Set(new GuildListEntity(suggestions));
}

public partial class GuildMemberRoleChangeResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.UpdateMemberRole(this);
}

public partial class GuildMembersResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.UpdateMembers(guild_members);
}

public partial class GuildNameChangeResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.UpdateGuildName(name);
}

public partial class GuildPurgeResponse
{
    /// <summary>
    /// Needs both player and world id to pick out the member.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<GuildEntity>()?.PurgeMember(target_player_id, target_world_id);
}
