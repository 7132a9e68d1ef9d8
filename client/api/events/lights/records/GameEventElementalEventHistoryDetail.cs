/*
 * Ties one past elemental battle's history_id to its members and quest.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistoryDetail
{
    public int history_id;
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
