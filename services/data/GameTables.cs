namespace Korvane.Services;

static class GameTables
{
    /// <summary>Within a handler, the game data that the services deliver, whatever the client has loaded.</summary>
    public static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>The row that a request names.</summary>
    public static T Row<T>(this IEnumerable<T> rows, int id) where T : class, IMasterData =>
        rows.FirstOrDefault(id) ?? throw Refusal.Impossible($"There is no {typeof(T).Name} {id}.");

    public static T Draw<T>(this Random dice, IReadOnlyList<T> rows, Func<T, double> weight)
    {
        var left = dice.NextDouble() * rows.Sum(weight);
        return rows.SkipLast(1).FirstOrDefault(row => (left -= weight(row)) < 0, rows[^1]);
    }

    public static T Pick<T>(this Random dice, IReadOnlyList<T> rows) => rows[dice.Next(rows.Count)];
}
