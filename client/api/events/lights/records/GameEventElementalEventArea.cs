/*
 * One area's standing; a top_cleared_quest_id of 0 means none cleared.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventArea
{
    public int area_id;
    public GameEventChallengeCount challenge_count = new();
    public int top_cleared_quest_id;
}
