/*
 * Turns steps into frames and marks into notes. The constructor builds one table with the frame of
 * each step, sway and slowing included, and NotesOf reads it through FrameOf for the start and end
 * of a mark. Chance shifts, stress and ornaments come on top. In a looping score the notes around
 * the loop's beginning are then copied behind the end, and LoopStart lies later than the loop's
 * bar by the settling time.
 */
namespace Korvane.Studio;

/// <summary>
/// Plays a score as people would: never quite on the beat, heavier on the first of the bar, a little slower where a phrase ends.
/// </summary>
sealed class Performance
{
    /// <summary>After this long nothing of the intro is still heard.</summary>
    const double SettleSeconds = 3.5;

    const int PhraseBars = 4;

    static readonly double[] SwayInPhrase = [.3, -.6, -.3, 1];

    readonly Score score;
    readonly double[] stepFrames;
    readonly int loopAt, loopFrames;

    public Performance(Score score)
    {
        this.score = score;
        double[] stretch = [.. Enumerable.Range(0, score.Bars).Select(bar => 1 + score.Sway * SwayInPhrase[bar % PhraseBars])];
        foreach (var (section, firstBar) in score.Form.Where(entry => entry.Section.Slow != 1))
        {
            // With Slow at .8, the last bar becomes 1.25 times as long and the one before it about
            // 1.12 times.
            stretch[firstBar + section.Bars - 1] /= section.Slow;
            stretch[firstBar + section.Bars - 2] /= Math.Sqrt(section.Slow);
        }

        // The first step leaves room for an early hand.
        stepFrames = new double[score.Bars * score.Meter + 1];
        stepFrames[0] = Frames(.06);
        // A running sum: at tempo 120 with two steps to a beat, each step adds a quarter of a
        // second, times the stretch of its bar.
        for (var step = 1; step < stepFrames.Length; step++)
            stepFrames[step] = stepFrames[step - 1] + 60.0 * Rate / score.Tempo / score.Beat * stretch[(step - 1) / score.Meter];
        loopAt = score.LoopBar is { } bar ? (int)stepFrames[bar * score.Meter] : 0;
        loopFrames = (int)stepFrames[^1] - loopAt;
    }

    /// <summary>In frames. A loop's beginning is played once more at the end, so that the end already sounds like the way back.</summary>
    public int Length => loopAt + loopFrames + Frames(SettleSeconds);

    /// <summary>
    /// If the loop's bars run from 10 s to 70 s, the recording lasts 73.5 s and jumps back to 13.5
    /// s, the point that the replay has reached.
    /// </summary>
    public int? LoopStart => score.LoopBar is null ? null : Length - loopFrames;

    public List<Note> NotesOf(Part part)
    {
        // The seed comes from names and is the same in each run, which a .NET string hash code
        // would not be.
        var (notes, dice) = (new List<Note>(), new Dice(part.Name.Sum(letter => letter * 31) + score.Name.Length));
        var strumSeconds = part.Get("strum", part.Player is Tone ? 0 : 11) / 1000;
        var middlePitch = part.Marks is [] ? 0 : part.Marks.Average(mark => mark.Pitch);
        var voicesInLoop = new HashSet<int>();
        double lastAt = -1, drift = 0, shift = 0, touch = 1;
        foreach (var mark in part.Marks)
        {
            // Marks that start together share one shift and one touch, so a chord is not torn
            // apart. Drift keeps .85 of its last value, so it wanders but is pulled back.
            if (mark.At != lastAt)
            {
                drift = drift * .85 + dice.Bell(.0022);
                (shift, touch, lastAt) = (drift + dice.Bell(.003), 1 + dice.Bell(.06), mark.At);
            }
            // In a strum, order 0 comes one strum time early, order 1 on time, and the rest later.
            var at =
                Math.Max(0, (int)(FrameOf(mark.At) + (shift + (mark.Letter is 'X' or 'x' ? mark.Order - 1 : 0) * strumSeconds) * Rate));
            // Measured from the shifted start, so a late note is shorter and does not end late.
            var length = (int)(((int)FrameOf(mark.End + part.Get("ring", 0)) - at) * HeldShare(mark, part));
            var level = Math.Clamp(mark.Level * touch * Stress(mark, part.IsLead ? mark.Pitch - middlePitch : 0), .05, 1);
            var seed = part.Name.Sum(letter => letter * 131L) * 100003 + notes.Count;
            // Marks the first note of each voice from the loop's bar on. Without a loop, the
            // comparison with null is false.
            var isFresh = mark.At >= score.LoopBar * score.Meter && voicesInLoop.Add(mark.Voice);
            notes.AddRange(Ornament(new(at, length, mark.Pitch, level, mark.Voice, seed, Drum: mark.Letter), mark, dice)
                .Select((note, index) => note with { Seed = seed + note.At, IsFresh = isFresh && index == 0 }));
        }

        // Reaches back 3000 frames for notes played ahead of the loop's first beat. The copies
        // keep their seed and IsFresh; only At changes.
        var again =
            notes.Where(note => score.LoopBar is not null && note.At >= loopAt - 3000 && note.At < loopAt + Frames(SettleSeconds + 1.5));
        return [.. notes.Concat(again.Select(note => note with { At = note.At + loopFrames })).OrderBy(note => (note.At, note.Voice))];
    }

    double FrameOf(double at)
    {
        // The small addition puts 2.9999999999 into step 3 instead of the end of step 2. The share
        // then falls just below zero, hence the Max. Times past the end continue at the pace of
        // the last step.
        var step = Math.Min((int)(at + 1e-9), stepFrames.Length - 2);
        var share = Math.Max(0, at - step);
        // With a swing of .6, the middle of a step falls at .6 of its length, and .75 falls at .8.
        var swung = share < .5 ? share * 2 * score.Swing : score.Swing + (share - .5) * 2 * (1 - score.Swing);
        return double.Lerp(stepFrames[step], stepFrames[step + 1], swung);
    }

    /// <summary>Singers, winds and bows take air at the end of each phrase.</summary>
    double HeldShare(Mark mark, Part part) =>
        mark.Signs.Contains('^') ? .42 : part is { Player: Tone, IsLead: true } && mark.End % (PhraseBars * score.Meter) == 0 ? .86 : 1;

    /// <summary>By the place in the bar, the arc of the phrase, and how high a tune has climbed.</summary>
    double Stress(Mark mark, double halfTonesAboveMiddle)
    {
        var inBar = mark.At % score.Meter;
        // In a bar of 6 steps with 3 to a beat, step 0 gets 1.07, step 3 gets 1, step 2 gets .93
        // and 2.5 gets .87.
        var weight = inBar == 0 ? 1.07 : inBar % score.Beat == 0 ? 1 : inBar % 1 == 0 ? .93 : .87;
        return weight * (1 + .05 * Math.Sin(Math.PI * (mark.At / score.Meter % PhraseBars) / PhraseBars) + halfTonesAboveMiddle * .012);
    }

    IEnumerable<Note> Ornament(Note note, Mark mark, Dice dice)
    {
        if (mark.Signs.Contains('~'))
        {
            // A quarter at most, so the closing main note keeps at least half of the length.
            var grace = Math.Min(Frames(.065), note.Length / 4);
            return
            [
                note with { Length = grace },
                note with { At = note.At + grace, Length = grace, Pitch = score.Key.StepAbove(mark.Pitch), Level = note.Level * .85 },
                note with { At = note.At + 2 * grace, Length = note.Length - 2 * grace, Level = note.Level * .95 },
            ];
        }
        if (!mark.Signs.Contains('='))
            return [note with { Length = Math.Max(400, note.Length) }];

        // One second gives 12 strokes. Every other one is lighter, and the row swells from .8
        // towards 1.05.
        var strokes = Math.Max(2, (int)Math.Round(Seconds(note.Length) / .082));
        return Enumerable.Range(0, strokes).Select(stroke => note with
        {
            At = note.At + stroke * (note.Length / strokes) + (int)dice.Bell(90),
            Length = note.Length / strokes,
            Level = note.Level * (stroke % 2 == 0 ? .85 : .7) * (.8 + .25 * stroke / strokes),
        });
    }
}
