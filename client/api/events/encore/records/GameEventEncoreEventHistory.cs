/*
 * Holds one past encore battle, listed by quest and shown by avatar.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistory : PastEventBattle
{
    public int avatar_id;
    public int history_id;
    public int quest_id;
}
