/*
 * Records one past tower battle: its stage, outcome and time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerHistory
{
    public string battled_at = "";
    public int history_id;
    public bool is_battle_win;
    public int stage_id;
}
