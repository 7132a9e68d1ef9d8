/*
 * Holds the stalls, read once from a sheet, and decides until when one is up and for whom it
 * opens. These are separate questions: Named and IsUp ask only about the time, so a caller that
 * sells must ask IsOpenTo as well.
 */
namespace Korvane.Services;

/// <summary>A shelf of the Shop or the Swap Shop.</summary>
sealed class Stall(Sheet.Line line)
{
    /// <summary>
    /// Ware puts the wares of two tables on these stalls, so the Stalls sheet must hold both ids
    /// for them to be sold.
    /// </summary>
    public const int PatronsId = 5001, MakersId = 16;

    /// <summary>
    /// When the day number divides by 4, the tide ends 3 days on. With remainder 3 it ends today,
    /// 16 hours after the day's start, and the stall stays closed until the next day begins.
    /// </summary>
    const int TideDays = 4;
    static readonly TimeSpan TideTurnsAfter = TimeSpan.FromHours(16);

    public static IReadOnlyList<Stall> All { get; } = [.. Sheets.Read("Stalls").Select(line => new Stall(line))];

    public int Id { get; } = line.Whole("Id");
    public ShopMenuType Type { get; } = Enum.Parse<ShopMenuType>(line["Type"]);
    public ShopArticleDisplayType Display { get; } = Enum.Parse<ShopArticleDisplayType>(line["Display"]);
    public ShopCatalogType Catalog { get; } = Enum.Parse<ShopCatalogType>(line["Catalog"]);
    public int Rank { get; } = line.Whole("Rank");
    public int Patron { get; } = line.Whole("Patron");
    public int Slots { get; } = line.Whole("Slots");
    public int Picture { get; } = line.Whole("Picture");
    public Words Name { get; } = line.Words("Name");
    public Words Cry { get; } = line.Words("Cry");

    public bool Renews => Slots > 0;

    /// <summary>Refuses the call if the stall has closed.</summary>
    public static Stall Named(int id, Call call) =>
        All.FirstOrDefault(stall => stall.Id == id && stall.IsUp(call.Now)) ?? throw new Refusal("Korvane.Shop.OutOfPeriodMenuError");

    /// <summary>
    /// Without an end the comparison with null is false, so the stall is up; at the very moment of
    /// its end it is closed.
    /// </summary>
    public bool IsUp(DateTimeOffset now) => !(EndAt(now) <= now);

    public bool IsOpenTo(Player player) =>
        player.HasOpened(Type.ToLockKey()) && player.Rank >= Rank && player.PatronLevel >= Patron;

    /// <summary>The first moment at which it is closed; none if it stays.</summary>
    public DateTimeOffset? EndAt(DateTimeOffset now) => line["Term"] switch
    {
        "tide" => now.DayStart.AddDays(TideDays - 1 - now.GameDate.DayNumber % TideDays) + TideTurnsAfter,
        "season" => Tables.LimitedMissionSchedule[0].EndAt,
        _ => null,
    };
}
