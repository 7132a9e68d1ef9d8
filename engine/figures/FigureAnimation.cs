/*
 * Works out a figure's pose from the share of a movement that has passed, with no state of its
 * own. MovingFigure finds an entry through Named, advances the share from 0 to 1, and adds the
 * poses of its two tracks. An unlooped movement stays at share 1, so its last pose is held: most
 * fade to standing still, but "sad" and "windup" keep theirs. Wave, Arc and Smooth give the curves
 * their timing.
 */
namespace Korvane.Engine;

/// <summary>A movement that every figure knows. <paramref name="PoseAt"/> takes the share of its time that has passed.</summary>
/// <param name="Face">Shown while it plays, and afterwards too if it <paramref name="KeepsFace"/>.</param>
sealed record FigureAnimation(string Name, float Seconds, Func<float, FigurePose> PoseAt, string Face = "", bool KeepsFace = false)
{
    // Blows go to the right. A figure that faces left is mirrored.
    static readonly FigurePose Coiled = new(Stretch: -.07f, Lean: -13, Tilt: -5, Hair: 4, LeftArm: 20, RightArm: 55, Squeeze: -.12f);
    /// <summary>
    /// Against Coiled, the lean goes from -13 to 20 and the right arm from 55 to -34, a swing of 89
    /// degrees before a piece's Freedom lessens it.
    /// </summary>
    static readonly FigurePose Lunging = new(
        Jump: 14, Stretch: .04f, Lean: 20, Tilt: 4, Hair: -9, LeftArm: 44, RightArm: -34, Squeeze: .2f);

    /// <summary>
    /// "wait" has to stay first, because MovingFigure takes All[0] as the animation that it starts
    /// by itself.
    /// </summary>
    public static readonly FigureAnimation[] All =
    [
        new("wait", 6.4f, Wait),
        new("appeal", 1.7f, Appeal, "smile"),
        new(
            "smile", .9f,
            at => new FigurePose(Tilt: 5, Hair: -2, Breath: 4, LeftArm: 10, RightArm: 10) * Arc(at),
            "smile",
            KeepsFace: true),
        new(
            "sad", 1.4f,
            at => new FigurePose(Tilt: -5, Breath: -7, Stretch: -.015f, LeftArm: -16, RightArm: -16) * Smooth(at * 2),
            "sad",
            KeepsFace: true),
        new("shocked", .8f, Shocked, "shocked"),
        new("windup", .5f, at => Coiled * Smooth(at * 2.2f)),
        new("strike", .5f, Strike, "smile"),
        new("flinch", .5f, Flinch, "shocked"),
        new("dodge", .4f, at => new FigurePose(Jump: 60, Lean: -16, Tilt: -6, LeftArm: 34, RightArm: 34, Hop: 30) * Arc(at), "smile"),
        new("sing", 1.2f, Sing, "smile"),
        new("dizzy", 1, Dizzy, "sad"),
        new("bow", .9f, Bow, "blink"),
        new("walk", .36f, Walk),
    ];

    /// <summary>
    /// Compares names exactly, case included; Play logs an error on null.
    /// </summary>
    public static FigureAnimation? Named(string name)
    {
        foreach (var animation in All)
        {
            if (animation.Name == name)
                return animation;
        }
        return null;
    }

    // Two breaths to one slow sway; head, hair and arms each follow a little later.
    static FigurePose Wait(float at) =>
        new(
            Breath: 2.6f * Wave(at * 2),
            Stretch: .004f * Wave(at * 2),
            Lean: .7f * Wave(at),
            Tilt: 1.5f * Wave(at - .12f),
            Hair: 1.1f * Wave(at - .3f),
            LeftArm: 3.5f * Wave(at * 2 - .15f),
            RightArm: 3.5f * Wave(at * 2 - .25f),
            Squeeze: .025f * Wave(at * 2),
            Hop: 7 * Arc((at - .7f) * 18));

    // Crouch, jump with the arms up, land, wave.
    static FigurePose Appeal(float at)
    {
        // The phases overlap slightly: crouch until .14, flight from .12 to .38, landing from .37
        // to .51.
        var (crouch, flight, landing) = (Arc(at / .14f), Arc((at - .12f) / .26f), Arc((at - .37f) / .14f));
        // The arms are fully up from about .22 to .8, then sink to reach zero at 1.
        var raised = Smooth((at - .08f) * 7) * Smooth((1 - at) * 5);
        // Added to one arm and taken from the other, this swings both to the same side, since arms
        // count upwards on both sides.
        var waving = Wave(at * 4.5f) * Arc((at - .3f) / .7f);
        return new(
            Jump: 44 * flight,
            Stretch: .03f * flight - .05f * crouch - .04f * landing,
            Lean: 1.4f * waving,
            Tilt: -5 * raised + 1.5f * waving,
            Hair: 3 * (flight - landing),
            LeftArm: 24 * raised + 15 * waving,
            RightArm: 24 * raised - 15 * waving,
            Squeeze: .07f * waving,
            Hop: 22 * Arc((at - .26f) / .2f));
    }

    /// <summary>
    /// The jump is over at .34, about .27 seconds; the shiver goes on and dies away by the end.
    /// </summary>
    static FigurePose Shocked(float at)
    {
        var (start, shiver) = (Arc(at / .34f), Wave(at * 6) * (1 - at));
        return new(
            Jump: 22 * start,
            Stretch: .05f * start,
            Tilt: 2.5f * shiver,
            LeftArm: 30 * Arc(at),
            RightArm: 30 * Arc(at),
            Hop: 16 * start);
    }

    /// <summary>
    /// Starts in Coiled at full strength, just where "windup" ends, so the two join without a jerk.
    /// The blow lands at a sixth of the time, and the lunge fades from about .55 on.
    /// </summary>
    static FigurePose Strike(float at) => Coiled * (1 - Smooth(at * 6)) + Lunging * (Smooth(at * 6) * Smooth((1 - at) * 2.2f));

    /// <summary>
    /// Thrown back within a tenth of the time, then recovering from a third on.
    /// </summary>
    static FigurePose Flinch(float at) =>
        new FigurePose(Stretch: -.06f, Lean: -15, Tilt: -10 + 3 * Wave(at * 4), Hair: 8, LeftArm: 38, RightArm: 38, Hop: 26)
        * (Smooth(at * 10) * Smooth((1 - at) * 1.5f));

    // Arms wide, on tiptoe, swaying with the beat.
    static FigurePose Sing(float at) => new FigurePose(
        Jump: 10 * MathF.Abs(Wave(at)),
        Stretch: .035f,
        Breath: 6,
        Lean: 4 * Wave(at),
        Tilt: 7 * Wave(at - .08f),
        Hair: -4 * Wave(at - .2f),
        LeftArm: 42 + 14 * Wave(at),
        RightArm: 42 - 14 * Wave(at),
        Squeeze: .12f * Wave(at * 2),
        Hop: 22 * MathF.Abs(Wave(at)));

    /// <summary>
    /// The delayed tilt is not zero at either end, so Arc has to fade the whole pose in and out.
    /// </summary>
    static FigurePose Dizzy(float at) =>
        new FigurePose(Lean: 8 * Wave(at * 2), Tilt: 12 * Wave(at * 2 - .2f), Breath: -6, LeftArm: -14, RightArm: -14) * Arc(at);

    // A flourish of the arms, then down from the hip and up again.
    static FigurePose Bow(float at) =>
        new FigurePose(Stretch: .03f, LeftArm: 40, RightArm: 40) * Arc(at / .3f)
        + new FigurePose(Stretch: -.09f, Breath: -16, Lean: 30, Tilt: 16, Hair: -8, LeftArm: 50, RightArm: -24)
        * (Smooth((at - .15f) * 4) * Smooth((1 - at) * 5));

    /// <summary>
    /// One round is two steps, with jumps peaking at .25 and .75. Both ends share one pose, leaning
    /// by 4, so rounds join smoothly.
    /// </summary>
    static FigurePose Walk(float at) => new(
        Jump: 26 * MathF.Abs(Wave(at)),
        Lean: 4 + 3 * Wave(at),
        Tilt: -3 * Wave(at),
        LeftArm: 20 * Wave(at),
        RightArm: -20 * Wave(at),
        Hop: 30 * MathF.Abs(Wave(at - .1f)));

    /// <summary>
    /// Counts in whole turns: .25 gives 1, .75 gives -1. Whole multiples of the share therefore
    /// close a loop.
    /// </summary>
    static float Wave(float turns) => MathF.Sin(turns * MathF.Tau);

    /// <summary>
    /// Zero outside its span, so that a phase can be placed by shifting and dividing: Arc((at -
    /// .12f) / .26f) peaks at .25.
    /// </summary>
    static float Arc(float at) => at is > 0 and < 1 ? MathF.Sin(at * MathF.PI) : 0;

    /// <summary>
    /// Eases from 0 to 1 and then stays there, so a factor sets the speed: at * 2 is done at half
    /// time.
    /// </summary>
    static float Smooth(float at) => (1 - MathF.Cos(Math.Clamp(at, 0, 1) * MathF.PI)) / 2;
}
