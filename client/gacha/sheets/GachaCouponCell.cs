using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

public sealed class GachaCouponCell : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text categoryText = null!;
    public Text effectText = null!;
    public Text descriptionText = null!;
    public Text timeLimitText = null!;
    public CommonPushButton useButton = null!;
    public CommonPushButton cancelButton = null!;

    ConsumableItemData? coupon;

    long Possession => ItemType.consumable_item.ToPossession(coupon!.Id);

    /// <summary>The key of the text that says why it cannot be used.</summary>
    string? Obstacle => !coupon!.EndAt.IsDefault() && coupon.EndAt < ServerDateTime.Now ? "gacha.coupon.expired"
        : Possession <= 0 ? "gacha.coupon.none"
        : null;

    /// <summary>It hides for an item that there is none of.</summary>
    public void Setup(int itemId, int useCouponItemId)
    {
        coupon = MasterDataManager.Current.ConsumableItem.FirstOrDefault(itemId);
        Node.SetActive(coupon is not null);
        if (coupon is null)
            return;
        var isLucky = coupon.EffectType == ConsumableItemEffectType.gacha_lucky_item;
        thumbnail.Setup(ItemType.consumable_item, itemId, Possession);
        (nameText.Value, descriptionText.Value) = (coupon.Name, coupon.Description);
        categoryText.Value = coupon.EffectType.ToCategoryName();
        effectText.Value = LocalizationText.Format(isLucky ? "gacha.coupon.lucky" : "gacha.coupon.effect", coupon.EffectValue);
        timeLimitText.SetOrHide(coupon.EndAt.IsDefault() ? null : coupon.EndAt);
        useButton.Node.SetActive(itemId != useCouponItemId);
        cancelButton.Node.SetActive(itemId == useCouponItemId);
        useButton.SetColor(Obstacle is null);
    }

    protected override void OnCreated()
    {
        cancelButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickUseCouponMessage(coupon!.Id, IsUse: false)));
        useButton.OnClickUp.AddListener(() =>
        {
            if (Obstacle is { } key)
                this.ShowLocalizedToast(key);
            else
                TownBroker.Current.Publish(new ClickUseCouponMessage(coupon!.Id, IsUse: true));
        });
    }
}
