namespace Korvane.Services;

enum Gratis { None, Daily, Video }

enum Promise { None, Gold, Featured }

/// <summary>A button of an audition, or one of its steps.</summary>
sealed record Offer(int Id, int Calls, Goods[] OwnPrices, Goods[] Prices, Gratis Gratis, Promise Promise, Goods? Extra, int Least);

sealed record Tier(int Calls, double Percent, Goods? Consolation, Goods[] Always);

/// <summary>Something to call from, as the sheets describe it. What a player has done there is an <see cref="AuditionCard"/>.</summary>
sealed class Audition(Sheet.Line line)
{
    public static List<Audition> All { get; } = Sheets.Read("Auditions").ConvertAll(line => new Audition(line));

    public int Id { get; } = line.Whole("Id");
    public int MenuId { get; } = line.Whole("Menu");
    public GachaType Type { get; } = Enum.Parse<GachaType>(line["Type"]);
    public GachaPickupType PickupType { get; } = Enum.Parse<GachaPickupType>(line["Pickup"]);
    public bool IsSeasonal { get; } = line["Seasonal"] != "";
    public Goods[] Featured { get; } = line.Goods("Featured");
    public bool CountsAttendance { get; } = line["Attendance"] != "";
    public int CouponId { get; } = line.Whole("Coupon");

    /// <summary>How often it can be played through; 0 for ever.</summary>
    public int Limit { get; } = line.Whole("Limit");

    public int PropSetId { get; } = line.Whole("PropSet");
    public int ShopMenuId { get; } = line.Whole("Shop");
    public int ExchangeMenuId { get; } = line.Whole("Exchange");
    public int EventId { get; } = line.Whole("Event");

    public Sheet.Line[] Odds { get; } = [.. Sheets.Read("AuditionOdds").Where(row => row["Pool"] == line["Pool"])];
    public Sheet.Line[] Displays { get; } = [.. Sheets.Read("AuditionDisplays").Where(row => row["Menu"] == line["Menu"])];
    public SharedBox[] Boxes { get; } = [.. RowsOf(line, "AuditionBoxes").Select(row => new SharedBox(row))];

    public Offer[] Offers { get; } = [.. RowsOf(line, "AuditionOffers").Select(row => new Offer(
        row.Whole("Id"), row.Whole("Calls"), row.Goods("Own"), row.Goods("Prices"), Choice<Gratis>(row["Gratis"]),
        Choice<Promise>(row["Promise"]), OneOrNone(row, "Extra"), row.Whole("Least")))];

    public Tier[] Tiers { get; } = [.. RowsOf(line, "AuditionTiers").Select(row =>
        new Tier(row.Whole("Calls"), row.Number("Percent"), OneOrNone(row, "Consolation"), row.Goods("Always")))];

    public string NameKey => $"gacha.name.{Id}";
    public DateTimeOffset EndAt => IsSeasonal ? GachaTerm.SeasonEnd : default;
    public bool HasSteps => Type is GachaType.stepup_gacha or GachaType.duplication_gacha;

    /// <summary>It always brings the same, and so has no odds to show.</summary>
    public bool IsCertain => Odds is [var only] && only["Lot"] == Lot.FeaturedWord;

    public bool IsOpen(DateTimeOffset now) => !IsSeasonal || GachaTerm.IsInSeason(now);

    /// <summary>The auditions of the menu that a request names.</summary>
    public static IEnumerable<Audition> OfMenu(int menuId, GachaType type, Call call) =>
        All.FindAll(audition => audition.MenuId == menuId && audition.Type == type && audition.IsOpen(call.Now)) is [_, ..] found
            ? found
            : throw OutOfTerm();

    /// <summary>The one that a request names.</summary>
    public static Audition Named(int id, GachaType type, Call call) =>
        All.Find(audition => audition.Id == id && audition.Type == type && audition.IsOpen(call.Now)) ?? throw OutOfTerm();

    public Offer OfferNamed(int id) => Array.Find(Offers, offer => offer.Id == id) ?? throw Refusal.Impossible($"There is no offer {id}.");

    /// <summary>Lineups count from 1, one for each that can be featured. Where nothing is featured there is one lineup, without.</summary>
    public Goods? FeaturedIn(int lineup) => lineup < 1 || lineup > Math.Max(1, Featured.Length)
        ? throw Refusal.Impossible($"There is no lineup {lineup}.")
        : Featured is [] ? null : Featured[lineup - 1];

    public IEnumerable<int> Lineups => Enumerable.Range(1, Math.Max(1, Featured.Length));

    static Refusal OutOfTerm() => new("Korvane.Gacha.OutOfTermError");

    static IEnumerable<Sheet.Line> RowsOf(Sheet.Line audition, string sheet) =>
        Sheets.Read(sheet).Where(row => row["Audition"] == audition["Id"]);

    static Goods? OneOrNone(Sheet.Line row, string column) => row.Goods(column) is [var goods] ? goods : null;

    static T Choice<T>(string cell) where T : struct, Enum => cell is "" ? default : Enum.Parse<T>(cell, ignoreCase: true);
}
