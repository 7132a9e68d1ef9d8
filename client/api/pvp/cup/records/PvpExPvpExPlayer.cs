/*
 * Combines the deck fields also found in PvpExDeckInfo with a player's points, combo count and
 * ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExPvpExPlayer
{
    public long attack_deck_total_battle_point;
    public int combo_count;
    public string deck_name = "";
    public long defense_deck_total_battle_point;
    public string last_sync_at = "";
    public int point;
    public int ranking;
    public int ranking_point_bonus;
}
