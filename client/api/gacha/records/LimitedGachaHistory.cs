/*
 * Records one past limited gacha draw, with its time as raw text.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaHistory
{
    public string executed_at = "";
    public string gacha_name = "";
    public ItemEntity item_entity = new();
}
