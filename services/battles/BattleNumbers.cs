using System.Globalization;

namespace Korvane.Services.Battles;

/// <summary>The sheets in numbers/: what decides a fight but is no business of the client, and so is not in the game data.</summary>
static class BattleNumbers
{
    public static readonly IReadOnlyDictionary<long, SongKind> Songs = (
        from line in Read("SongKinds")
        let kind = new SongKind(
            Enum.Parse<SongTarget>(line["Target"]), line.Whole("Hits"), line.Share("Power"), line.Share("Pierce"), line.Whole("StateId"),
            line.Share("Chance"), line.Share("Heal"), line.Whole("Breath"), line.Whole("Clears") == 1)
        from id in line.Ids("Songs")
        select (Id: (long)id, Kind: kind)).ToDictionary(song => song.Id, song => song.Kind);

    public static readonly IReadOnlyDictionary<int, StateKind> States = Read("States")
        .Select(line => new StateKind(
            line.Whole("StateId"), Enum.Parse<StateFamily>(line["Family"]), line.Number("Value"), line.Whole("Turns")))
        .ToDictionary(state => state.Id);

    public static readonly IReadOnlyList<Sheet.Line> OpponentLevels = Read("OpponentLevels");

    public static readonly IReadOnlyList<Sheet.Line> OpponentRoles = Read("OpponentRoles");

    public static double Number(this Sheet.Line line, string column) => double.Parse(line[column], CultureInfo.InvariantCulture);

    public static int Whole(this Sheet.Line line, string column) => (int)line.Number(column);

    public static IEnumerable<int> Ids(this Sheet.Line line, string column) =>
        line[column].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    static double Share(this Sheet.Line line, string column) => line.Number(column) / 100;

    static List<Sheet.Line> Read(string name)
    {
        using var reader = new StreamReader(typeof(BattleNumbers).Assembly.GetManifestResourceStream(name + ".csv")!);
        return new Sheet(name, reader.ReadToEnd()).Lines;
    }
}
