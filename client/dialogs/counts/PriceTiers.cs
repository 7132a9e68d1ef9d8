namespace Korvane.Common;

/// <summary>What further purchases cost in a table of rising prices. Purchases are numbered from 1.</summary>
public static class PriceTiers
{
    extension(IReadOnlyList<IAddCountMasterData> rows)
    {
        /// <summary>How many purchases the table allows; null if there is no end.</summary>
        public int? Limit => rows.Any(row => row.IsEndless) ? null : rows.Select(row => row.To).DefaultIfEmpty().Max();

        /// <summary>Null beyond the table's end.</summary>
        public int? PriceOf(int number) => rows.FirstOrDefault(row => row.IsEndless || number <= row.To)?.Price;

        public long CalcTotalNeededCount(int bought, int count) =>
            Enumerable.Range(bought + 1, count).Sum(number => (long)(rows.PriceOf(number) ?? 0));

        /// <summary>How many of the next purchases the holding pays for.</summary>
        public int CalcSliderMax(int bought, int most, long holding)
        {
            var count = 0;
            while (count < most && rows.PriceOf(bought + count + 1) is { } price && (holding -= price) >= 0)
                count++;
            return count;
        }
    }

    extension(IAddCountMasterData row)
    {
        public bool IsEndless => row.To == AddCountConstants.InfiniteToCount;
    }
}

public static class AddCountConstants
{
    public const int InfiniteToCount = 0;
}
