/*
 * Turns a rank-up gacha's detail into the shared detail model, and a chosen payment back into a
 * draw request. The constructor fills payments and lineups once; GetRequest then combines the
 * inherited menu item and lineup group with the payment it looks up. The tier is fixed at
 * construction, so reaching another tier takes a model built from a fresh detail.
 */
namespace Korvane.Town.Gacha;

/// <summary>A gacha whose draws fill tiers, each with better odds of the featured prize.</summary>
public sealed class RankupGachaDetailModel : DetailModelBase
{
    public RankupGachaDetailModel(GachaRankupGachaDetail detail)
        : base(GachaType.rankup_gacha, detail.menu_item_id, detail.body_text_id, detail.display_info)
    {
        (Tiers, TotalPlayedCount, CurrentTierNumber) = (detail.tiers, detail.total_played_count, detail.tier_number);
        PaymentModels = [.. detail.payment_units.Select((unit, index) => new PaymentModel(index, unit))];
        PickUpListModel = new(
            detail.lineup_groups.Select(group => new PickUpListModel.PickUpDetail([new(group, detail)], group.lineup_group_id)));
        // Skipped for an empty group list, where there is no lineup to select. It has to follow
        // the assignment of PickUpListModel, whose default it changes.
        if (detail.lineup_groups is [_, ..])
            PickUpListModel.ChangeDefaultPickupByLineupGroupId(detail.selected_lineup_group_id);
        SetPointReward(detail.treasure_chest_info);
        SetLinks(detail.shop_link_info, detail.exchange_link_info);
    }

    public GachaRankupGachaTier[] Tiers { get; }
    public int TotalPlayedCount { get; }
    public int CurrentTierNumber { get; }

    /// <summary>
    /// Play count and free play come from the payment found for the id, not from the caller.
    /// </summary>
    public GachaRankupGachaExecuteRequest GetRequest(int paymentUnitId)
    {
        var payment = Payment(paymentUnitId);
        return new()
        {
            menu_item_id = MenuItemId,
            lineup_group_id = LineupGroupId,
            tier_number = CurrentTierNumber,
            play_count = payment.Count,
            is_freeplay = payment.IsFreePlay,
            payment_item_info = payment.GachaPaymentItemInfo,
            current_item_info = payment.ConvertToPossessionItemEntity(),
            redeeming_item_detail_id = payment.RedeemingItemDetailId,
        };
    }
}
