/*
 * Supplies the card side of the shared shop. It requests the card's list, turns the menus and
 * articles into the models that OnList takes, and checks a purchase through the base class's
 * Checkout. IsCreditCard goes along to both the product lookup and Checkout.
 */
using Korvane.Purchase;

namespace Korvane.Town.RealMoneyShop;

/// <summary>Sells by card, at the server's prices.</summary>
public sealed class TownCreditCardShopLayer : RealMoneyShopLayer
{
    public CommonPushButton historyButton = null!;
    public CommonPushButton cardManagementButton = null!;

    protected override bool IsCreditCard => true;

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        EntityRepository.GetOrNull<HomeEntity>()?.UpdateCreditCardShopTimestamp();
        historyButton.OnClickUp.AddListener(() => ViewDirector.Push("TownCreditCardHistory"));
        cardManagementButton.OnClickUp.AddListener(PurchaseManager.OpenCreditCardManagement);
    }

    protected override void OnLayerAppearOnce()
    {
        // The base call comes first, so the list is requested and the general Resume is called
        // before the card's own.
        base.OnLayerAppearOnce();
        PurchaseManager.ResumeCreditCard(this);
    }

    protected override void RequestList() => this.Send(new CreditCardShopListRequest(), answer => OnList(answer.menus.Select(menu =>
        new RealMoneyShopMenuModel(menu.menu_id, menu.name, menu.Comment, menu.resource_id, [.. menu.articles.Select(Model)]))));

    /// <summary>
    /// Sends the product id alone, with no price or currency from the client.
    /// </summary>
    protected override void SendCheck(RealMoneyShopLineupModel lineup) =>
        Checkout.Check(new CreditCardShopCheckRequest { product_id = lineup.ProductId });

    static RealMoneyShopLineupModel Model(CreditCardShopArticle article) => new(article);
}
