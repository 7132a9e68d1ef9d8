/*
 * Draws the two kinds of cell in the shop's grids, menus and packs. Setup stores what a click will
 * need and fills the widgets, while OnCreated adds a click listener that reads the stored value at
 * the time of the click, so a cell can be set up for another row without a second listener. Clicks
 * are only published on the Town's broker, and RealMoneyShopLayer acts on them.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.RealMoneyShop;

public sealed class RealMoneyShopMenuCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text nameText = null!;

    RealMoneyShopMenuModel? model;

    public void Setup(RealMoneyShopMenuModel menuModel)
    {
        model = menuModel;
        nameText.Set(model.Name);
        banner.SetupTextureLoader(model.BannerPath);
        banner.Button.SetStateOn(model.IsSelected, isIgnoreEvent: true);
    }

    protected override void OnCreated() => banner.Button.OnClickUp.AddListener(() =>
    {
        // The pattern also fails on null, so nothing is published before Setup or for the menu
        // already selected.
        if (model is { IsSelected: false })
            TownBroker.Current.Publish(new ClickSideMenuMessage(model.MenuId));
    });
}

public sealed class RealMoneyShopLineupCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Text nameText = null!;
    public UITextureLoader banner = null!;
    public Text vipPointText = null!;
    public Price price = null!;
    public Node purchaseCountTag = null!;
    public Text purchaseCountText = null!;
    public Node remainingTimeTag = null!;
    public Text remainingTimeText = null!;

    string productId = "";

    public void Setup(RealMoneyShopLineupModel model)
    {
        productId = model.ProductId;
        nameText.Set(model.NameWithBonus);
        banner.ShowFile(model.BannerPath);
        vipPointText.Set(model.VipPoint);
        price.SetRealMoneyPrice(model.LocalizedPrice);
        purchaseCountTag.SetActive(model.RemainingPurchaseCount > 0);
        purchaseCountText.Set(model.RemainingPurchaseCount);
        // A default EndAt means no deadline to show: the tag is hidden and its text is left as it
        // was.
        remainingTimeTag.SetActive(!model.EndAt.IsDefault());
        if (remainingTimeTag.ActiveSelf)
            remainingTimeText.Value = TimeUtility.GetRemainingTimeString(model.EndAt);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickLineupMessage(productId)));
}
