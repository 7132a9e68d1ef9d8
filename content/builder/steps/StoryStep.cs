/*
 * Checks the story workbooks, delivers them as they are, and turns their voiced pages into cue
 * sheets. Declare first adds the files, then passes each book through Check, whose scenario in the
 * voiced language supplies the pages that Record makes into takes. Check throws out of Declare
 * itself, so a book with a mistake stops the build before its voices are declared. The takes then
 * go to SoundStep.DeclareSheet.
 */
using Korvane.Engine;
using Korvane.Painter;
using Korvane.Studio;
using Pellox.Scenario;
using Sheet = Korvane.Engine.Sheet;

namespace Korvane.Content;

/// <summary>Delivers the workbooks, once each has been read as the game will read it, and records their voices.</summary>
public sealed class StoryStep : IContentStep
{
    public const string Folder = "content/stories";

    const string SettingsFile = $"{Folder}/{ScenarioHelper.CommonSettingsFileName}.csv";
    const string VoicedLanguage = "ja";

    /// <summary>The languages, each with the letters that a page has room for.</summary>
    static readonly Dictionary<string, int> LongestPage = new() { ["en"] = 130, ["ja"] = 66 };

    /// <summary>
    /// The settings lie in the same folder but tell no story, so they are left out here, though
    /// Declare still delivers them.
    /// </summary>
    public static IEnumerable<string> Books => Sources.In(Folder, "*.csv").Where(file => file != SettingsFile);

    /// <summary>Answers the scenario in the language of its voices.</summary>
    /// <exception cref="FormatException">Names every mistake with its line.</exception>
    public static Scenario Check(Sheet book)
    {
        var settings = new Sheet(SettingsFile, Sources.ReadText(SettingsFile));
        // Each language is read although only the voiced one is used below, so that a book which
        // cannot be read in the other fails here too.
        var scenarios = LongestPage.Keys.ToDictionary(language => language, language => ScenarioHelper.Read(book, settings, language));
        var known = KnownFiles();
        // Voices are exempt from the search for files because Declare makes them from this same
        // book.
        List<string> mistakes =
        [
            .. book.Lines.SelectMany(MistakesInText),
            .. from command in scenarios[VoicedLanguage].Commands
               from file in command.Files
               where file.Kind != StoryFileKind.Voice && !known.Contains(file)
               select $"{command.Row.Place}: there is no {file.Kind} {file.Name}",
        ];
        return mistakes is [] ? scenarios[VoicedLanguage] : throw new FormatException(string.Join('\n', mistakes));
    }

    public void Declare(ContentSet content)
    {
        var cast = new VoiceCast();
        foreach (var file in Sources.In(Folder, "*.csv"))
            content.AddAsset($"Stories/{Path.GetFileName(file)}", Sources.Read(file));
        foreach (var file in Books)
        {
            var takes = Check(new Sheet(file, Sources.ReadText(file))).Commands.OfType<TextCommand>()
                .Where(page => page.Voice is not null).Select(page => Record(page, cast)).ToList();
            // A book without voiced pages gets no sheet.
            if (takes.Count > 0)
                SoundStep.DeclareSheet(content, "Sounds", ScenarioHelper.VoiceSheetOf(file), takes);
        }
    }

    static IEnumerable<string> MistakesInText(Sheet.Line line)
    {
        foreach (var (language, longest) in LongestPage)
        {
            // A line that is empty in all languages passes. With "Hi" in en and nothing in ja, ja
            // is reported; 66 letters in ja pass and 67 do not.
            if (line[language] == "" && LongestPage.Keys.Any(other => line[other] != ""))
                yield return $"{line.Place}: the text is missing in {language}";
            else if (line[language].Length > longest)
                yield return $"{line.Place}: {line[language].Length} letters are more than the {longest} of a page in {language}";
        }
    }

    static HashSet<StoryFile> KnownFiles() =>
    [
        .. from recipe in Recipes.All
           from kind in new[] { StoryFileKind.Place, StoryFileKind.Figure, StoryFileKind.Icon }
           select new StoryFile(kind, recipe.Path),
        .. Recipes.Movies.Select(movie => new StoryFile(StoryFileKind.Movie, movie.Path)),
        .. Sources.In($"{SoundStep.Folder}/scores")
            .Select(file => new StoryFile(StoryFileKind.Music, Path.GetFileNameWithoutExtension(file))),
        .. Effect.ReadAll(Sources.ReadText($"{SoundStep.Folder}/effects.txt"))
            .Select(effect => new StoryFile(StoryFileKind.Effect, effect.Name)),
    ];

    // Only a line's first sentence is spoken: readers are faster than speakers.
    static Take Record(TextCommand page, VoiceCast cast)
    {
        // A voiced page whose speaker is not in the cast, or that has none, is refused with its
        // row.
        var speaker = cast.Find(page.Speaker?.Label) ?? throw page.Row.Mistake("only performers have a voice");
        var text = page.Row.Text;
        var end = text.IndexOfAny(['。', '！', '？']);
        // The mark itself is kept: in "はい。行こう！" it is found at 2, and the first three letters,
        // "はい。", are spoken. Text without such a mark is spoken whole.
        var sentence = end < 0 ? text : text[..(end + 1)];
        return Take.OfLine(page.Voice!, speaker, Studio.Mood.Parse(page.Row["Voice"]), sentence, CueSheetFile.OwnBank);
    }
}
