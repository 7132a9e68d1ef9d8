/*
 * Turns guilds and members into the records that the handlers send, as extensions of Call, which
 * supplies the player, their language and the time. Townsfolk are turned into Player objects by
 * AsPlayer, so that they and the real player pass through the same code. MembersOf joins the two,
 * and the member lists are built on it.
 */
namespace Korvane.Services;

/// <summary>Guilds and their members as they travel.</summary>
static class GuildRecords
{
    /// <summary>
    /// MembersOf puts the player last and is evaluated anew each time it is enumerated.
    /// </summary>
    extension(Call call)
    {
        /// <summary>With the player, if it is theirs. What this gives must not be changed.</summary>
        public IEnumerable<Player> MembersOf(Guild guild) => guild.People.Select(person => person.AsPlayer(call.Player, call.Now))
            .Concat(call.Player.GuildId == guild.Id ? [call.Player] : []);

        // The player's name is the fallback because the player is not among guild.People. It
        // therefore holds good for a guild without a townsperson as admin, which the player leads.
        public string LeaderOf(Guild guild) =>
            guild.People.FirstOrDefault(person => guild.Roles[person.Number] == GuildMemberRoleType.admin)?.Name.In(call.Player.Language)
            ?? call.Player.Name;

        // The headcount comes from Player.Headcount, which adds the player to the townsfolk in
        // their own guild.
        public GuildGuildInfo InfoOf(Guild guild) => new()
        {
            guild_id = guild.Id,
            name = guild.Name.In(call.Player.Language),
            level = guild.Level,
            exp = guild.Exp,
            icon_id = guild.IconId,
            icon_background_id = guild.BackgroundId,
            interaction_policy_id = guild.InteractionPolicyId,
            guild_raid_policy_id = guild.RaidPolicyId,
            current_member_number = call.Player.Headcount(guild),
        };

        public GuildGuildJoinSetting TermsOf(Guild guild) => new()
        {
            invite_message = guild.Motto.In(call.Player.Language),
            is_request_required = guild.AsksFirst,
            min_deck_total_battle_point = guild.LeastPresence,
        };

        // The id is the place in the list, counted from 1, so it can shift when members come or
        // go; it is no key to a person.
        public GuildGuildMember MemberRecord(Player member, int index) => new()
        {
            About = member,
            id = index + 1,
            name = member.Name,
            rank = member.Rank,
            role = Townsfolk.GuildOf(member).role,
        };

        /// <summary>Of the player's guild, with the player; none without a guild.</summary>
        public GuildGuildMemberDetail[] MemberDetails()
        {
            if (call.Player.Guild is not { } guild)
                return [];
            // A member who has cleared no scene is shown at stage 1. The player counts as signed
            // in right now, whatever SignedInAt says.
            return [.. call.MembersOf(guild).Select((member, index) => new GuildGuildMemberDetail
            {
                About = member,
                id = index + 1,
                name = member.Name,
                rank = member.Rank,
                role = Townsfolk.GuildOf(member).role,
                current_stage_id = Math.Max(1, member.ClearedScene),
                deck_total_battle_point = member.Presence,
                emblem_id = member.Profile.EmblemId,
                last_loggedin_at = (member == call.Player ? call.Now : member.SignedInAt).ToISOString(),
            })];
        }

        /// <summary>The Mate whom a request names, if they still are one.</summary>
        public Townsperson? Mate(string playerId, int worldId) =>
            worldId == call.Player.WorldId ? call.Player.Mates.FirstOrDefault(mate => mate.Id == playerId) : null;
    }
}
