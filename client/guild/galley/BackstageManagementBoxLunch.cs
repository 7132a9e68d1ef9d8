/*
 * Shows one supper in three settings: for use, for sale, or as part of a bulk use. Both setups go
 * through Show, which keeps the supper for the listeners. A click only publishes the supper's id
 * and points; when a message says that a supper was used, the box with that id plays the effect.
 */
using Korvane.Common.Shop;

namespace Pellox.Town.Backstage;

/// <summary>A supper to put into the pot, or to buy.</summary>
public sealed class BackstageManagementBoxLunch : Component
{
    public CommonPushButton button = null!;
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text pointText = null!;
    public Text rateText = null!;
    public Text lockText = null!;
    public Node goLock = null!;
    public Node goUse = null!;
    public Price price = null!;
    public Timeline usedEffect = null!;

    BackstageBoxLunchData lunch = null!;

    public void Setup(BackstageBoxLunchData lunch, TabMode mode)
    {
        Show(lunch, lunch.Possession());
        goLock.SetActive(lunch.IsLocked());
        lockText.Set(lunch.OpenVipLevel);
        // Full colour needs an unlocked supper and, unless it is being bought, at least one in
        // possession.
        button.SetColor(!lunch.IsLocked() && (mode == TabMode.Buy || lunch.Possession() > 0));
        goUse.SetActive(mode == TabMode.Use);
        price.Node.SetActive(mode == TabMode.Buy);
        price.SetupCost(lunch.NeedsItemQuantity, lunch.NeedsItemType, lunch.NeedsItemId);
    }

    /// <summary>
    /// The count is the caller's number, not the stock. The lock, the use mark and the price are
    /// left untouched, and the button is switched off.
    /// </summary>
    public void SetupForBulkUse(BackstageBoxLunchData lunch, long count)
    {
        Show(lunch, count);
        button.Enabled = false;
    }

    protected override void OnCreated()
    {
        // Reads the supper at the click, so a box set up again for another one publishes the new
        // id.
        button.OnClickUp.AddListener(() =>
            TownBroker.Current.Publish(new BackstageManagementBoxLunchMessage(lunch.Id, lunch.RecoveryGaugePoint)));
        TownBroker.Current.Subscribe<BackstageManagementBoxLunchUsedMessage>(message =>
        {
            // Every box hears the message, so each one compares ids, and one out of view stays
            // silent. The supper is read first, so a setup must come before any such message.
            if (message.BoxLunchId != lunch.Id || !IsActiveAndEnabled)
                return;
            usedEffect.Replay();
            SeType.BackstagePresent.Play();
        }).AddTo(this);
    }

    void Show(BackstageBoxLunchData lunch, long quantity)
    {
        this.lunch = lunch;
        thumbnail.Setup(ItemType.consumable_item, lunch.ConsumableItemId, quantity);
        nameText.Value = lunch.ConsumableItem?.Name ?? "";
        // One point counts as one second, so 7200 points are also given as 2 hours.
        pointText.Format(lunch.RecoveryGaugePoint, TimeSpan.FromSeconds(lunch.RecoveryGaugePoint).TotalHours);
        rateText.Node.SetActive(lunch.StatusUpRate > 0);
        // The rate is a fraction: 0.05 is shown as 5. A rate of 0 hides the text altogether.
        rateText.Set(lunch.StatusUpRate * 100);
    }
}
