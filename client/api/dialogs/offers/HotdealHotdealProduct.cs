/*
 * Wraps a hot deal's raw fields in typed properties, tracks its badge, and hands arrays of deals
 * to the HotdealEntity.
 */
namespace Korvane.Network.Apis;

public partial class HotdealHotdealProduct
{
    public int Id => player_hotdeal_history_id;
    public string Name => LocalizationText.GetFromObjects(name);
    public string Comment => comment;
    public ShopPaymentItem PaymentItem => payment_item;
    public ItemEntity[] HotdealItems => hotdeal_items;
    public HotdealTriggerType TriggerType => (HotdealTriggerType)trigger_type;
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    /// <summary>
    /// Kept on the client and true for each new instance; RemoveBadge is the one way to clear it.
    /// </summary>
    public bool IsNew { get; private set; } = true;

    public void RemoveBadge() => IsNew = false;
}

public static class HotdealHotdealProductExtentions
{
    /// <summary>
    /// Returns the same array, even when no HotdealEntity is there to take the deals.
    /// </summary>
    public static HotdealHotdealProduct[] ToHotdealEntity(this HotdealHotdealProduct[] addHotdeals, bool isSuppress)
    {
        EntityRepository.Get<HotdealEntity>()?.AddHotdeals(addHotdeals, isSuppress);
        return addHotdeals;
    }
}
