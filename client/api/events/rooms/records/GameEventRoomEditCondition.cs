/*
 * Carries the entry conditions sent when a room is created or changed.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomEditCondition
{
    public bool is_same_guild_members_only;
    public int required_minimum_deck_total_battle_point;
    public string required_password = "";
}
