/*
 * Lets a player without a guild join one of the guilds in Townsfolk, once guilds are unlocked.
 */
namespace Korvane.Services;

/// <summary>What the invitations in the chat lead to.</summary>
static class InvitationHandlers
{
    const int FullGuildId = 2;

    public static GuildJoinResponse Join(GuildJoinRequest request, Call call)
    {
        var player = call.Player;
        if (Townsfolk.Guilds.All(guild => guild.Id != request.guild_id) || !player.HasUnlocked(PlayerRankBonusType.unlock_guild))
            throw Refusal.Impossible($"The player cannot join guild {request.guild_id}.");
        if (player.GuildId != 0)
            throw new Refusal("Korvane.Guild.GuildAlreadyJoinedError");
        // This guild must be in the list to get past the first check, but it turns everybody away
        // as full.
        if (request.guild_id == FullGuildId)
            throw new Refusal("Korvane.Guild.FullGuildError");
        // Stored before the answer is built, as GuildOf is given only the player.
        player.GuildId = (int)request.guild_id;
        return new() { guild = Townsfolk.GuildOf(player), guild_id_selected = request.guild_id, is_join_guild = true };
    }
}
