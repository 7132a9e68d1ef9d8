/*
 * Keeps one mark for each note or strummed chord of the pitched parts, then tests neighbours
 * within a line and overlaps between lines against the chord of the moment. The marks are
 * collected on construction, so the score must have been read to its end by then.
 */
namespace Korvane.Studio;

/// <summary>
/// Reads the written notes: long ones on the beat that lie outside the chord and do not step on, and half tones that rub.
/// </summary>
sealed class HarmonyCritic(Score score)
{
    readonly (string Name, List<Mark> Marks)[] lines =
        [.. score.Parts.Where(part => part.Player is not DrumKit).Select(part => (part.Name, part.Marks.FindAll(mark => mark.Order == 0)))];

    public IEnumerable<string> Remarks() => Strays().Concat(Rubs()).Distinct();

    /// <summary>
    /// Moving on by one or two half tones excuses a note. The last mark of a line has no successor
    /// and is not tested.
    /// </summary>
    IEnumerable<string> Strays() =>
        from line in lines
        from pair in line.Marks.Zip(line.Marks.Skip(1))
        let mark = pair.First
        where mark.At % score.Beat == 0 && mark.Length >= score.Beat * .5 && !score.ChordAt(mark.At).Has(mark.Pitch)
        where Math.Abs(pair.Second.Pitch - mark.Pitch) is 0 or > 2
        select $"{Where(mark.At)}: {line.Name} stays outside the chord";

    /// <summary>
    /// Octaves are ignored, so 13 half tones rub like 1. Two notes that both belong to the chord
    /// may rub, as in a major seventh.
    /// </summary>
    IEnumerable<string> Rubs() =>
        from first in lines.Index()
        from second in lines[(first.Index + 1)..]
        from one in first.Item.Marks
        from other in second.Marks
        let at = Math.Max(one.At, other.At)
        where Math.Min(one.End, other.End) - at >= score.Beat && Math.Abs(one.Pitch - other.Pitch) % 12 is 1 or 11
        where !score.ChordAt(at).Has(one.Pitch) || !score.ChordAt(at).Has(other.Pitch)
        select $"{Where(at)}: {first.Item.Name} rubs against {second.Name}";

    string Where(double at)
    {
        var bar = (int)(at / score.Meter);
        var (section, firstBar) = score.Form.Last(entry => entry.FirstBar <= bar);
        return $"Section {section.Name}, bar {bar - firstBar + 1}";
    }
}
