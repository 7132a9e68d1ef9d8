namespace Korvane.Town.Scout;

public sealed class PopTownScoutTopLayerProperties : Properties
{
    /// <summary>Those that were offered while the fair was open.</summary>
    public int[] ListingPlayerSubUnitIds { get; set; } = [];
}

public sealed class TownScoutListingConfirmDialogProperties : Properties
{
    public int PlayerSubUnitId { get => Get<int>("KeyPlayerSubUnitId"); set => Set("KeyPlayerSubUnitId", value); }
}

public sealed class TownScoutFeeConfirmDialogProperties : Properties
{
    public int Price { get => Get<int>("KeyPrice"); set => Set("KeyPrice", value); }
    public ItemType ItemType { get => Get<ItemType>("KeyPriceItemType"); set => Set("KeyPriceItemType", value); }
    public int PlayerSubUnitId { get => Get<int>("KeyPlayerSubUnitId"); set => Set("KeyPlayerSubUnitId", value); }
}

/// <summary>The answer of the price sheet and of the fee sheet.</summary>
public sealed class PopTownScoutListingConfirmDialogProperties : Properties
{
    /// <summary>0 unless the unit was offered.</summary>
    public int ListingPlayerSubUnitId { get => Get<int>("KeyListingId"); set => Set("KeyListingId", value); }
}

public sealed class TownScoutListingCancelDialogProperties : Properties
{
    public MarketplaceProduct? Product { get => Get<MarketplaceProduct>("KeyProduct"); set => Set("KeyProduct", value); }
}

public sealed class PopTownScoutListingCancelDialogProperties : Properties
{
    public bool IsRefresh { get => Get<bool>("KeyIsRefresh"); set => Set("KeyIsRefresh", value); }
}

public sealed class TownScoutUnitDetailDialogProperties : Properties
{
    const string DetailKey = "KeyMarketplaceProductDetail";

    public MarketplaceProductDetail? ProductDetail { get => Get<MarketplaceProductDetail>(DetailKey); set => Set(DetailKey, value); }
    public ScoutListModel? ScoutListModel { get => Get<ScoutListModel>("KeyScoutListModel"); set => Set("KeyScoutListModel", value); }
}

/// <summary>For the question before a transfer, and for the sheet after it.</summary>
public sealed class TownScoutContractConfirmDialogProperties : Properties
{
    public ScoutListModel? ScoutListModel { get => Get<ScoutListModel>("KeyScoutListModel"); set => Set("KeyScoutListModel", value); }
}

/// <summary>The unit is no longer on offer: bought, or gone to somebody else. It is handed down to the board.</summary>
public sealed class TownScoutContractFinishCloseProperties : Properties
{
    public long TokenId { get; set; }
}

public sealed class TownScoutContractHistoryDialogProperties : Properties
{
    public MarketplaceTradeHistory[] TradeHistories
    {
        get => Get<MarketplaceTradeHistory[]>("KeyTradeHistories", []);
        set => Set("KeyTradeHistories", value);
    }
}
