namespace MasterData;

/// <summary>The client texts as they were when the program was built, for the screens that come before the pack.</summary>
static class ShippedTexts
{
    const string ResourcePrefix = "texts/";

    public static IReadOnlyDictionary<string, (string Japanese, string English)> All { get; } = Read();

    static Dictionary<string, (string, string)> Read()
    {
        Dictionary<string, (string, string)> texts = [];
        var assembly = typeof(ShippedTexts).Assembly;
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.StartsWith(ResourcePrefix, StringComparison.Ordinal)))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            foreach (var line in new Sheet(name, reader.ReadToEnd()).Lines)
                texts.TryAdd(line["key"], (line["ja"], line["en"]));
        }
        return texts;
    }
}
