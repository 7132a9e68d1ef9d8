/*
 * One defending deck: its play deck id and the sub units in it.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDetailSiteDefenseDeck
{
    public MultiPvpPlayerMultiPvpSubUnit[] deck_units = [];
    public long multi_pvp_play_deck_id;
}
