namespace Korvane.Services;

sealed record TombolaLot(Goods Prize, int Count, bool IsTop);

/// <summary>A row of tubs, each of which is drawn empty, or left for the next.</summary>
sealed class Tombola(Sheet.Line line)
{
    public static List<Tombola> All { get; } = Sheets.Read("Tombolas").ConvertAll(line => new Tombola(line));

    public int Id { get; } = line.Whole("Id");
    public bool IsSeasonal { get; } = line["Seasonal"] != "";
    public Goods[] Prices { get; } = line.Goods("Prices");
    public int MostDraws { get; } = line.Whole("MostDraws");
    public ResetConditionType ResetCondition { get; } = Enum.Parse<ResetConditionType>(line["Reset"]);
    public bool IsEndless { get; } = line["Endless"] != "";
    public int ExchangeMenuId { get; } = line.Whole("Exchange");

    public TombolaLot[][] Tubs { get; } = [..
        from row in Sheets.Read("TombolaLots")
        where row["Tombola"] == line["Id"]
        group new TombolaLot(row.Goods()[0], row.Whole("Count"), row["Top"] != "") by row["Tub"] into tub
        select tub.ToArray()];

    public string NameKey => $"tombola.name.{Id}";
    public DateTimeOffset EndAt => IsSeasonal ? GachaTerm.SeasonEnd : default;

    public static IEnumerable<Tombola> OpenTo(Call call) =>
        All.Where(tombola => call.Player.SeesEvents && (!tombola.IsSeasonal || GachaTerm.IsInSeason(call.Now)));

    /// <summary>The one that a request names.</summary>
    public static Tombola Named(int id, Call call) =>
        OpenTo(call).FirstOrDefault(tombola => tombola.Id == id) ?? throw new Refusal("Korvane.LimitedGacha.OutOfTermError");

    /// <summary>Tubs count from 1.</summary>
    public TombolaLot[] Tub(int number) => Tubs[Math.Min(number, Tubs.Length) - 1];

    public bool HasTubAfter(int number) => IsEndless || number < Tubs.Length;

    /// <summary>What the player has, perhaps from an earlier season, and cannot have twice counts as drawn.</summary>
    public TombolaCard CardOf(Player player)
    {
        var cards = IsSeasonal ? player.Season.TombolaCards : player.TombolaCards;
        var card = cards.GetValueOrDefault(Id) ?? (cards[Id] = new());
        foreach (var (place, lot, _) in Contents(card).Where(entry => player.HasTheOnly(entry.Lot.Prize)))
            card.Drawn[place] = lot.Count;
        return card;
    }

    /// <summary>The lots of the player's tub, by their places, with how many of each are still in it.</summary>
    public (int Place, TombolaLot Lot, int Left)[] Contents(TombolaCard card) =>
        [.. Tub(card.Tub).Select((lot, place) => (place, lot, lot.Count - card.Drawn.GetValueOrDefault(place)))];
}

/// <summary>How far one player has got with one tombola.</summary>
public sealed class TombolaCard
{
    public int Tub { get; set; } = 1;

    /// <summary>How many of each lot, by its place in the tub.</summary>
    public Dictionary<int, int> Drawn { get; set; } = [];

    public void GoToNextTub() => (Tub, Drawn) = (Tub + 1, []);
}

sealed partial class Player
{
    public Dictionary<int, TombolaCard> TombolaCards { get; init; } = [];
    public List<Drawn> TombolaHistory { get; init; } = [];
}

sealed partial class Season
{
    public Dictionary<int, TombolaCard> TombolaCards { get; init; } = [];
}
