/*
 * Keeps the instruments as plain numbers under the names that effects use. Bowed, blown, sung and
 * bellows players start from one of five base tones, and "with" copies the base and replaces only
 * what it names; plucked and struck ones are written out in full. EffectLayer finds a player here
 * and calls its Record. The base tones must stay above Players, because static fields are filled
 * in the order of the text and a base further down would still be null.
 */
namespace Korvane.Studio;

/// <summary>The players of the town, as scores and effects name them. A new one is an old one with other numbers.</summary>
static class Band
{
    /// <summary>
    /// The base of accordion and concertina, which add their own Reeds, Width and Body. A new
    /// TopHertz here reaches only the accordion, since the concertina sets 4200 for itself.
    /// </summary>
    static readonly Tone Bellows = new()
    {
        Tilt = 4.5, SoftTilt = 5, TopHertz = 4500, AttackSeconds = .035, ReleaseSeconds = .05, GlideSeconds = .0001, Dip = .35,
        VibratoCents = 0, DriftCents = 1, Breath = .012, Chiff = 3,
    };

    /// <summary>
    /// The base of fiddle, cello and strings. A list given in "with" replaces the whole list and is
    /// not merged: the cello has its own Body, while fiddle and strings keep this one, so a change
    /// to it alters both of them.
    /// </summary>
    static readonly Tone Bow = new()
    {
        Tilt = 2.5, SoftTilt = 5, TopHertz = 4200, AttackSeconds = .06, ReleaseSeconds = .1, GlideSeconds = .018, Dip = .3, Swell = .2,
        Scoop = .35, VibratoCents = 17, Breath = .03, BreathHertz = 3200,
        Body = [new(200, -5, .4), new(285, 2, .25), new(480, 3, .3), new(1000, -2, .4), new(2500, 5, .45)],
    };

    /// <summary>
    /// The base of flute, whistle and clarinet. The flute changes nothing but Body, so it follows
    /// every number here; the other two override many, such as the attack. TopHertz is left at
    /// Tone's default for all but the clarinet.
    /// </summary>
    static readonly Tone Wind = new()
    {
        Tilt = 11, SoftTilt = 7, AttackSeconds = .045, ReleaseSeconds = .08, GlideSeconds = .01, Dip = .45, Scoop = .25, VibratoCents = 15,
        VibratoHertz = 5, Breath = .07, BreathHertz = 2400, Chiff = 4,
    };

    /// <summary>
    /// The base of horn and tuba. The horn takes over all of these numbers, but the tuba keeps only
    /// ReleaseSeconds, GlideSeconds and VibratoCents, so most changes here are heard in the horn
    /// alone.
    /// </summary>
    static readonly Tone Brass = new()
    {
        Tilt = 4.5, SoftTilt = 11, TopHertz = 2300, AttackSeconds = .07, ReleaseSeconds = .11, GlideSeconds = .02, Dip = .35, Scoop = .5,
        VibratoCents = 5, Breath = .015, BreathHertz = 900,
    };

    /// <summary>
    /// The base of choir and voices. Attack, release and Dip are not set here because both players
    /// give their own; a third one that leaves them out would get Tone's defaults.
    /// </summary>
    static readonly Tone Throat = new()
    {
        Tilt = 8, SoftTilt = 5, TopHertz = 4000, GlideSeconds = .05, Scoop = .4, VibratoCents = 22, VibratoHertz = 5.1, DriftCents = 7,
        Breath = .05, BreathHertz = 1800, Width = .9,
    };

    /// <summary>
    /// Names are matched exactly, capitals included. If one is renamed, effects that still use the
    /// old name are read as rows of drum letters. Each entry is a single shared object, and Program
    /// records effects in parallel, so several threads can be inside the same player at once;
    /// whatever changes during a note must not be kept in the instrument. Loudness need not be
    /// balanced between players for effects, because EffectLayer levels each part, so the numbers
    /// here shape the character of the sound.
    /// </summary>
    public static IReadOnlyDictionary<string, Instrument> Players { get; } = new Dictionary<string, Instrument>
    {
        ["accordion"] = Bellows with { Reeds = [-10, 0, 11], Width = .3, Body = [new(450, 3, .6), new(1100, 2, .5), new(2300, 4, .5)] },
        ["concertina"] = Bellows with
        {
            Reeds = [-3, 3], Width = .2, Hollowness = 2, TopHertz = 4200, Body = [new(600, 3, .5), new(1700, 4, .4)],
        },
        ["fiddle"] = Bow with { Box = new(280, 3600, .4, 259) },
        ["cello"] = Bow with
        {
            Tilt = 3, TopHertz = 3200, AttackSeconds = .08, ReleaseSeconds = .14, GlideSeconds = .025, VibratoHertz = 4.9,
            BreathHertz = 2000,
            Body = [new(80, -5, .5), new(190, 2, .3), new(400, 2, .4), new(900, -3, .5), new(2000, 4, .5)], Box = new(100, 2500, .3, 383),
        },
        ["strings"] = Bow with
        {
            Reeds = [-11, -4, 3, 10], Looseness = .02, Width = .8, Tilt = 3.5, SoftTilt = 6, AttackSeconds = .13, ReleaseSeconds = .22,
            GlideSeconds = .03, Dip = .15, Scoop = .15,
        },
        ["flute"] = Wind with { Body = [new(900, 3, .6)] },
        ["whistle"] = Wind with
        {
            Tilt = 15, AttackSeconds = .03, ReleaseSeconds = .06, VibratoHertz = 5.6, BreathHertz = 3800, Chiff = 5, Scoop = .4,
        },
        ["clarinet"] = Wind with
        {
            Tilt = 5.5, Hollowness = 17, TopHertz = 4000, AttackSeconds = .03, VibratoCents = 4, Breath = .025, BreathHertz = 2000,
            Chiff = 2,
            Scoop = .15, Body = [new(1400, 5, .4), new(420, 2, .6)],
        },
        ["horn"] = Brass with { Reeds = [-3, 3], Width = .2, Body = [new(450, 5, .6), new(1200, 2, .5)] },
        ["tuba"] = Brass with
        {
            Tilt = 3, SoftTilt = 9, TopHertz = 1400, AttackSeconds = .035, Dip = .5, Scoop = .8, Breath = .03, BreathHertz = 500, Chiff = 4,
            Body = [new(60, -6, .6), new(240, 4, .7), new(600, 3, .5)],
        },
        ["choir"] = Throat with
        {
            Reeds = [-14, -6, 1, 7, 13], Looseness = .045, AttackSeconds = .16, ReleaseSeconds = .25, Dip = .12, Swell = .25,
            Body = [new(330, 10, .35), new(760, 9, .3), new(1500, -12, .5), new(2700, 4, .25)],
        },
        ["voices"] = Throat with
        {
            Reeds = [-15, -5, 4, 14], Looseness = .03, AttackSeconds = .05, ReleaseSeconds = .12, Dip = .3, Swell = .1, Scoop = 1,
            Chiff = 7,
            Body = [new(720, 11, .3), new(1150, 9, .25), new(1900, -6, .3), new(2800, 9, .22)],
        },

        ["guitar"] = new Pluck
        {
            RingSeconds = 3.2, BrightSeconds = .45, Place = .2, PushHertz = (700, 3200), Box = new(95, 3200, .45, 235),
        },
        ["mandolin"] = new Pluck
        {
            RingSeconds = 1.5, BrightSeconds = .4, Place = .13, PushHertz = (1500, 6000), Strings = [-3, 3], Box = new(200, 4200, .5, 154),
        },
        ["harp"] = new Pluck
        {
            RingSeconds = 4.5, BrightSeconds = .6, Place = .42, PushHertz = (800, 2800), FingerNoise = .1, DampSeconds = .5,
            Box = new(120, 2600, .2, 235),
        },
        ["pizzicato"] = new Pluck
        {
            RingSeconds = .7, BrightSeconds = .13, Place = .25, PushHertz = (800, 3000), DampSeconds = .15, Box = new(180, 2500, .8, 234),
        },
        ["bass"] = new Pluck
        {
            RingSeconds = 2.6, BrightSeconds = .16, Place = .24, PushHertz = (700, 2800), DampSeconds = .07, Box = new(70, 1400, .45, 353),
        },

        ["musicbox"] = new Struck
        {
            Fall = .45, Knock = .1, KnockHertz = 4200, KnockSeconds = .003, DampSeconds = .8,
            Modes = [(1, 1, 2.6), (2.003, .1, 1.6), (3.01, .05, .9), (5.42, .16, .35), (6.27, .1, .25), (9.1, .05, .12)],
        },
        ["marimba"] = new Struck
        {
            Fall = .65, Knock = .22, KnockHertz = 900, KnockSeconds = .006, DampSeconds = .4,
            Modes = [(1, 1, 1), (3.93, .22, .22), (9.6, .08, .07), (2.01, .03, .3)],
        },
        ["bell"] = new Struck
        {
            Fall = .3, Knock = .1, KnockHertz = 3000, DampSeconds = 1.2,
            Modes =
            [
                (.5, .35, 5), (1, .8, 3.6), (1.003, .4, 3.2), (1.19, .45, 2.4), (1.5, .2, 1.8), (2, .6, 2), (2.52, .2, 1.1), (3.01, .2, .9),
                (4.1, .14, .6),
            ],
        },
        ["drums"] = new DrumKit(),
    };
}
