/*
 * Walks through a part's words in the order of the form and appends marks to the part's own list.
 * A dynamic word sets the level for later notes, and a gradual one also rescales notes already
 * written. Any other word is cut into atoms that share its time equally. Chord letters use a grip
 * that is led on from chord to chord, so the words must come in order of time.
 */
using System.Text.RegularExpressions;

namespace Korvane.Studio;

/// <summary>Turns the words of one part into its marks, through the whole form.</summary>
sealed partial class PartReader(Score score, Part part)
{
    const double UsualLevel = .6;

    readonly List<Mark> marks = part.Marks;
    readonly int octave = (int)part.Get("oct", 4);
    double level, levelSince;
    Chord? heldChord;
    int[]? grip;

    [GeneratedRegex(@"(?<note>[#b]?[1-7][',]*|[A-Za-z.-])(?<signs>[!?~^=]*)")]
    private static partial Regex Atom { get; }

    public void Read()
    {
        foreach (var word in LineWord.AllOf(score, part.Name))
        {
            // Also keeps a later swell from reaching back into the section before.
            if (word.OpensSection)
                (level, levelSince) = (UsualLevel, word.At);
            if (LineWord.IsDynamic(word.Text))
            {
                ChangeLevel((word.Text[^1] - '0') / 10.0, word.At, isGradual: word.Text[1] == '<');
                continue;
            }
            var atoms = Atom.Matches(word.Text);
            // Matches skips what it cannot read, so a shortfall in total length reveals a stray
            // character.
            if (atoms.Sum(atom => atom.Length) != word.Text.Length)
                throw new FormatException($"{word.Where}: cannot read {word.Text}");
            var length = word.Length / atoms.Count;
            foreach (var (index, atom) in atoms.Index())
                Write(atom.Groups["note"].Value, atom.Groups["signs"].Value, word.At + index * length, length);
        }
    }

    void ChangeLevel(double target, double at, bool isGradual)
    {
        for (var i = marks.Count - 1; isGradual && i >= 0 && marks[i].At >= levelSince; i--)
        {
            var reached = Between(level, target, (marks[i].At - levelSince) / Math.Max(1, at - levelSince));
            // Dividing by the old level keeps accents: a note at 1.3 times the old level ends at
            // 1.3 times the level reached.
            marks[i] = marks[i] with { Level = marks[i].Level / level * reached };
        }
        (level, levelSince) = (target, at);
    }

    void Write(string note, string signs, double at, double length)
    {
        var mark = new Mark(at, length, 0, level * (signs.Contains('!') ? 1.3 : signs.Contains('?') ? .6 : 1), signs, 0, 0, note[0]);
        switch (note)
        {
            case ".":
                break;
            case "-":
                // Lengthens all marks that last until here, so a whole chord is held. After a rest
                // none does, and nothing happens. A note from 1 to 2, held for one more step, gets
                // length 2.
                for (var i = marks.Count - 1; i >= 0 && marks[i].End > at - Mark.Tolerance; i--)
                    marks[i] = marks[i] with { Length = mark.End - marks[i].At };
                break;
            // Must stand before the cases below, or a drum letter such as R would be taken for a
            // bass note.
            case var _ when part.Player is DrumKit:
                marks.Add(mark);
                break;
            case "R" or "T" or "F":
                marks.Add(mark with { Pitch = score.ChordAt(at).Bass(note[0], (int)part.Get("around", score.Key.TonicIn(octave))) });
                break;
            case [>= 'A' and <= 'E' and var letter]:
                // With four voices, E plays the highest one, like D, but keeps its own Voice
                // number.
                marks.Add(mark with { Pitch = GripAt(at)[Math.Min(letter - 'A', grip!.Length - 1)], Voice = letter - 'A' });
                break;
            case "X" or "x":
                // Grips ascend, so X runs from the lowest voice up and x from the highest down.
                marks.AddRange(GripAt(at).Select((pitch, voice) => note == "X"
                    ? mark with { Pitch = pitch, Voice = voice, Order = voice }
                    : mark with { Pitch = pitch, Voice = voice, Order = grip!.Length - 1 - voice, Level = mark.Level * .8 }));
                break;
            case [var letter] when char.IsLetter(letter):
                throw new FormatException($"The part {part.Name} cannot play {note}.");
            default:
                marks.Add(mark with { Pitch = score.Key.Pitch(note, octave) });
                break;
        }
    }

    int[] GripAt(double at)
    {
        var chord = score.ChordAt(at);
        // Records compare arrays by reference and each parsed chord has its own Tones, so a chord
        // written again is voiced anew, starting from the last grip.
        if (grip is null || chord != heldChord)
            (heldChord, grip) = (chord, chord.Voicing((int)part.Get("voices", 4), part.Get("around", score.Key.TonicIn(octave) + 2), grip));
        return grip;
    }
}
