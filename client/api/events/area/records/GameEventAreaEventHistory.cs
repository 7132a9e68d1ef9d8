/*
 * One past area event battle, named by history_id, with its quest.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventHistory : PastEventBattle
{
    public int history_id;
    public int quest_id;
}
