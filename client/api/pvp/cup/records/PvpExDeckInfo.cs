/*
 * Carries the deck summary that PvpExDeckSyncResponse returns, with attack and defence power kept
 * apart.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExDeckInfo
{
    public long attack_deck_total_battle_point;
    public string deck_name = "";
    public long defense_deck_total_battle_point;
    public string last_sync_at = "";
    public int ranking_point_bonus;
}
