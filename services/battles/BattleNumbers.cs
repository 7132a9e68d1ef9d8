/*
 * Loads the sheets once into lookups by song id and by state id, and into two plain lists of
 * lines.
 */
namespace Korvane.Services.Battles;

/// <summary>The sheets in numbers/: what decides a fight but is no business of the client, and so is not in the game data.</summary>
static class BattleNumbers
{
    /// <summary>
    /// One line can name several songs, which then share a single SongKind. A song id that is named
    /// twice makes ToDictionary throw.
    /// </summary>
    public static readonly IReadOnlyDictionary<long, SongKind> Songs = (
        from line in Sheets.Read("SongKinds")
        let kind = new SongKind(
            Enum.Parse<SongTarget>(line["Target"]), line.Whole("Hits"), line.Share("Power"), line.Share("Pierce"), line.Whole("StateId"),
            line.Share("Chance"), line.Share("Heal"), line.Whole("Breath"), line.Whole("Clears") == 1)
        from id in line.Ids("Songs")
        select (Id: (long)id, Kind: kind)).ToDictionary(song => song.Id, song => song.Kind);

    public static readonly IReadOnlyDictionary<int, StateKind> States = Sheets.Read("States")
        .Select(line => new StateKind(
            line.Whole("StateId"), Enum.Parse<StateFamily>(line["Family"]), line.Number("Value"), line.Whole("Turns")))
        .ToDictionary(state => state.Id);

    public static readonly IReadOnlyList<Sheet.Line> OpponentLevels = Sheets.Read("OpponentLevels");

    public static readonly IReadOnlyList<Sheet.Line> OpponentRoles = Sheets.Read("OpponentRoles");

    /// <summary>
    /// Turns a percentage into a fraction: 35 becomes 0.35. The Value of a state is read with
    /// Number instead, so it is not divided.
    /// </summary>
    static double Share(this Sheet.Line line, string column) => line.Number(column) / 100;
}
