/*
 * Turns one layer of an effect's line into sound and adds it to the effect's clip. The first word
 * chooses the source: air, drop, a player from Band, or otherwise a row of drum letters. That
 * choice also sets what the later words mean: word 2 is a length for air and drop, the notes for a
 * player and the force for drums. Chance comes from one seeded Dice, so the order of the draws is
 * part of the result.
 */
namespace Korvane.Studio;

/// <summary>One layer of an <see cref="Effect"/>. Its words after the first are numbers, and the last ones may be left out.</summary>
sealed class EffectLayer(string[] words, long seed)
{
    readonly Dice dice = new(seed);

    /// <summary>The codec smears an attack backwards, so none stands at the very beginning.</summary>
    int Start => Frames(NumberAt(1, 0) + .005);

    /// <summary>
    /// Drums come last because their word is free text; a misspelt player's name ends up here and
    /// is looked up letter by letter.
    /// </summary>
    public void AddTo(Clip sound)
    {
        if (words[0] == "air")
            sound.Add(Air(seconds: NumberAt(2, .3), force: NumberAt(4, .5), quality: NumberAt(5, 1.2), peak: NumberAt(6, .4)), Start);
        else if (words[0] == "drop")
            sound.Add(Drop(seconds: NumberAt(2, .1), force: NumberAt(4, .5)), Start, 1, dice.Spread(.2));
        else if (Band.Players.TryGetValue(words[0], out var player))
            AddNotes(sound, player, force: NumberAt(3, .6), seconds: NumberAt(4, .3), gap: NumberAt(5, .08));
        else
            AddDrums(sound, force: NumberAt(2, .6), tune: NumberAt(3, 1), gap: NumberAt(4, .1));
    }

    /// <summary>Swept noise that is loudest at the share <paramref name="peak"/> of its time.</summary>
    float[] Air(double seconds, double force, double quality, double peak)
    {
        var band = new SweptBand();
        return Sweep(seconds, (share, hertz) =>
            band.Run(dice.Spread(), hertz, 1 / quality) * force
                * Math.Pow(Ease(share < peak ? share / peak : (1 - share) / (1 - peak)), 1.6));
    }

    /// <summary>A gliding sine: water, springs.</summary>
    float[] Drop(double seconds, double force)
    {
        // The turns are added up frame by frame, so the wave stays unbroken while its pitch
        // glides.
        var turns = 0.0;
        return Sweep(seconds, (share, hertz) =>
            Math.Sin(Math.Tau * (turns += hertz / Rate)) * force * Math.Min(1, share * 12) * Math.Exp(-share * 4) * (1 - share));
    }

    /// <summary>
    /// Word 3 is required: one pitch, or two joined by '&gt;'. The glide is even to the ear, not in
    /// hertz: 400&gt;100 passes 200 halfway.
    /// </summary>
    float[] Sweep(double seconds, Func<double, double, double> sampleAtShareAndHertz)
    {
        var (ends, sound) = (Array.ConvertAll(words[3].Split('>'), Number), new float[Frames(seconds)]);
        for (var frame = 0; frame < sound.Length; frame++)
        {
            var share = (double)frame / sound.Length;
            sound[frame] = (float)sampleAtShareAndHertz(share, ends[0] * Math.Pow(ends[^1] / ends[0], share));
        }
        return sound;
    }

    /// <summary>Every player speaks equally loud here, so that the force alone says how much.</summary>
    void AddNotes(Clip sound, Instrument player, double force, double seconds, double gap)
    {
        Note[] notes =
        [
            .. words[2].Split(',').Select((name, index) => new Note(
                Start + Frames(index * gap), Frames(seconds), PitchOf(name), Math.Clamp(force * (1 + dice.Spread(.05)), .05, 1), index,
                seed * 100 + index)),
        ];
        var part = new Clip(sound.Length);
        player.Record(part, notes);
        // The part is rendered on its own so that it can be measured first: one at -26 gets 6 dB
        // more to reach -20, and then the force scales it.
        sound.Add(part, gain: Gain(-20 - Loudness.Loudest(part)) * force);
    }

    void AddDrums(Clip sound, double force, double tune, double gap)
    {
        // Hits are numbered before the dots are dropped, so a dot is a rest that takes time: in
        // "x..x" with gap .1 the second hit comes .3 s after the first.
        foreach (var (index, letter) in words[0].Index().Where(hit => hit.Item != '.'))
        {
            var drum = DrumKit.Find(letter);
            sound.Add(drum.Hit(force, dice, tune), Start + Frames(index * gap), .5, drum.Pan * .5);
        }
    }

    double NumberAt(int index, double otherwise) => index < words.Length ? Number(words[index]) : otherwise;

    /// <summary>
    /// Gives MIDI numbers; the place of a letter in the string is its semitone above C. A4 is 12 *
    /// 5 + 9 = 69, and Bb3 is 12 * 4 + 11 - 1 = 58.
    /// </summary>
    static int PitchOf(string name) => name is [>= 'A' and <= 'G' and var letter, .. var bend, >= '0' and <= '9' and var octave]
        ? 12 * (octave - '0' + 1) + "C D EF G A B".IndexOf(letter) + bend.Count('#') - bend.Count('b')
        : throw new FormatException($"{name} is no note.");
}
