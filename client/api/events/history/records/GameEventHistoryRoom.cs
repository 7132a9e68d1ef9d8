/*
 * Pairs a past battle's quest with the members who fought it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventHistoryRoom
{
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
