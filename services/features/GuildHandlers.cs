/*
 * Answers requests about a guild from the Townsfolk data, with texts in the player's language.
 * Detail builds the full answer, and DetailSimple cuts its shorter one out of that, so a change to
 * the guild record or to the member roles in Detail reaches both.
 */
namespace Korvane.Services;

static class GuildHandlers
{
    public static GuildDetailResponse Detail(GuildDetailRequest request, Call call)
    {
        // An id that matches no guild is refused before anything else is looked up.
        var guild = Townsfolk.Guilds.FirstOrDefault(guild => guild.Id == request.guild_id)
            ?? throw Refusal.Impossible($"There is no guild {request.guild_id}.");
        // Copied field by field into the record type that this response needs. The array also
        // supplies the member count below, so the count and the list agree.
        GuildGuildMember[] members = [.. Townsfolk.GuildMembers(guild.Id, call.Player, call.Now).Select(member => new GuildGuildMember
        {
            id = member.id,
            player_id = member.player_id,
            world_id = member.world_id,
            name = member.name,
            rank = member.rank,
            role = member.role,
            profile_icon_id = member.profile_icon_id,
            profile_icon_frame_id = member.profile_icon_frame_id,
        })];
        return new()
        {
            guild = new()
            {
                guild_id = guild.Id,
                name = guild.Name.In(call.Player.Language),
                level = guild.Level,
                exp = Tables.GuildLevel.First(row => row.Level == guild.Level).TotalNeededExp,
                icon_id = guild.Id,
                icon_background_id = guild.Id,
                current_member_number = members.Length,
            },
            guild_members = members,
            join_settings = new() { invite_message = guild.Motto.In(call.Player.Language) },
        };
    }

    public static GuildDetailSimpleResponse DetailSimple(GuildDetailSimpleRequest request, Call call)
    {
        // Detail's refusal of an unknown guild applies here too. The members must include an
        // admin, since First throws without one.
        var detail = Detail(new() { guild_id = request.guild_id }, call);
        return new()
        {
            guild = detail.guild,
            admin_member = detail.guild_members.First(member => member.role == (int)GuildMemberRoleType.admin),
            guild_message = detail.join_settings.invite_message,
        };
    }
}
