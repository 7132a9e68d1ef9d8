/*
 * Describes what a draw costs: which item, how many, and whether at a discount. Two record types
 * share the interface but take the detail id from different fields, and a constant flag on each
 * tells them apart.
 */
namespace Korvane.Network.Apis;

/// <summary>One way to pay for a draw.</summary>
public interface IGachaRedeemingItem
{
    bool IsDiscount { get; }
    int ItemId { get; }
    int ItemQuantity { get; }
    ItemType ItemType { get; }
    int RedeemingItemDetailId { get; }

    /// <summary>Decides which field of the draw request carries the detail id.</summary>
    bool IsRedeemingItemDetailIdLinkedToLineup { get; }
}

public partial class GachaRedeemingItem : IGachaRedeemingItem
{
    public bool IsDiscount => is_discount;
    public int ItemId => item_id;
    public int ItemQuantity => item_quantity;
    public ItemType ItemType => (ItemType)item_type;
    public int RedeemingItemDetailId => redeeming_item_detail_id;
    public bool IsRedeemingItemDetailIdLinkedToLineup => false;
}

public partial class GachaSwitchingGachaLineupRedeemingItem : IGachaRedeemingItem
{
    public bool IsDiscount => is_discount;
    public int ItemId => item_id;
    public int ItemQuantity => item_quantity;
    public ItemType ItemType => (ItemType)item_type;
    public int RedeemingItemDetailId => lineup_redeeming_item_detail_id;
    /// <summary>
    /// Must match the source of RedeemingItemDetailId above: this id belongs to a lineup, and with
    /// false it would go out in the other request field.
    /// </summary>
    public bool IsRedeemingItemDetailIdLinkedToLineup => true;
}
