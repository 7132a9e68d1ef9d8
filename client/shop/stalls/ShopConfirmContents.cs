/*
 * Shows one thing about to be bought. Each Setup turns its source, a shop article or a guild meal,
 * into a reward and its payment items, which Show stores together with the texts.
 * UpdatePurchaseCount then draws the thumbnail and the prices from that stored pair. Setup does
 * not do this itself, so UpdatePrices or UpdatePurchaseCount has to follow it.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>One thing for sale: what it is, how many the player has, and what it costs.</summary>
public sealed class ShopConfirmContents : Component
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public NameShort nameShort = null!;
    public Text descriptionText = null!;
    public Text possessionText = null!;
    public SaleTags saleTags = null!;
    public CommonSalesPeriod period = null!;
    public CommonPushButton itemDetailButton = null!;

    /// <summary>One for each thing that it may be paid with.</summary>
    public List<Price> prices = [];

    ShopPaymentItem[] paymentItems = [];
    ItemEntity reward = new();

    public void Setup(ShopConfirmArticle confirmArticle)
    {
        Show(confirmArticle.Article.RewardItem, confirmArticle.Article.payment_items);
        saleTags.Setup(confirmArticle.Article);
        period.Setup(confirmArticle.EndAt);
    }

    /// <summary>A meal for the guild's stew pot.</summary>
    public void Setup(BackstageBoxLunchData lunch)
    {
        // Without a meal nothing is touched, and the view keeps what it showed before.
        if (lunch.ConsumableItem is not { } meal)
            return;
        Show(
            new() { type = (int)ItemType.consumable_item, id = meal.Id, quantity = 1 },
            [new() { item_type = (int)lunch.NeedsItemType, item_id = lunch.NeedsItemId, quantity = lunch.NeedsItemQuantity }]);
        // The tags and the period may still be showing from an article, and a meal has neither.
        saleTags.Node.SetActive(false);
        period.Hide();
    }

    /// <summary>
    /// An empty list counts as short, which also covers the time before the first Setup. The count
    /// given to UpdatePurchaseCount plays no part in the answer.
    /// </summary>
    public bool IsShortage() => paymentItems is [] || paymentItems.Any(payment => payment.IsShortage);

    public void UpdatePrices() => UpdatePurchaseCount(1);

    public void UpdatePurchaseCount(int count)
    {
        itemThumbnail.Setup(reward.ItemType, reward.id, reward.quantity * count);
        // Runs over the price views, not the payments: with three views and two payments the third
        // view is hidden.
        foreach (var (index, price) in prices.Index())
        {
            var payment = paymentItems.ElementAtOrDefault(index);
            price.Node.SetActive(payment is not null);
            // The cast comes before the multiplication, as an int would overflow: 300,000 times
            // 10,000 is 3,000,000,000, above the int limit of 2,147,483,647.
            if (payment is not null)
                price.SetupCost((long)payment.quantity * count, payment.ItemType, payment.item_id);
        }
    }

    protected override void OnCreated() => itemDetailButton.OnClickUp.AddListener(() =>
    {
        // Show leaves the button visible only for a sub_unit_fragment, whose id is looked up here
        // as that of a sub unit. The reward is read at the click, so one listener serves each
        // later Setup. If no avatar is found, nothing opens.
        if (MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(reward.id)?.FirstAvatar is { } avatar)
            ViewDirector.Current
                .Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.Id });
    });

    void Show(ItemEntity item, ShopPaymentItem[] payments)
    {
        (reward, paymentItems) = (item, payments);
        nameShort.Setup(item.ItemType.ToName(item.id), activeStar: false);
        descriptionText.Set(item.ItemType.ToDescription(item.id));
        possessionText.Set(item.ItemType.ToPossession(item.id));
        itemDetailButton.Node.SetActive(item.ItemType == ItemType.sub_unit_fragment);
    }
}
