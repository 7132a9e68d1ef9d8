/*
 * One past elemental battle, with date and outcome from PastEventBattle.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistory : PastEventBattle
{
    public int history_id;
    public int quest_id;
}
