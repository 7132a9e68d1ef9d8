/*
 * Holds the offers and stores the ids of those that are no longer new. The constructor reads these
 * ids back to clear badges, and OpenManually clears one and saves. Additions, openings and
 * purchases are announced on the broker.
 */
namespace Korvane.Network.Entities;

/// <summary>Offers that are open for a short while. Which of them the player has looked at outlasts the game.</summary>
public sealed class HotdealEntity : Entity<HotdealEntity>
{
    readonly List<HotdealHotdealProduct> hotdeals;

    public HotdealEntity(HotdealHotdealProduct[] deals)
    {
        hotdeals = [.. deals];
        // Stored ids without a deal are passed over: with deals 1, 2, 3 and stored ids 2, 9, only
        // deal 2 loses its badge.
        foreach (var deal in deals.IntersectBy(ReadOpenHotdeals(), deal => deal.Id))
            deal.RemoveBadge();
    }

    public IReadOnlyList<HotdealHotdealProduct> Hotdeals => hotdeals;

    public static int[] ReadOpenHotdeals() => StoredLists.ReadArray<int>(PlayerPrefsKeys.Hotdeals);

    public static void PublishUpdateMessage(int id) => Broker.Default.Publish(new UpdateHotdealEntityMessage(id));

    /// <param name="isSuppress">Makes the popup wait until the sender's own presentation is over.</param>
    public void AddHotdeals(HotdealHotdealProduct[] deals, bool isSuppress)
    {
        // Sent before the updates below, so that the popup is already held back when they arrive.
        if (isSuppress)
            Broker.Default.Publish(new SuppressHotdealMessage(IsSuppress: true));
        foreach (var deal in deals.OrderBy(deal => deal.Id))
        {
            hotdeals.ReplaceOrAdd(deal, held => held.Id);
            PublishUpdateMessage(deal.Id);
        }
    }

    public void OpenManually(int id)
    {
        Broker.Default.Publish(new OpenManuallyHotdealMessage(id));
        hotdeals.FirstWith(deal => deal.Id, id)?.RemoveBadge();
        // Must follow RemoveBadge, as the save picks the deals that are not new.
        SaveOpenHotdeals();
    }

    public void Purchased(int id)
    {
        if (hotdeals.RemoveAll(deal => deal.Id == id) > 0)
            Broker.Default.Publish(new ClearPurchasedHotdealMessage(id));
    }

    /// <summary>
    /// Rewrites the whole list from the deals now held, so ids of purchased ones drop out at the
    /// next save.
    /// </summary>
    public void SaveOpenHotdeals() =>
        StoredLists.WriteArray(PlayerPrefsKeys.Hotdeals, hotdeals.Where(deal => !deal.IsNew).Select(deal => deal.Id));
}
