namespace Korvane.Engine;

/// <summary>A movement that every figure knows. <paramref name="PoseAt"/> takes the share of its time that has passed.</summary>
/// <param name="Face">Shown while it plays, and afterwards too if it <paramref name="KeepsFace"/>.</param>
sealed record FigureAnimation(string Name, float Seconds, Func<float, FigurePose> PoseAt, string Face = "", bool KeepsFace = false)
{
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
    ];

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
        var (crouch, flight, landing) = (Arc(at / .14f), Arc((at - .12f) / .26f), Arc((at - .37f) / .14f));
        var raised = Smooth((at - .08f) * 7) * Smooth((1 - at) * 5);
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

    static float Wave(float turns) => MathF.Sin(turns * MathF.Tau);

    static float Arc(float at) => at is > 0 and < 1 ? MathF.Sin(at * MathF.PI) : 0;

    static float Smooth(float at) => (1 - MathF.Cos(Math.Clamp(at, 0, 1) * MathF.PI)) / 2;
}
