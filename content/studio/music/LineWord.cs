namespace Korvane.Studio;

/// <summary>A word of a score's line, with its place in the whole form.</summary>
readonly record struct LineWord(string Text, double At, double Length, bool OpensSection, string Where)
{
    public static bool IsDynamic(string word) => word[0] == '@';

    /// <summary>A short line repeats until its section is full. A bar has a word for each step, or one that fills it.</summary>
    public static IEnumerable<LineWord> AllOf(Score score, string line)
    {
        foreach (var (section, firstBar) in score.Form)
        {
            if (!section.Lines.TryGetValue(line, out var bars))
                continue;
            if (section.Bars % bars.Count != 0)
                throw new FormatException($"Section {section.Name}, {line}: {bars.Count} bars do not fill {section.Bars}.");
            for (var bar = 0; bar < section.Bars; bar++)
            {
                var (words, where) = (bars[bar % bars.Count].Split(' '), $"Section {section.Name}, {line}, bar {bar + 1}");
                var steps = words.Count(word => !IsDynamic(word));
                if (steps != 1 && steps != score.Meter && !(line == Section.ChordLine && score.Meter % steps == 0))
                    throw new FormatException($"{where}: {steps} steps instead of {score.Meter}.");
                var at = (double)(firstBar + bar) * score.Meter;
                foreach (var (index, word) in words.Index())
                {
                    var length = IsDynamic(word) ? 0 : (double)score.Meter / steps;
                    yield return new(word, at, length, bar == 0 && index == 0, where);
                    at += length;
                }
            }
        }
    }
}
