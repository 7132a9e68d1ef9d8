namespace Korvane.Services;

/// <summary>A performer whom one of the townsfolk offers. The offers follow from the day, so none is kept.</summary>
sealed class FairOffer
{
    const int ADay = 48;
    const long FirstTokenId = 7_000_000;

    FairOffer(int number, DateTimeOffset dayStart)
    {
        Id = dayStart.GameDate.DayNumber % 10_000 * 100 + number;
        var dice = new Random(Id);
        // Whoever only ever gets a Small Flame cannot change troupes.
        var unit = dice.Pick(Array.FindAll(Tables.SubUnit, kind => kind.IsAwaken));
        Performer = Troupes.Seasoned(Id, unit.Id, share: dice.NextDouble(), dayStart, dice);
        Performer.Busker = new()
        {
            TokenId = FirstTokenId + Id,
            Level = 1 + dice.Next(Performer.Billing * 2) % Tables.EarnLevel.Length,
            Breath = dice.Next(CommonSettingType.token_energy_initial_value.ToValue()),
        };
        Rate = Tables.MarketplaceRate[number % 3 == 0 ? 1 : 0];
        Price = Math.Max(Rate.SellPriceLowerLimit, (int)(TransferFair.WorthOf(Performer, Rate) * (0.9 + dice.NextDouble() / 2)) / 5 * 5);
        Seller = dice.Pick(Townsfolk.People);
        ListedAt = dayStart.AddMinutes(-dice.Next(3 * 24 * 60));
        // The townsfolk buy from each other too.
        GoneAt = dayStart.AddMinutes(number % 4 == 0 ? dice.Next(24 * 60) : 24 * 60);
    }

    public int Id { get; }
    public Performer Performer { get; }
    public MarketplaceRateData Rate { get; }
    public int Price { get; }
    public Townsperson Seller { get; }
    public DateTimeOffset ListedAt { get; }
    public DateTimeOffset GoneAt { get; }

    public MarketplaceProduct Record => TransferFair.Describe(Id, Performer, Rate, Price, ListedAt);

    /// <summary>Also those that have gone since the morning.</summary>
    public static IEnumerable<FairOffer> Today(Call call) =>
        Enumerable.Range(1, ADay).Select(number => new FairOffer(number, call.Now.DayStart));

    public static FairOffer Named(int id, Call call) =>
        Find(id, call) is { } offer && offer.IsUp(call) ? offer : throw new Refusal("Korvane.Marketplace.SoldOutError");

    public static FairOffer? OfToken(long tokenId, Call call) => Find(tokenId - FirstTokenId, call);

    public bool IsUp(Call call) => call.Now < GoneAt && !call.Player.Today.TransferIds.Contains(Id);

    static FairOffer? Find(long id, Call call) =>
        id % 100 is > 0 and <= ADay && new FairOffer((int)(id % 100), call.Now.DayStart) is var offer && offer.Id == id ? offer : null;
}

public sealed partial class Today
{
    /// <summary>The offers of the Transfer Fair that the player has taken.</summary>
    public HashSet<int> TransferIds { get; init; } = [];
}
