/*
 * Holds one past raid boss battle; the Histories partial exposes it for display.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossHistory : PastEventBattle
{
    public bool is_single_mode;
    public int quest_id;
    public long room_id;
    public int room_key;
}
