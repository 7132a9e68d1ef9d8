/*
 * Describes a tier's bonus item; its quantity is a long, so avoid narrowing it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaBonusItemEntity
{
    public int bonus_item_id;
    public long bonus_item_quantity;
    public int bonus_item_type;
    public bool is_lineup_pickup_replace;
}
