/*
 * Sells without payment by asking the developer. Purchase opens a counter window, Settle turns its
 * answer into orders kept in a JSON file, and Report signs them for the listener given to Init.
 * Until Init has run there is no listener, and results are dropped. An order stays until Consume
 * removes it, so Resume can report a paid one again, for instance after a restart.
 */
using System.Text.Json;
using Korvane.Purchase;

namespace Pellox.Outside;

/// <summary>A store that takes no money. Its orders lie in a file until they are consumed.</summary>
public sealed class DesktopStore : IStoreService
{
    /// <summary>How long it keeps silent after a payment, when asked to, before it reports a failure.</summary>
    const float SilenceSeconds = 5;

    public static readonly TimeSpan PendingTime = TimeSpan.FromMinutes(2);

    IPurchaseListener? listener;
    CounterWindow? window;

    public bool IsAvailable { get; set; } = true;

    public List<StoreOrder> Orders { get; } = Load();

    static string FilePath => Path.Combine(StandIn.Folder, "store-orders.json");

    public void Init(IReadOnlyList<string> productIds, IPurchaseListener listener)
    {
        this.listener = listener;
        // Queued before the products, so the listener is told of the store's state first. An
        // unavailable store sends no product result from here.
        Later(() => listener.OnInitResult(IsAvailable ? StoreCode.Succeeded : StoreCode.Unavailable));
        if (IsAvailable)
            UpdateProducts(productIds);
    }

    /// <summary>
    /// Ids the catalogue does not know come back from Describe as null and are left out of the
    /// result.
    /// </summary>
    public void UpdateProducts(IReadOnlyList<string> productIds) => Later(() => listener?.OnProductResult(
        IsAvailable ? StoreCode.Succeeded : StoreCode.Unavailable, [.. productIds.Select(Describe).OfType<ProductInfo>()]));

    /// <summary>
    /// False means that nothing was begun and no result will follow: a counter window is still
    /// open, or the product is unknown. After true the outcome comes through the listener.
    /// </summary>
    public bool Purchase(string productId, string accountId)
    {
        if (window.IsAlive() || Describe(productId) is not { } product)
            return false;
        // An unconsumed order of the same player and product bars a new one. If it was left
        // pending at 12:00, its PaidAt is 12:02: at 12:01 the answer is PendingExists, at 12:03
        // AlreadyOwned.
        if (!IsAvailable)
            Report(StoreCode.Unavailable);
        else if (Orders.Find(order => order.ProductId == productId && order.AccountId == accountId) is { } open)
            Report(open.PaidAt > ServerDateTime.Now ? StoreCode.PendingExists : StoreCode.AlreadyOwned);
        else
            window = CounterWindow.Open(
                "StoreWindow", product.LocalizedTitle, product.LocalizedPrice, answer => Settle(answer, productId, accountId));
        return true;
    }

    // A real store has an account of its own; here each player has one.
    public void Resume()
    {
        // Pending orders are passed over until their PaidAt is reached. When nothing is paid,
        // nothing is reported.
        if (Orders.FindAll(order => order.AccountId == PlayerEntity.PlayerId && order.PaidAt <= ServerDateTime.Now) is [_, ..] paid)
            Report(StoreCode.Succeeded, paid);
    }

    public void Consume(string productId, string orderId)
    {
        // Both ids must match. The file is written only if an order was removed, so consuming
        // twice does no harm.
        if (Orders.RemoveAll(order => order.OrderId == orderId && order.ProductId == productId) > 0)
            Save();
    }

    static void Later(Action answer) => Timers.After(0, answer, Clock.Unscaled);

    static ProductInfo? Describe(string productId) =>
        BuiltIn.Load<StoreCatalogue>(nameof(StoreCatalogue))!.Find(productId) is { } entry
            ? new(productId, LocalizationText.Format(entry.Title, entry.Amount), "", LocalizationText.Format("PriceFormat", entry.Yen),
                "JPY", entry.Yen)
            : null;

    static List<StoreOrder> Load()
    {
        try
        {
            // A missing file gives an empty list. So does an unreadable one, after a warning, and
            // the next Save then replaces it.
            return SafeFile.ReadOrNull(FilePath) is { } stored ? JsonSerializer.Deserialize<List<StoreOrder>>(stored) ?? [] : [];
        }
        catch (Exception exception) when (exception is JsonException || SafeFile.IsFailure(exception))
        {
            Log.Warning($"{FilePath} could not be read: {exception.Message}");
            return [];
        }
    }

    void Save() => StandIn.Write(FilePath, path => SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(Orders)));

    void Settle(CounterAnswer answer, string productId, string accountId)
    {
        // Silence counts as paid although a failure is reported later; the order lies in the file
        // for Resume to find. Twice places two orders with different ids for one purchase.
        var (code, count) = answer switch
        {
            CounterAnswer.Agree or CounterAnswer.Silence => (StoreCode.Succeeded, 1),
            CounterAnswer.Twice => (StoreCode.Succeeded, 2),
            CounterAnswer.Pending => (StoreCode.Pending, 1),
            CounterAnswer.Deferred => (StoreCode.Deferred, 1),
            CounterAnswer.Cancel => (StoreCode.Canceled, 0),
            _ => (StoreCode.Failed, 0),
        };
        // A pending or deferred order made at 12:00 gets 12:02 and counts as paid from then on,
        // without any further step.
        var paidAt = ServerDateTime.Now + (code == StoreCode.Succeeded ? TimeSpan.Zero : PendingTime);
        List<StoreOrder> placed = [.. Enumerable.Range(0, count)
            .Select(_ => new StoreOrder($"ST-{Guid.NewGuid():N}", productId, accountId, paidAt))];
        Orders.AddRange(placed);
        Save();
        // Orders are handed over only on success. For a pending payment the listener gets the code
        // alone.
        if (answer == CounterAnswer.Silence)
            Timers.After(SilenceSeconds, () => Report(StoreCode.Failed), Clock.Unscaled);
        else
            Report(code, code == StoreCode.Succeeded ? placed : null);
    }

    void Report(StoreCode code, List<StoreOrder>? orders = null) =>
        Later(() => listener?.OnPurchaseResult(code, orders?.ConvertAll(order => order.Sign())));
}
