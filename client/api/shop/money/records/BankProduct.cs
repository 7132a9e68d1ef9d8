/*
 * Holds a coin product's raw fields, with paid and free coins apart; the other partial half maps
 * them to IProduct.
 */
namespace Korvane.Network.Apis;

public sealed partial class BankProduct
{
    public ItemEntity[] bonuses = [];
    public string description = "";
    public int free_coin;
    public bool has_bonus_items;
    public string name = "";
    public int paid_coin;
    public string product_id = "";
    public int vip_point;
}
