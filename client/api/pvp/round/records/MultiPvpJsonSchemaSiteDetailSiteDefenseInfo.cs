/*
 * Holds the defending side of one site detail: decks, NPC deck ids, combo count and stamina.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpJsonSchemaSiteDetailSiteDefenseInfo
{
    public int combo_count;
    public MultiPvpSiteDetailSiteDefenseDeck[] decks = [];
    public int[] npc_deck_ids = [];
    public int stamina;
}
