/*
 * Turns notes into drum hits: the letter in each note picks a Drum from a fixed table, which makes
 * the samples, and Play adds them to the clip at the note's frame and the drum's pan. A note's
 * length and pitch play no part, so each hit rings for as long as its drum does. The dice are made
 * anew from each note's seed, so equal notes give equal samples.
 */
namespace Korvane.Studio;

sealed record DrumKit : Instrument
{
    /// <summary>
    /// Ratios to the ground partial, in rising order because Drum stops at the first one that is
    /// too high. Several drums share one array, so nothing may write to it.
    /// </summary>
    static readonly double[] Skin = [1, 1.59, 2.14, 2.3, 2.65];
    static readonly double[] Wood = [1, 2.57, 4.1];
    static readonly double[] Pot = [1, 1.47, 2.09, 2.56, 3.39, 4.08, 5.2];
    /// <summary>
    /// The triangle at 3950 Hz sounds only the first two of these, as 3950 * 5.4 is over
    /// HighestHertz.
    /// </summary>
    static readonly double[] Steel = [1, 2.76, 5.4];
    static readonly double[] Jingle = [1, 1.13, 1.31, 1.52, 1.78, 2.05];
    static readonly double[] Dish = [1, 1.34, 1.71, 2.13, 2.61, 3.17, 3.9, 4.6, 5.7, 7.1, 8.3, 9.9];

    /// <summary>
    /// Must stay below the arrays, since static fields are set in the order they are written and
    /// the drums would otherwise hold null ratios. Letters differ by case: 'x' rings on, 'X' is cut
    /// short.
    /// </summary>
    static readonly Dictionary<char, Drum> Drums = new()
    {
        ['k'] = new(new(58, .42, Skin, .45), new(.25, 420, .7, .012), 0, 1.5), // big drum, felt beater
        ['t'] = new(new(150, .24, Skin, .18), new(.35, 900, .8, .012), -.2, .9), // hand drum, open
        ['p'] = new(new(290, .07, Skin, .1), new(.8, 1900, .7, .022), -.2, .7), // hand drum, slap
        ['s'] = new(new(185, .07, Skin, .1), new(.8, 3600, .5, .038, .001), .15, .6), // brush tap
        ['w'] = new(null, new(1, 3800, .6, .11, .09), .2, .38), // brush sweep
        ['h'] = new(null, new(1, 7200, .8, .022, .012), .35, .4), // shaker
        ['j'] = new(new(4300, .14, Jingle), new(.6, 8000, .8, .035, .002), .4, .3), // tambourine
        ['c'] = new(null, new(1.3, 1250, 1.1, .022, Bursts: 4), .1, .8), // hands
        ['o'] = new(new(82, .13, [1, 2.9, 4.3], .25), new(.6, 700, .7, .02, Bursts: 2), -.05, 1.2), // boots on boards
        ['b'] = new(new(930, .055, Wood, .02), new(.15, 2500, 1, .004), .3, .45), // small block
        ['B'] = new(new(610, .07, Wood, .02), new(.15, 1800, 1, .005), .22, .5), // large block
        ['m'] = new(new(640, .3, Pot), new(.2, 4000, .8, .006), -.35, .3), // pot lid
        ['n'] = new(new(2350, .05, [1, 1.83, 2.9]), new(.4, 5000, 1, .005), -.4, .3), // spoons
        ['g'] = new(new(3950, 1.3, Steel), new(.05, 8000, 1, .003), .45, .14), // triangle
        ['x'] = new(new(410, 1.5, Dish), new(1.4, 6500, .4, .5, .004), .25, .3), // cymbal
        ['X'] = new(new(410, .45, Dish), new(1.4, 6500, .4, .11, .004), .25, .3), // cymbal, caught by hand
        ['d'] = new(new(190, .1, Skin, .12), new(1.2, 2900, .45, .07), .08, .6), // snare
        ['u'] = new(new(92, .6, Skin, .1), new(.2, 300, .7, .02), .1, 1.3), // kettle drum
    };

    /// <summary>
    /// A letter outside the table throws, and so does the blank that a Note has by default.
    /// </summary>
    public static Drum Find(char letter) => Drums.GetValueOrDefault(letter) ?? throw new FormatException($"There is no drum '{letter}'.");

    protected override void Play(Clip clip, IReadOnlyList<Note> notes)
    {
        foreach (var note in notes)
        {
            var drum = Find(note.Drum);
            // The gain is 1 because Hit has already worked in the note's level, which shapes the
            // colour too.
            clip.Add(drum.Hit(note.Level, new Dice(note.Seed)), note.At, 1, drum.Pan);
        }
    }
}
