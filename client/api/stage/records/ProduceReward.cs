/*
 * Carries totals instead of gains: money of 100 before and 150 after means 50 earned.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceReward
{
    public long after_exp;
    public long after_money;
    public EquipmentSaleResponseInfo[] auto_sales = [];
    public long before_exp;
    public long before_money;
    public EquipmentEquipment[] drop_equipments = [];
    public ItemUpdatedItem[] drop_items = [];
}
