/*
 * Draws the Strays' faces and holds the table that says how each Stray is built. Stray looks up a
 * Build by its id, makes a Creature from the brush, the mood and three colours, and runs the
 * build's Body or Limb on it. Eye and Mouth read the mood, so the same body can be drawn with
 * different expressions. Negative y is up, because the feet stand at the origin.
 */
namespace Korvane.Painter;

/// <summary>
/// A Stray: half lost thing, half sea creature. It stands on the origin and is about 300 high before its build scales it.
/// </summary>
sealed partial class Creature(Gouache brush, Mood mood, SKColor main, SKColor second, SKColor trim)
{
    /// <param name="Limb">A wing or claw, drawn to the right of the origin; it is put on both shoulders and can move.</param>
    public sealed record Build(
        Action<Creature> Body,
        float Scale,
        Knot Face,
        float BustSize,
        Action<Creature>? Limb = null,
        Knot Shoulder = default);

    /// <summary>
    /// The keys must equal the ids in the enemies' data, or the lookup in Stray throws. Face,
    /// BustSize and Shoulder are in units before scaling: sock_eel at scale 2 has its face at (-40,
    /// -470) and a bust 400 across.
    /// </summary>
    public static readonly Dictionary<string, Build> Builds = new()
    {
        ["sock_eel"] = new(it => it.SockEel(), 2, (-20, -235), 200),
        ["brolly_bat"] = new(it => it.BrollyBat(), 2, (0, -180), 230, it => it.BrollyWing(), (24, -210)),
        ["glove_starfish"] = new(it => it.GloveStarfish(), 1.9f, (0, -125), 230),
        ["teapot_turtle"] = new(it => it.TeapotTurtle(), 2, (-40, -120), 260),
        ["keyring_crab"] = new(it => it.KeyringCrab(), 2, (0, -150), 230, it => it.KeyClaw(), (62, -110)),
        ["specs_puffer"] = new(it => it.SpecsPuffer(), 1.9f, (0, -150), 230),
        ["suitcase_clam"] = new(it => it.SuitcaseClam(), 2, (0, -140), 260),
        ["alarm_urchin"] = new(it => it.AlarmUrchin(), 1.8f, (0, -130), 240),
        ["page_stork"] = new(it => it.PageStork(), 2.1f, (-16, -310), 190, it => it.PageWing(), (20, -220)),
        ["plug_octopus"] = new(it => it.PlugOctopus(), 2, (0, -165), 220, it => it.PlugArm(), (50, -96)),
        ["bowler_jelly"] = new(it => it.BowlerJelly(), 2, (0, -210), 240),
        ["hamper_lobster"] = new(it => it.HamperLobster(), 2, (0, -185), 220, it => it.ForkClaw(), (40, -134)),
        ["chess_flounder"] = new(it => it.ChessFlounder(), 2, (0, -200), 230),
        ["bookmark_sardines"] = new(it => it.BookmarkSardines(), 2, (-30, -170), 250),
        ["bottle_fleet"] = new(it => it.BottleFleet(), 2, (0, -110), 270),
        ["denture_piranha"] = new(it => it.DenturePiranha(), 1.9f, (0, -130), 240),
        ["brolly_typhoon"] = new(it => it.BrollyTyphoon(), 2.5f, (0, -240), 250),
        ["grand_hermit"] = new(it => it.GrandHermit(), 2.4f, (0, -200), 290, it => it.HermitClaw(), (96, -84)),
        ["kettle_whale"] = new(it => it.KettleWhale(), 2.4f, (-20, -140), 300),
        ["bottled_choir"] = new(it => it.BottledChoir(), 2.5f, (0, -250), 240),
        ["unanswered"] = new(it => it.Unanswered(), 2.5f, (-50, -280), 210, it => it.LetterWing(), (62, -176)),
        ["hush"] = new(it => it.Hush(), 2.45f, (0, -250), 280),
    };

    void Eyes(float x, float y, float apart, float radius, bool sleepy = false)
    {
        foreach (int side in Sides)
            Eye(x + side * apart, y, radius, sleepy);
    }

    /// <summary>
    /// All the numbers here are for an eye of radius 10; the scale does the rest, so radius 15 is
    /// drawn at 1.5.
    /// </summary>
    void Eye(float x, float y, float radius, bool sleepy = false)
    {
        using var there = brush.At(x, y, scale: radius / 10);
        // Cancels the scale, so that outlines are equally thick on large and small eyes: at radius
        // 20 the width is halved and then doubled again.
        brush.LineWidth *= 10 / radius;
        brush.Fill(Shape.Circle(0, 0, 10), Cream, .4f, .8f);
        brush.LineWidth /= 10 / radius;
        // These moods close the eye to one curve, whose middle rises for Happy and sags for Blink
        // and Hurt. The return leaves out pupil, lid and tear.
        if (mood is Mood.Happy or Mood.Blink or Mood.Hurt)
        {
            brush.Ink(Plum, 2.8f, (-6, 1), (0, mood == Mood.Happy ? -4 : 4), (6, 1));
            return;
        }
        // Sadness lowers the pupil; shock shrinks it and takes away its highlight.
        brush.Dot(-1.5f, mood == Mood.Sad ? 2.5f : 1, mood == Mood.Shocked ? 2.6f : 5.6f, Plum);
        brush.Dot(-3.4f, -1, mood == Mood.Shocked ? 0 : 1.8f, Cream);
        // A sleepy lid shows in the Normal mood alone, since it would hide the pupil of a sad or
        // shocked eye.
        if (sleepy && mood == Mood.Normal)
        {
            brush.Flat(Shape.Closed((-10, -1, 1), (-6, -8), (6, -8), (10, -1, 1)), Shade(main));
            brush.Ink(Plum, 2, (-10, -1), (10, -1));
        }
        if (mood == Mood.Sad)
            brush.Flat(Shape.Drop(7, 15, 3.4f), Glass);
    }

    void Mouth(float x, float y, float width)
    {
        // Shock ignores the width. In the last case the middle of the stroke makes the expression:
        // width 20 puts it 9 below the ends for a smile, or 7 above them for Sad and Hurt.
        if (mood == Mood.Shocked)
            brush.Fill(Shape.Oval(x, y + 4, 7, 10), Hex("#8C2F44"), .5f);
        else if (mood == Mood.Happy)
            brush.Fill(Shape.Closed((x - width, y - 2, 1), (x + width, y - 2, 1), (x, y + width)), Hex("#8C2F44"), .5f);
        else
            brush.Ink(Plum, 3.6f, (x - width, y), (x, y + width * (mood is Mood.Sad or Mood.Hurt ? -.35 : .45)), (x + width, y));
    }

    void Cheeks(float x, float y, float apart)
    {
        foreach (int side in Sides)
            brush.Dust(x + side * apart, y, 13, 9, Hex("#E2554F"), .6f);
    }
}
