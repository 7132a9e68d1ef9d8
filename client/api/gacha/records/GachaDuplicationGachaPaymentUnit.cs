/*
 * Names the item and amount a duplication gacha draw requires.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaPaymentUnit
{
    public ItemEntity require_item = new();
}
