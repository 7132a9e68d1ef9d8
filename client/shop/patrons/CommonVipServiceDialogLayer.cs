/*
 * Shows a page for each rank, the player's progress, and the article that goes with the rank on
 * view. Setting up the scroll publishes a page change on the Town's broker, which comes back to
 * ShowArticle. ClaimRewards runs on the first appearance and on a return from the shop. While a
 * reward waits, the wallet bar is held back until the rank-up effect is hidden.
 */
using Korvane.Common.Shop;
using Korvane.Common.Vip;
using Korvane.Town.Shop;

namespace Korvane.Common;

/// <summary>The Patron Ranks and what each brings. Opening it claims the rewards of new ones.</summary>
public sealed class CommonVipServiceDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public VipProgress progress = null!;
    public Text totalVipPointText = null!;
    public VipServiceInformationScroll scroll = null!;
    public VipRankUpEffect rankUpEffect = null!;
    public CommonItemTypeThumbnail vipShopThumbnail = null!;
    public Text vipShopArticleNameText = null!;
    public Price vipShopPrice = null!;
    public CommonPushButton vipShopButton = null!;
    public int vipShopMenuId = 5001;

    static PlayerPlayer Player => EntityRepository.Get<PlayerEntity>().Player;

    protected override void InitializeOnce()
    {
        vipShopButton.OnClickUp.AddListener(GoToShop);
        // Subscribed before OnLayerAppear sets up the scroll, because that setup publishes the
        // first page; a later subscription would miss it and leave the first article unset.
        this.WhileShown<PageChangeMessage>(TownBroker.Current, message => ShowArticle(message.VipLevel));
        this.OpenUntilClosed(dialog);
    }

    // Not at each return: one from the notice of a refusal would ask again without end.
    protected override void OnLayerAppearOnce() => ClaimRewards();

    protected override void OnLayerAppear()
    {
        progress.Setup(Player);
        totalVipPointText.Set(Player.vip_point);
        scroll.Setup(Player.VipLevel);
        // With a reward waiting, the bar is left to ClaimRewards, which gives ShowWalletBar to the
        // effect as its closing callback.
        if (!Player.HasVipReward)
            ShowWalletBar();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName == TownShopTopLayer.ViewName)
            ClaimRewards();
    }

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    static void ShowWalletBar() => ShopNotices.ShowWalletBar([new(ItemType.oshi), new(ItemType.hime)], canCharge: false);

    void ClaimRewards()
    {
        // One answer covers the whole climb: from rank 3 to 5 the effect plays once, with both
        // numbers.
        if (Player.HasVipReward)
            this.Send(new VipLevelRewardRequest(), answer => rankUpEffect.Play(answer.from_level, answer.to_level, ShowWalletBar));
    }

    void ShowArticle(int vipLevel)
    {
        var article = MasterDataManager.Current.ShopVipArticle.FirstWith(row => row.RequireVipLevel, vipLevel);
        // A rank without an article only switches the state to plain; the article's widgets keep
        // their earlier values.
        Node.SetState("plain", article is null);
        if (article is null)
            return;
        vipShopThumbnail.Setup(article.RewardItemType, article.RewardItemId, article.RewardItemQuantity);
        vipShopArticleNameText.Set(article.Name);
        vipShopPrice.Setup(article.PaymentItemQuantity, article.PaymentItemType, article.PaymentItemId);
    }

    // A Swap Shop below has no patrons' shelf to go back to.
    void GoToShop()
    {
        // Only the last shop among the open views is considered, and its menu types must be
        // exactly the one entry, shop. With a second type, or with no shop open, a new shop is
        // pushed. Both ways select vipShopMenuId, through SelectMenuId on a pop and
        // FirstSelectMenuId on a push.
        if (ViewDirector.Views.LastOrDefault(view => view.Name == TownShopTopLayer.ViewName)?.Properties
            is ShopTopProperties { MenuTypes: [ShopMenuType.shop] })
            ViewDirector.PopTo(TownShopTopLayer.ViewName, properties: new PopToShopTopProperties { SelectMenuId = vipShopMenuId });
        else
            ViewDirector.Push(
                TownShopTopLayer.ViewName, new ShopTopProperties { MenuTypes = [ShopMenuType.shop], FirstSelectMenuId = vipShopMenuId });
    }
}
