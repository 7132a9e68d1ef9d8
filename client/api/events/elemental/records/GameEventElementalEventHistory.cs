/*
 * Holds one past elemental event battle; the Histories partial resolves its quest.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistory
{
    public string battled_at = "";
    public int history_id;
    public bool is_battle_win;
    public int quest_id;
}
