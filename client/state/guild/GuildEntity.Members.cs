/*
 * Keeps the member list of the player's guild and the name of its leader in step with fetched
 * lists, role changes, removals and looks at profiles. Whole lists end in SetMembers, which stores
 * and announces them, while single roles go through SetRole, which can also move the leader's
 * name. The methods that patch one entry write the player's own role or guild to Guild first, and
 * touch the list only while one is held and a guild is joined.
 */
namespace Korvane.Network.Entities;

public sealed partial class GuildEntity
{
    public GuildGuildMemberDetail[] Members { get; private set; } = [];
    public string LeaderName { get; private set; } = "";
    public bool HasMembers => Members.Length > 0;

    GuildGuildMemberDetail? OwnEntry => Members.FirstOrDefault(member => Myself.Is(member.player_id, member.world_id));

    public GuildGuildMemberDetail? GetMember(string playerId, int worldId) =>
        Members.FirstOrDefault(member => member.player_id == playerId && member.world_id == worldId);

    public void UpdateMembers(GuildGuildMemberDetail[] members)
    {
        // With no admin in the list, as with the empty one that LeaveGuild passes, the name
        // becomes empty.
        LeaderName = members.FirstWith(member => member.Role, GuildMemberRoleType.admin)?.name ?? "";
        SetMembers(members);
    }

    public void PurgeMember(string playerId, int worldId)
    {
        // An entry goes only when both parts match: purging player 7 of world 2 keeps a player 7
        // of world 3.
        if (HasMembers && IsGuildJoined)
            SetMembers([.. Members.Where(member => member.player_id != playerId || member.world_id != worldId)]);
    }

    public void UpdateMemberRole(GuildMemberRoleChangeResponse response)
    {
        Guild.role = response.self_role;
        if (!HasMembers || !IsGuildJoined)
            return;
        SetRole(GetMember(response.target_player_id, response.target_world_id), response.target_role);
        OwnEntry?.role = response.self_role;
        hasGuildJoinRequest = IsEnableJoinRequestBadge;
        Announce();
    }

    /// <summary>A look at a fellow member's profile brings their name and both roles up to date.</summary>
    public void Update(PlayerDetailResponse response)
    {
        UpdateGuild(response.self_player.guild);
        if (!HasMembers || !IsGuildJoined)
            return;
        var target = response.target_player;
        var member = GetMember(target.profile.player_id, target.profile.world_id);
        // Written before SetRole runs, so that an admin with a new name hands that one to
        // LeaderName.
        member?.name = target.profile.name;
        // One who has moved on since the list was fetched must not bring the role of another guild along.
        if (target.guild.guild_id == Guild.guild_id)
            SetRole(member, target.guild.role);
        SetRole(OwnEntry, Guild.role);
        Announce();
    }

    void SetMembers(GuildGuildMemberDetail[] members)
    {
        Members = members;
        GuildInfo?.current_member_number = members.Length;
        Announce();
    }

    /// <summary>
    /// A null member, one who is not in the list, changes nothing. Only the admin role touches
    /// LeaderName.
    /// </summary>
    void SetRole(GuildGuildMemberDetail? member, int role)
    {
        member?.role = role;
        if (member?.Role == GuildMemberRoleType.admin)
            LeaderName = member.name;
    }
}
