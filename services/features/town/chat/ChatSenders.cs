/*
 * Fills in the sender of a chat message, be it the town, the player, a townsperson or a guild.
 * Player and townsperson share one private overload, so both reach the client as senders of the
 * player type.
 */
namespace Korvane.Services;

static class ChatSenders
{
    public static ChatSender Town => new() { sender_type = (int)ChatSenderType.system };

    public static ChatSender Of(Player player) => Of(player.Id, player.Name, player.WorldId, player.Profile);

    /// <summary>
    /// The name is in the viewer's language and the world is the viewer's own, so townsfolk appear
    /// as neighbours.
    /// </summary>
    public static ChatSender Of(Townsperson person, Player viewer) =>
        Of(person.Id, person.Name.In(viewer.Language), viewer.WorldId, person.Profile);

    public static ChatSender Of(Guild guild, Player viewer) => new()
    {
        sender_type = (int)ChatSenderType.guild,
        sender_id = $"{guild.Id}",
        sender_name = guild.Name.In(viewer.Language),
        sender_world_id = viewer.WorldId,
        guild_icon_id = guild.IconId,
        guild_icon_background_id = guild.BackgroundId,
    };

    static ChatSender Of(string id, string name, int worldId, Profile profile) => new()
    {
        sender_type = (int)ChatSenderType.player,
        sender_id = id,
        sender_name = name,
        sender_world_id = worldId,
        profile_icon_id = profile.IconId,
        profile_icon_frame_id = profile.IconFrameId,
        emblem_id = profile.EmblemId,
    };
}
