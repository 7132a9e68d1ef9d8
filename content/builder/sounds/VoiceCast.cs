/*
 * Turns the performers' entries and the text files of the sound folder into takes, which are
 * recorded when somebody asks for the recording. The constructor builds the performers' speakers,
 * which Find, Announcements and PerformerBanks share; guests have voices and cues together in a
 * file of their own. Both kinds of voice end in the same check for nine numbers.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Korvane.Engine;
using Korvane.Studio;

namespace Korvane.Content;

/// <summary>Who says what, and how. The babble follows the Japanese lines in either language.</summary>
sealed class VoiceCast
{
    /// <summary>The world gives a pace in full syllables; Japanese ones are shorter.</summary>
    const double JapanesePace = 1.45;

    readonly List<(int Id, Speaker Speaker, JsonNode Lines)> performers;

    public VoiceCast()
    {
        var grains = Rows("speakers.txt").ToDictionary(row => row[0], row => Array.ConvertAll(row[1..], ToNumber));
        performers = [.. Performers.ReadAll().Select(found => (found.Number, ToSpeaker(found.Entry, grains), found.Entry["lines"]!))];
    }

    /// <summary>The file name and the cues of each performer and each Deep-Sea Guest.</summary>
    public IEnumerable<(string Name, List<Take> Takes)> Banks() => PerformerBanks().Concat(GuestBanks());

    public Speaker? Find(string? name) => performers.Select(performer => performer.Speaker).FirstOrDefault(speaker => speaker.Name == name);

    /// <summary>
    /// A row holds the cue, a performer or *, the mood, a word that isn't read here, and the text.
    /// A star in the cue becomes the number: "hello_*" gives performer 7 "hello_7", which keeps the
    /// cues of several performers apart.
    /// </summary>
    public List<Take> Announcements() =>
    [
        .. from row in Rows("announcements.txt")
           from performer in performers
           where row[1] == "*" || row[1] == performer.Speaker.Name
           select Take.OfLine(
               row[0].Replace("*", $"{performer.Id}"), performer.Speaker, Mood.Parse(row[2]), string.Join(' ', row[4..]),
               CueSheetFile.InSheet),
    ];

    IEnumerable<(string Name, List<Take> Takes)> PerformerBanks()
    {
        // A third word "x" puts a cue of performer 3 into the bank voice_3_x, though its take is
        // still listed under voice_3.
        var cues = Rows("lines.txt");
        return
            from performer in performers
            let name = $"voice_{performer.Id}"
            select (name, cues.ConvertAll(cue => Take.OfLine(
                cue[0], performer.Speaker, Mood.Parse(cue[1]), (string)performer.Lines[cue[0]]!["ja"]!,
                cue is [_, _, var bank] ? $"{name}_{bank}" : CueSheetFile.OwnBank)));
    }

    /// <summary>
    /// A guest's first row is the voice, with its nine numbers from the third word on, and the
    /// later ones are cues. GroupBy keeps their order, so the voice must stand above the cues.
    /// </summary>
    static IEnumerable<(string Name, List<Take> Takes)> GuestBanks() =>
        from rows in Rows("guests.txt").GroupBy(row => row[0])
        let speaker = ToSpeaker(rows.Key, Array.ConvertAll(rows.First()[2..], ToNumber))
        select ($"voice_{rows.Key}", rows.Skip(1)
            .Select(cue => Take.OfLine(cue[1], speaker, Mood.Parse(cue[2]), string.Join(' ', cue[4..]), CueSheetFile.OwnBank)).ToList());

    static Speaker ToSpeaker(JsonNode performer, Dictionary<string, double[]> grains)
    {
        var (name, voice) = ((string)performer["id"]!, performer["voice"]!);
        var (hertz, pace) = ((double)voice["hz"]!, (double)voice["syllables_per_second"]! * JapanesePace);
        // Seven more numbers must come from speakers.txt. Without a row there only these two are
        // left, and the check throws.
        return ToSpeaker(name, [hertz, pace, .. grains.GetValueOrDefault(name) ?? []]);
    }

    static Speaker ToSpeaker(string name, double[] numbers) =>
        numbers is [var hertz, var pace, var range, var size, var breath, var roughness, var drawl, var tremble, var press]
            ? new(name, hertz, pace, range, size, breath, roughness, drawl, tremble, press)
            : throw new FormatException($"The voice of {name} has no complete line.");

    /// <summary>
    /// Lines are trimmed before the test, so indented notes and blank lines drop out too.
    /// </summary>
    static List<string[]> Rows(string file) =>
    [
        .. Sources.ReadText($"{SoundStep.Folder}/{file}").Split('\n', StringSplitOptions.TrimEntries).Where(line => line is [not '#', ..])
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)),
    ];

    static double ToNumber(string word) => double.Parse(word, CultureInfo.InvariantCulture);
}
