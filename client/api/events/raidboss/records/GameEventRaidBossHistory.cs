/*
 * One past raid boss battle; room_id and room_key together name its room.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossHistory
{
    public string battled_at = "";
    public bool is_battle_win;
    public bool is_single_mode;
    public int quest_id;
    public long room_id;
    public int room_key;
}
