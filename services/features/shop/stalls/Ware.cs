/*
 * Gathers the articles of the stalls from a sheet and two tables into one form, with price, limit
 * and conditions. All joins the three sources; Shelf takes a stall's share of them and asks
 * PricesOf for the price of the next purchase. Where a ware has steps, that price depends on how
 * often it was bought in the current period.
 */
namespace Korvane.Services;

enum LimitPeriod { Ever, Day, Week, Month, Term }

/// <summary>An article of a stall.</summary>
sealed record Ware(int Id, int StallId, Goods[] Goods, Goods[] Prices)
{
    /// <summary>
    /// Row 7 becomes ware 5007. The id is the key of the player's counts and of the lookup in Buy,
    /// so it must be unique across the three sources.
    /// </summary>
    const int FirstPatronWareId = 5000;

    static readonly Ware[] Listed = [.. Sheets.Read("Wares").Select(Read)];

    /// <summary>
    /// The order matters: Shelf shuffles the stock as it comes from here, so moving wares changes
    /// the day's draw.
    /// </summary>
    public static IEnumerable<Ware> All =>
        [.. Tables.ShopVipArticle.Select(Read), .. Listed, .. Tables.ShopEquipmentFragmentExchangeRate.Select(Read)];

    /// <summary>0 for no limit.</summary>
    public int Limit { get; init; }

    public LimitPeriod Per { get; init; }
    public bool IsDrawn { get; init; }
    public bool IsForVideo { get; init; }
    public int Patron { get; init; }
    public int Discount { get; init; }
    public int Picture { get; init; }
    public ShopPriceVariationDetail[] Steps { get; init; } = [];
    public Func<LanguageType, string> Name { get; init; } = _ => "";
    public Words Text { get; init; } = new("", "");

    /// <summary>
    /// A ware without prices is free too, as Prices.All is true for an empty array.
    /// </summary>
    public bool IsFree => !IsForVideo && Prices.All(price => price.Quantity == 0);

    /// <param name="number">Counts from 1; beyond the last step, that step's price stays.</param>
    public Goods[] PricesOf(int number) => Steps is []
        ? Prices
        : [Prices[0] with { Quantity = (Array.Find(Steps, step => number <= step.to) ?? Steps[^1]).quantity }, .. Prices[1..]];

    static Ware Read(Sheet.Line line)
    {
        // Where there are steps, the end of the last becomes the Limit and the sheet's own is not
        // read.
        var steps = ReadSteps(line["Steps"]);
        return new(line.Whole("Id"), line.Whole("Stall"), line.Goods(), line.Goods("Price"))
        {
            Limit = steps is [.., var last] ? last.to : line.Whole("Limit"),
            Per = line["Per"] is "" ? LimitPeriod.Ever : Enum.Parse<LimitPeriod>(line["Per"], ignoreCase: true),
            IsDrawn = line["Drawn"] is "yes",
            IsForVideo = line["Video"] is "yes",
            Patron = line.Whole("Patron"),
            Discount = line.Whole("Discount"),
            Picture = line.Whole("Picture"),
            Steps = steps,
            Name = line.Words("Name").In,
            Text = line.Words("Text"),
        };
    }

    /// <summary>
    /// Per stays Ever, so the Limit of 1 means once for good.
    /// </summary>
    static Ware Read(ShopVipArticleData row) => new(
        FirstPatronWareId + row.Id, Stall.PatronsId,
        [new(row.RewardItemType, row.RewardItemId, row.RewardItemQuantity)],
        [new(row.PaymentItemType, row.PaymentItemId, row.PaymentItemQuantity)])
    {
        Limit = 1, Patron = row.RequireVipLevel, Name = language => LocalizationText.In(language, () => row.Name),
    };

    static Ware Read(ShopEquipmentFragmentExchangeRateData row) => new(
        row.Id, Stall.MakersId,
        [new(row.RewardItemType, row.RewardItemId, row.RewardItemQuantity)],
        [new(row.PaymentItemType, row.PaymentItemId, row.PaymentItemQuantity)]);

    static ShopPriceVariationDetail[] ReadSteps(string cell)
    {
        List<ShopPriceVariationDetail> steps = [];
        // "3:10 5:20" gives 1 to 3 for 10 and 4 to 5 for 20. The ends must rise, as a step starts
        // just after the one before it. An empty cell gives no steps.
        foreach (var step in cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(step => step.Split(':')))
            steps.Add(new() { from = 1 + (steps.LastOrDefault()?.to ?? 0), to = int.Parse(step[0]), quantity = int.Parse(step[1]) });
        return [.. steps];
    }
}
