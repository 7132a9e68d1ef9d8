using Korvane.Content;
using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>Gives a test game data: the real tables, or a few rows of its own.</summary>
public static class GameData
{
    public static byte[] RealPack => field ??= TableSource.BuildPack(FrameClock.Day);

    /// <summary>Loads the tables and texts of the content folder, as the boot does.</summary>
    public static MasterDataManager UseReal() => Load(RealPack);

    /// <summary>As the services deliver them on that game day.</summary>
    public static MasterDataManager UseReal(DateOnly day) => Load(BuiltContent.Almanac.PackFor(day) ?? RealPack);

    /// <summary>Loads only the given sheets, such as ("Medal", "Id;Name\n1;Gold"). A sheet named "texts" holds client texts.</summary>
    public static MasterDataManager Use(params (string Table, string Rows)[] sheets) => Load(Pack(sheets));

    /// <summary>Loads the real tables with some of their sheets written otherwise.</summary>
    public static MasterDataManager UseAmended(params (string Table, Func<string, string> Amend)[] amendments)
    {
        var tables = TableSource.ReadTables();
        foreach (var (table, amend) in amendments)
        {
            var index = Array.FindIndex(tables, sheet => Path.GetFileNameWithoutExtension(sheet.Name) == table);
            tables[index] = new(tables[index].Name, amend(Sources.ReadText(tables[index].Name)));
        }
        return Load(TableSource.BuildPack(tables, TableSource.ReadTexts(), FrameClock.Day));
    }

    public static byte[] Pack(params (string Table, string Rows)[] sheets)
    {
        var byKind = sheets.ToLookup(sheet => sheet.Table == "texts", sheet => new Sheet(sheet.Table + ".csv", sheet.Rows));
        return TableSource.BuildPack(byKind[false], byKind[true], FrameClock.Day);
    }

    static MasterDataManager Load(byte[] pack)
    {
        MasterDataHelper.LoadTablesAll(pack);
        return MasterDataManager.Current;
    }
}
