namespace MasterData;

/// <summary>The client texts that ship with the program, for the screens that come before the pack.</summary>
static class ShippedTexts
{
    static (AssetStore? Store, Dictionary<string, TextRow> Rows) read;

    public static TextRow? Find(string key)
    {
        if (read.Store != BuiltIn.Store)
        {
            var rows = BuiltIn.FileOf(TextTable.BuiltInPath) is null ? [] : TextTable.ReadBuiltIn();
            read = (BuiltIn.Store, rows.DistinctBy(row => row.Key).ToDictionary(row => row.Key));
        }
        return read.Rows.GetValueOrDefault(key);
    }
}
