/*
 * Describes a raid room; an id above 0 turns the message into an invitation.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatRaidInfo
{
    public int quest_id;
    public int raid_id;
    public long raid_room_id;
    public int raid_room_key;
    public int raid_type;
    public int required_minimum_deck_total_battle_point;
}
