/*
 * Groups a history id with its members, like the detail reply.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryDetail
{
    public int history_id;
    public GameEventEncoreEventHistoryRoomMember[] members = [];
}
