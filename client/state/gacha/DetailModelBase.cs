namespace Korvane.Town.Gacha;

/// <summary>What the details of all kinds of gacha have in common.</summary>
public abstract class DetailModelBase(GachaType gachaType, int menuItemId, string bodyTextId, IGachaDisplayInfo displayInfo)
{
    public GachaType GachaType => gachaType;
    public int MenuItemId => menuItemId;
    public string BodyTextId => bodyTextId;
    public IGachaDisplayInfo DisplayInfo => displayInfo;
    public PickUpListModel PickUpListModel { get; protected init; } = new([]);
    public virtual PaymentModel[] PaymentModels { get; protected init; } = [];
    public IGachaPointReward? PointReward { get; private set; }
    public PointRewardModel? PointRewardModel { get; private set; }
    public CouponModel? CouponModel { get; protected init; }
    public LinkInfo ShopLinkInfo { get; private set; } = new(new(), isShop: true);
    public LinkInfo ExchangeLinkInfo { get; private set; } = new(new(), isShop: false);

    /// <summary>Empty for the kinds whose records have none.</summary>
    public string GachaName { get; protected init; } = "";

    public bool IsGenesisGacha { get; protected init; }

    /// <summary>All its steps are taken: it cannot be drawn again.</summary>
    public virtual bool IsPlayedOut => false;

    /// <summary>What tells its pages of odds apart.</summary>
    public virtual int RateKeyId => LineupId;

    /// <summary>That of the selected pick-up.</summary>
    public int LineupId => PickUpListModel.SelectPickUpModel?.LineupId ?? 0;

    public int LineupGroupId => PickUpListModel.SelectPickUpDetail?.LineupGroupId ?? 0;

    public PaymentModel? FindPayment(int unitId) => Array.Find(PaymentModels, payment => payment.UnitId == unitId);

    /// <summary>Keeps the coupon and the pick-up that the player had chosen in an older snapshot of the same gacha.</summary>
    public void TakeOverChoices(DetailModelBase older)
    {
        CouponModel?.SetUseCouponItemId(older.CouponModel?.UseCouponItemId ?? CouponModel.NoCoupon);
        if (older.LineupId > 0)
            PickUpListModel.ChangePickupByLineupId(older.LineupId);
    }

    protected void SetPointReward(GachaTreasureChestInfo chest)
    {
        if (chest.IsEnable)
            (PointReward, PointRewardModel) = (chest, new(chest));
    }

    protected void SetLinks(GachaLinkInfo shop, GachaLinkInfo exchange) =>
        (ShopLinkInfo, ExchangeLinkInfo) = (new(shop, isShop: true), new(exchange, isShop: false));

    protected PaymentModel Payment(int unitId) => FindPayment(unitId) ?? throw new ArgumentOutOfRangeException(nameof(unitId));
}

/// <summary>The way from a gacha to a shelf of the shop.</summary>
public sealed class LinkInfo(GachaLinkInfo info, bool isShop)
{
    public bool IsEnabled => info.is_enabled;
    public int MenuId => info.menu_id;
    public ShopMenuType ShopMenuType => isShop ? ShopMenuType.shop : ShopMenuType.exchange;
}
