/*
 * Fills the scout screens' cells for offers, the player's own units and past transfers. In the
 * clickable cells, Setup stores what the row stands for, and a listener added in OnCreated reads
 * it at the moment of the click, so a refilled cell reports its new row. Clicks go out as messages
 * through TownBroker, except that a unit which cannot be offered gets a toast. ScoutSummary draws
 * the offer's details for ScoutListCell.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Scout;

/// <summary>Who is on offer: their face, their name, their lamp's number and their price.</summary>
public sealed class ScoutSummary : Component
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Text nftNameText = null!;
    public Text nftIdText = null!;
    /// <summary>
    /// May be null, like the badge; Setup then skips it.
    /// </summary>
    public Price? price;
    public CommonGenesisIconLabel? genesisBadge;

    public void Setup(ScoutListModel model)
    {
        Setup(model.AvatarThumbnailModel, model.NftName, model.NftId);
        price?.Setup(model.Price, model.PriceItemType);
        genesisBadge?.Node.SetActive(model.Avatar.HasEarnBonus);
        if (model.Avatar.HasEarnBonus)
            genesisBadge?.Setup(model.Avatar.Id);
    }

    /// <summary>
    /// Draws the face, name and number alone, leaving price and badge untouched, for callers that
    /// have no offer model.
    /// </summary>
    public void Setup(AvatarThumbnailModel face, string name, long tokenId)
    {
        avatarThumbnail.Setup(face);
        nftNameText.SetPerformerName(name);
        nftIdText.Set(tokenId);
    }
}

public sealed class ScoutListCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public ScoutSummary summary = null!;

    int productId;

    public void Setup(ScoutListModel model)
    {
        productId = model.ProductId;
        summary.Setup(model);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ScoutBoardCellClickMessage(productId)));
}

/// <summary>Lies over a portrait, in the state "listed" or "kept". One that cannot be offered says why.</summary>
public sealed class ApplicableUnitCell : CustomizeAvatarThumbnailCellBase
{
    public CommonPushButton button = null!;

    public ApplicableUnitModel Model { get; private set; } = null!;

    /// <summary>
    /// Covers the five states where the unit itself is held back. ListingLimit is left out because
    /// it concerns the number of listings, and has a toast of its own.
    /// </summary>
    bool IsKept => Model.State is not (CellState.Applicable or CellState.CurrentlyListed or CellState.ListingLimit);

    public void Setup(ApplicableUnitModel model)
    {
        // Assigned first, because IsKept reads the state from it.
        Model = model;
        Node.SetState("listed", Model.State == CellState.CurrentlyListed);
        Node.SetState("kept", IsKept);
    }

    /// <summary>
    /// Both refusals are tested before the message is published, so listeners hear only of units
    /// that are applicable or already listed. One of the two ids sent is 0, which tells these
    /// apart.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (IsKept)
            this.ShowToast(
                AvatarThumbnailUtility.CreateUnselectableToastMessage(Model.PlayerSubUnitId, Model.IsGetCoolTime, Model.IsBreedCoolTime));
        else if (Model.State == CellState.ListingLimit)
            this.ShowLocalizedToast("TownScoutScoutTopLayer-03");
        else
            TownBroker.Current.Publish(new ApplicableUnitCellClickMessage(Model.PlayerSubUnitId, Model.ProductId));
    });
}

/// <summary>One past transfer.</summary>
public sealed class HistoryListCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public ProfileThumbnail baseThumbnail = null!;
    public ProfileThumbnail contractThumbnail = null!;
    public Text baseUserNameText = null!;
    public Text contractUserNameText = null!;
    public Text contractTime = null!;
    public Price himePrice = null!;

    /// <summary>
    /// The seller fills the base fields and the buyer the contract fields. The duet level comes
    /// from the trade record, not from the avatar, and the zero time span means no cool-down is
    /// shown.
    /// </summary>
    public void Setup(MarketplaceTradeHistory trade, SubUnitAvatarData avatar)
    {
        avatarThumbnail.Setup(new AvatarThumbnailModel(avatar) { IsAwakened = true, BreedInfo = new(trade.breed_level, TimeSpan.Zero) });
        baseThumbnail.SetupIconById(trade.seller_icon_id);
        baseThumbnail.SetupIconFrameById(trade.seller_icon_frame_id);
        contractThumbnail.SetupIconById(trade.buyer_icon_id);
        contractThumbnail.SetupIconFrameById(trade.buyer_icon_frame_id);
        baseUserNameText.Set(trade.seller_name);
        contractUserNameText.Set(trade.buyer_name);
        contractTime.Format(trade.BuyedAt);
        himePrice.Setup(trade.price, trade.SellPriceItemType);
    }
}
