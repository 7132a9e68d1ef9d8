namespace Korvane.Services;

static class PriceBands
{
    /// <summary>Each further place or try costs what the band of its number says.</summary>
    public static void PayForMore(this Ledger ledger, IAddCountMasterData[] bands, int boughtBefore, int count)
    {
        for (var number = boughtBefore + 1; number <= boughtBefore + Positive(count); number++)
        {
            var band = Array.Find(bands, band => band.From <= number && (band.To == 0 || number <= band.To))
                ?? throw new Refusal(ErrorCodes.UsedUp, "No more can be bought.");
            ledger.Pay(new Goods(band.PriceItemType, band.PriceItemId, band.Price));
        }
    }

    /// <summary>A quantity that a request names.</summary>
    public static int Positive(int quantity) =>
        quantity is > 0 and <= 99_999 ? quantity : throw Refusal.Impossible($"{quantity} is no quantity.");
}
