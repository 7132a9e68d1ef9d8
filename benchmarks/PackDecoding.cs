/*
 * Builds one pack, then times MasterDataManager.Load on it against PassOver, which walks the same
 * tables with a PackReader and drops each value. Run passes when the best load takes at most twice
 * the best bare pass. The column kinds are taken from the schema beforehand, so that this work is
 * timed on neither side.
 */
using Korvane.Content;
using MasterData;

namespace Korvane.Benchmarks;

/// <summary>The real game-data pack into rows, against a bare pass that makes the same reader calls and keeps nothing.</summary>
static class PackDecoding
{
    const int Rounds = 300;
    const double Target = 2;

    public static bool Run()
    {
        var pack = TableSource.BuildPack(Tour.FrameClock.Day);
        var tables = PackSchema.Tables.Select(table => (table.Key, table.Value.Select(column => column.Kind).ToArray())).ToArray();

        var (ours, bare) = Stopwatches.Best(Rounds, () => MasterDataManager.Load(pack), () => PassOver(new PackReader(pack), tables));
        Console.WriteLine(
            $"Decoding a {pack.Length / 1e6:F1} MB pack: {ours / bare:F2} times a bare pass (at most {Target}); {ours:F1} ms");
        return ours / bare <= Target;
    }

    static void PassOver(PackReader reader, (string Name, ColumnKind[] Columns)[] tables)
    {
        foreach (var (name, columns) in tables)
        {
            for (var rows = reader.BeginTable(name); rows > 0; rows--)
            {
                // Rows lie one after another, so each column must be read in schema order, even
                // though nothing is kept.
                foreach (var kind in columns)
                {
                    // The arms share the type long; a kind not named here is read as a date.
                    _ = kind switch
                    {
                        ColumnKind.Int => reader.Int(),
                        ColumnKind.Long => reader.Long(),
                        ColumnKind.Float => (long)reader.Float(),
                        ColumnKind.Bool => reader.Bool() ? 1 : 0,
                        ColumnKind.String => reader.String().Length,
                        _ => reader.Date().Ticks,
                    };
                }
            }
        }
    }
}
