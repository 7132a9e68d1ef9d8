/*
 * Lays out a line's syllables as a timeline of mouth poses, from which Throat makes the sound.
 * Plan cuts the line into clauses at its marks. AddSyllable gives each syllable its pitch, length
 * and force, lets AddConsonant lay the way into the vowel, and then adds the vowel's own poses.
 * Both add to poses at the running time now, and nothing sets either back, so an Utterance serves
 * for one Plan only.
 */
namespace Korvane.Studio;

/// <summary>Where mouth and throat are at one moment of a line.</summary>
/// <param name="Formants">The resonances of the mouth, as a grown man has them.</param>
/// <param name="Pitch">Half tones above the speaker's own.</param>
readonly record struct MouthPose(
    double At, double Voice, double[] Formants, double Pitch, double Air = 0, double Hiss = 0, double HissHertz = 4000);

/// <summary>Plans how a line is spoken: its melody, and the way of the mouth from consonant to vowel.</summary>
sealed class Utterance(Speaker speaker, Mood mood, Dice dice)
{
    /// <summary>
    /// Four resonances in hertz for each vowel; any other letter throws. The poses share these
    /// arrays, so nothing may write into them.
    /// </summary>
    static readonly Dictionary<char, double[]> VowelFormants = new()
    {
        ['a'] = [760, 1220, 2550, 3500],
        ['e'] = [480, 1850, 2550, 3500],
        ['i'] = [290, 2250, 3000, 3600],
        ['o'] = [470, 840, 2450, 3400],
        ['u'] = [330, 1080, 2300, 3350],
    };

    /// <summary>
    /// A silent start, so that the first consonant has a pose before it to read. With the end that
    /// Plan adds, even an empty line has the two poses that Throat needs.
    /// </summary>
    readonly List<MouthPose> poses = [new(0, 0, VowelFormants['a'], 0)];
    double now = .02;

    enum Manner { None, Stop, VoicedStop, Hiss, Breath, Nasal, Glide }

    public List<MouthPose> Plan(List<Syllable> line)
    {
        for (var first = 0; first < line.Count;)
        {
            // A clause ends at the next marked syllable, or else with the line. If the third of
            // five syllables is marked, the clauses are 0 to 2 and 3 to 4, and place starts again
            // at 0 in each.
            var last = line.FindIndex(first, syllable => syllable.Mark is not null) is >= 0 and var marked ? marked : line.Count - 1;
            for (var index = first; index <= last; index++)
                AddSyllable(line[index], (index - first) / (double)Math.Max(1, last - first), last - index, line[last].Mark);
            first = last + 1;
        }
        poses.Add(new(now + .05, 0, poses[^1].Formants, poses[^1].Pitch));
        return poses;
    }

    /// <summary>Words start high and the sentence sinks; a question climbs at its end, and a shout stands above.</summary>
    void AddSyllable(Syllable syllable, double place, int toCome, char? mark)
    {
        // At the end of a longer clause, a syllable inside a word gets .45 - .75 - .2 = -.5 in a
        // statement and .75 in a question, before the dice. The ranges of speaker and mood then
        // make half tones of it.
        var height = .45 - .75 * place + (syllable.OpensWord ? .4 : -.2) + dice.Spread(.3)
            + (mark, toCome) switch { ('!', _) => .35, ('?', 0) => 1.25, ('?', 1) => .5, _ => 0 };
        var stretch =
            1 + speaker.Drawl * (syllable.OpensWord ? .6 : .2) + (toCome == 0 ? .45 + speaker.Drawl : 0) + (mark == '…' ? .35 : 0);
        var seconds = stretch * syllable.Stretch / (speaker.Pace * mood.Pace) * (1 + dice.Spread(.12));
        var force = mood.Force * (syllable.OpensWord ? 1 : .82) * (1 - .2 * place) * (mark == '!' ? 1.2 : 1);
        var vowel = new MouthPose(now, force, VowelFormants[syllable.Vowel], mood.Pitch + speaker.Range * mood.Range * height);

        // However fast somebody talks, the mouth has time to close again: a jump would crack.
        var open = now + Math.Min(AddConsonant(syllable, vowel, Math.Min(seconds * .4, .075)), seconds - .035);
        var cadence = toCome > 0 ? 0 : mark == '?' ? 2 : -1.5;
        // Moved on only now, as AddConsonant lays its poses from the syllable's start.
        now += seconds;
        poses.Add(vowel with { At = open, Pitch = vowel.Pitch + .2 });
        poses.Add(new(Math.Max(open + .02, now - (syllable.IsShut ? .055 : .03)), force * .8, vowel.Formants, vowel.Pitch - .5 + cadence));
        if (syllable.IsShut)
            poses.Add(new(now - .025, .02, vowel.Formants, vowel.Pitch - 1));
        if (syllable.Pause == 0)
            return;
        // Two silent poses enclose the pause. With the first alone, the voice could swell through
        // all of it toward the next sound.
        poses.Add(new(now + .02, 0, vowel.Formants, vowel.Pitch - 1));
        now += syllable.Pause / mood.Pace * (speaker.Pace > 8 ? .7 : 1);
        poses.Add(new(now - .01, 0, vowel.Formants, vowel.Pitch));
    }

    /// <summary>Answers after how many seconds the vowel is fully open.</summary>
    double AddConsonant(Syllable syllable, MouthPose vowel, double seconds)
    {
        var (manner, secondFormant, noise) = Articulate(syllable.Consonant);
        var (open, force, pitch) = (vowel.Formants, vowel.Voice, vowel.Pitch);
        double[] closed =
            [Math.Min(open[0], 320), Between(open[1], secondFormant, .7), syllable.Consonant == 'r' ? 1700 : open[2], open[3]];
        double[] nose = [260, secondFormant, 2300, 3300];
        // Times count from the syllable's start until now is added below. A stop of .075 s is
        // silent up to .0525, and its noise stands at .9 by .054: this short step makes the burst.
        MouthPose[] way = manner switch
        {
            Manner.Stop =>
            [
                new(0, 0, poses[^1].Formants, pitch), new(seconds * .7, 0, closed, pitch),
                new(seconds * .72, 0, closed, pitch, .3, .9, noise),
                new(seconds, .2, closed, pitch, .5, .1, noise),
            ],
            Manner.VoicedStop =>
            [
                new(0, .25 * force, closed, pitch - 1), new(seconds * .6, .2 * force, closed, pitch - 1),
                new(seconds * .65, .4 * force, closed, pitch, .1, .35, noise),
            ],
            Manner.Hiss => [new(.01, .05, closed, pitch, .1, .4, noise), new(seconds * .9, .1, closed, pitch, .1, .4, noise)],
            Manner.Breath => [new(.01, .05, open, pitch, .9), new(seconds * .9, .1, open, pitch, .9)],
            Manner.Nasal => [new(.01, .4 * force, nose, pitch - .5), new(seconds * .85, .42 * force, nose, pitch - .3)],
            Manner.Glide => [new(.01, .25 * force, closed, pitch - 1), new(seconds * .6, .3 * force, closed, pitch - .6)],
            _ => [new(.015, syllable.OpensWord ? .05 : .3, open, pitch - 1)],
        };
        poses.AddRange(way.Select(pose => pose with { At = now + pose.At }));
        return manner == Manner.None ? .03 : seconds + .035;
    }

    /// <summary>
    /// Case counts: s and S are different sounds. A missing or unknown consonant gives None. The
    /// zeros stand where AddConsonant has no use for the number.
    /// </summary>
    static (Manner Manner, double SecondFormant, double NoiseHertz) Articulate(char? consonant) => consonant switch
    {
        'p' => (Manner.Stop, 800, 900),
        't' or 'c' => (Manner.Stop, 1750, 4200),
        'k' or 'q' or 'x' => (Manner.Stop, 2200, 2000),
        'b' or 'v' => (Manner.VoicedStop, 800, 800),
        'd' => (Manner.VoicedStop, 1750, 3800),
        'g' or 'j' => (Manner.VoicedStop, 2200, 2000),
        's' or 'z' => (Manner.Hiss, 1700, 6200),
        'S' => (Manner.Hiss, 2000, 3000),
        'f' => (Manner.Hiss, 900, 4500),
        'h' => (Manner.Breath, 0, 0),
        'm' => (Manner.Nasal, 900, 0),
        'n' => (Manner.Nasal, 1650, 0),
        'w' => (Manner.Glide, 700, 0),
        'y' => (Manner.Glide, 2400, 0),
        'r' => (Manner.Glide, 1300, 0),
        'l' => (Manner.Glide, 1200, 0),
        _ => (Manner.None, 0, 0),
    };
}
