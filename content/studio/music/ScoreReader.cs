/*
 * Reads a score in two stages. ReadLine takes the text line by line: settings go straight into the
 * score, bars go into the open section, and the words of the form are only kept. Finish then lays
 * out the form, reads the chords along it and lets PartReader write each part, so key, meter and
 * form may stand anywhere. A part must be declared before its bars, and a section before another
 * one borrows from it.
 */
namespace Korvane.Studio;

/// <summary>Reads the lines of a score file. The README beside the scores explains the notation.</summary>
sealed class ScoreReader
{
    const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;

    readonly Score score;
    readonly Dictionary<string, Section> sections = [];

    /// <summary>The lines that the open section has written itself, rather than taken over from another.</summary>
    readonly HashSet<string> ownLines = [];

    /// <summary>
    /// Null until the first section line; AddBars refuses bars before that.
    /// </summary>
    Section? open;
    string[] form = [];

    ScoreReader(string name) => score = new Score(name);

    /// <exception cref="FormatException">Says where the mistake is.</exception>
    public static Score Read(string name, string text)
    {
        var reader = new ScoreReader(name);
        foreach (var (index, line) in text.Split('\n').Index())
        {
            try
            {
                // The blank after the sign matters, since #7 is a raised step and must stay. Empty
                // lines and pure comments yield no keyword and are passed over.
                if (line.Split("# ")[0].Split(' ', Tidy) is [var keyword, .. var words])
                    reader.ReadLine(keyword, words);
            }
            catch (Exception exception) when (exception is FormatException or IndexOutOfRangeException or ArgumentOutOfRangeException)
            {
                // A missing word surfaces as an index error from words[0] or the like, and so gets
                // its line number too.
                throw new FormatException($"Line {index + 1}: {exception.Message}", exception);
            }
        }
        return reader.Finish();
    }

    void ReadLine(string keyword, string[] words)
    {
        switch (keyword)
        {
            case "key": score.Key = Key.Parse(words[0], words[1]); break;
            case "meter": (score.Meter, score.Beat) = (int.Parse(words[0]), words is [_, var beat] ? int.Parse(beat) : 1); break;
            case "tempo": score.Tempo = Number(words[0]); break;
            case "swing": score.Swing = Number(words[0]); break;
            case "sway": score.Sway = Number(words[0]); break;
            case "room": score.RoomSize = Number(words[0]); break;
            case "form": form = words; break;
            case "part": AddPart(words[0], words[1], words[2..]); break;
            case "section": OpenSection(words[0], words[1..]); break;
            // Any other first word names a line of bars, so a part named like one of the keywords
            // above could not be given any.
            default: AddBars(keyword, string.Join(' ', words).Split('|', Tidy)); break;
        }
    }

    /// <summary>
    /// Settings are pairs of name and value; a name left without a value fails at pair[1].
    /// </summary>
    void AddPart(string name, string player, string[] settings) => score.Parts.Add(new(
        name,
        Band.Players.GetValueOrDefault(player) ?? throw new FormatException($"There is no player called {player}."),
        settings.Chunk(2).ToDictionary(pair => pair[0], pair => Number(pair[1]))));

    void OpenSection(string name, string[] settings)
    {
        open = sections[name] = new Section(name);
        ownLines.Clear();
        foreach (var pair in settings.Chunk(2))
        {
            // The = setting shares the model's lists instead of copying them. That works because
            // AddBars puts a new list in place before it writes, which leaves the model unchanged.
            if (pair is ["slow", var share])
                open.Slow = Number(share);
            else if (pair is ["=", var model])
                SectionCalled(model).Lines.ToList().ForEach(line => open.Lines[line.Key] = line.Value);
            else
                throw new FormatException($"A section has no setting {pair[0]}.");
        }
    }

    void AddBars(string name, string[] bars)
    {
        if (open is null || name != Section.ChordLine && !score.Parts.Exists(part => part.Name == name))
            throw new FormatException($"{name} is no part within a section.");
        // The first line for a name replaces what was taken over from a model; further lines of
        // that name continue it.
        if (ownLines.Add(name))
            open.Lines[name] = [];
        var line = open.Lines[name];
        foreach (var bar in bars)
        {
            // &verse.bass takes the bass bars of the section verse, and &bass those of the open
            // section. The number of % signs says how many of the last bars return: after a and b,
            // %% adds a and b again. They lose their dynamics, so the level reached carries on.
            line.AddRange(bar switch
            {
                ['&', .. var other] => other.Split('.') is [var section, var part]
                    ? LineOf(SectionCalled(section), part)
                    : LineOf(open, other),
                "%" or "%%" or "%%%%" => line[^bar.Length..].ConvertAll(WithoutDynamics),
                _ => [bar],
            });
        }
    }

    Score Finish()
    {
        // Bars counts the sections added so far, which is the first bar of the next one. For
        // "intro | verse" with an intro of four bars, the loop and the verse both start at bar 4,
        // counted from 0.
        foreach (var word in form)
        {
            if (word == "|")
                score.LoopBar = score.Bars;
            else
                score.Form.Add((SectionCalled(word), score.Bars));
        }
        // Needs the finished form. A "-" adds no change, so ChordAt goes on finding the chord
        // before it.
        foreach (var word in LineWord.AllOf(score, Section.ChordLine).Where(word => word.Text != "-"))
            score.Chords.Add((word.At, Chord.Parse(word.Text, score.Key)));
        // Comes last, because bass and chord letters ask the score for the chord at their time.
        score.Parts.ForEach(part => new PartReader(score, part).Read());
        return score;
    }

    Section SectionCalled(string name) => sections.GetValueOrDefault(name) ?? throw new FormatException($"There is no section {name}.");

    static List<string> LineOf(Section section, string part) =>
        section.Lines.GetValueOrDefault(part) ?? throw new FormatException($"The section {section.Name} has no line {part}.");

    static string WithoutDynamics(string bar) => string.Join(' ', bar.Split(' ').Where(word => !LineWord.IsDynamic(word)));
}
