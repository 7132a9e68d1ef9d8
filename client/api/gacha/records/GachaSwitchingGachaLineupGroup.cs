/*
 * Groups switching lineups under shared promotional text; it has no id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaLineupGroup
{
    public GachaGachaPrText gacha_pr_text = new();
    public GachaSwitchingGachaLineup[] lineups = [];
}
