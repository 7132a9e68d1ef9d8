/*
 * Describes players, guilds and the system alike: sender_type decides whether sender_id is read as
 * a guild number.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatSender
{
    public int emblem_id;
    public int guild_icon_background_id;
    public int guild_icon_id;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public string sender_id = "";
    public string sender_name = "";
    public int sender_type;
    public int sender_world_id;
}
