/*
 * Holds a token product's raw fields; item_type is a plain number that the other partial half
 * casts to ItemType on each read.
 */
namespace Korvane.Network.Apis;

public sealed partial class TokenProduct
{
    public int bonus_common_hime_quantity;
    public string description = "";
    public int free_quantity;
    public int item_type;
    public string name = "";
    public int paid_quantity;
    public float price;
    public string product_id = "";
    public int view_token_id;
    public int vip_point;
}
