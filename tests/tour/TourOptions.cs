/*
 * Turns the command line into the mode, names, languages and folder of a tour run. Parse starts
 * from the defaults, eats the arguments from the front, and hands out either the filled options or
 * null. The setters are private, so the choice stands once Parse has returned, though Names
 * remains an open list.
 */
namespace Korvane.Tour;

enum TourMode { Stops, Layouts, Soak, Faults }

/// <summary>What the command line asks for.</summary>
sealed class TourOptions
{
    public const string Usage = """
        Usage: tour [STOP or FEATURE…] [--unload] [--language ja|en] [--out DIR]
               tour --layout [NAME…] [--language ja|en] [--out DIR]
               tour --faults [STOP or FEATURE…] [--language ja|en] [--out DIR]
               tour --soak SEED… [--language ja|en] [--out DIR]

        With --unload only the top two views keep their layers, so that screens are built anew on the way back.
        """;

    public List<string> Names { get; } = [];
    public TourMode Mode { get; private set; }
    public bool Unloads { get; private set; }
    public IReadOnlyList<string> Languages { get; private set; } = GameSession.Languages;
    public string Folder { get; private set; } = Content.Sources.PathOf("artifacts/tour");

    /// <summary>Null if the arguments make no sense.</summary>
    public static TourOptions? Parse(ReadOnlySpan<string> arguments)
    {
        // With no arguments the loop is skipped, which leaves Stops, the enum's first value, no
        // names, and the languages of GameSession.
        var options = new TourOptions();
        while (!arguments.IsEmpty)
        {
            switch (arguments)
            {
                case ["--layout", .. var rest]:
                    options.Mode = TourMode.Layouts;
                    arguments = rest;
                    break;
                case ["--soak", .. var rest]:
                    options.Mode = TourMode.Soak;
                    arguments = rest;
                    break;
                case ["--faults", .. var rest]:
                    options.Mode = TourMode.Faults;
                    arguments = rest;
                    break;
                case ["--unload", .. var rest]:
                    options.Unloads = true;
                    arguments = rest;
                    break;
                // Another language, or none, matches no case and ends in null.
                case ["--language", var language and ("en" or "ja"), .. var rest]:
                    options.Languages = [language];
                    arguments = rest;
                    break;
                case ["--out", var folder, .. var rest]:
                    options.Folder = Path.GetFullPath(folder);
                    arguments = rest;
                    break;
                // An empty argument has no first character and so is refused, like an unknown
                // option.
                case [[not '-', ..] name, .. var rest]:
                    options.Names.Add(name);
                    arguments = rest;
                    break;
                default:
                    return null;
            }
        }
        // Seeds are checked after the loop, so "7 --soak" passes like "--soak 7". A negative seed
        // has already failed on its dash.
        return options.Mode == TourMode.Soak && !options.Names.TrueForAll(name => int.TryParse(name, out _)) ? null : options;
    }
}
