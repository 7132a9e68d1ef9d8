/*
 * One past tower battle, named by history_id, with its stage.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerHistory : PastEventBattle
{
    public int history_id;
    public int stage_id;
}
