/*
 * Describes a lineup's scenario, with is_freetext telling whether freetext applies.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaLineupScenario
{
    public string freetext = "";
    public bool is_freetext;
    public ItemEntity item_entity = new();
    public int remaining_count;
}
