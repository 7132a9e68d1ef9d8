namespace Korvane.Engine;

/// <summary>Where layouts get their words. The game plugs its text table in.</summary>
public static class Texts
{
    public static Func<string, string> Lookup { get; private set; } = key => key;

    /// <summary>Grows whenever the words change, so that what was hidden meanwhile can tell.</summary>
    public static int Version { get; private set; }

    /// <summary>On while a layout is drawn without its code.</summary>
    public static bool ShowsSamples { get; set; }

    /// <summary>Call again when the language or the table has changed.</summary>
    public static void Use(Func<string, string> lookup)
    {
        Lookup = lookup;
        Version++;
    }
}
