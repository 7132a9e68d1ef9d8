/*
 * Paints the hair that lies over the face and forehead, in coordinates around the head's centre.
 * `HairInFront` picks a method by `look.Hair`, and related styles share one. Many styles lay a
 * dome with `Fringe`, then cover it with clumps from `Lock` or fine lines from `Strand`; curls and
 * the bald head use puffs, and the tower builds its own outline. Later strokes cover earlier ones,
 * so the order of the calls sets which lock lies on top.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void HairInFront()
    {
        // A style without an arm gives null, and the call below then draws nothing in front.
        Action? paint = look.Hair switch
        {
            Hair.Bob => BobInFront,
            Hair.Long => LongInFront,
            Hair.Messy => MessyInFront,
            Hair.Curls or Hair.Cloud => CurlsInFront,
            Hair.Braids or Hair.Bun or Hair.Pigtails => BraidsInFront,
            Hair.Tail => TailInFront,
            Hair.Bald => BaldInFront,
            Hair.Tower => TowerInFront,
            Hair.Curtain => CurtainInFront,
            Hair.Swept => SweptInFront,
            Hair.Quiff => QuiffInFront,
            Hair.Crop => CropInFront,
            Hair.Wings => PeakInFront,
            _ => null,
        };
        paint?.Invoke();
    }

    void BobInFront()
    {
        Fringe((132, -20), (80, -76), (0, -90), (-80, -76), (-132, -20));
        // The side locks come first and the ones over the forehead after them, so the roots
        // overlap towards the crown. The bend changes sign with `side` so that both sides bulge
        // outward.
        foreach (int side in Sides)
        {
            Lock((side * 60, -150), (side * 150, 128), 58, side * -34);
            Lock((side * 40, -158), (side * 124, 56), 52, side * -30);
        }
        Lock((-10, -166), (-96, -18), 58, 16);
        Lock((20, -166), (98, -22), 56, -14);
        Lock((14, -168), (50, -38), 56, -8);
        Lock((-6, -168), (-54, -34), 56, 12);
        Lock((8, -170), (0, -44), 60, 6);
    }

    // One eye is behind the hair.
    void CurtainInFront()
    {
        Fringe((134, -10), (110, -70), (40, -104), (-60, -80), (-134, -10));
        Lock((60, -150), (150, 118), 54, -34);
        Lock((34, -160), (132, 30), 56, -34);
        // These four locks work inward from the left edge and cover the eye that `Features` leaves
        // out for this style. Moving them aside would show a face with a missing eye.
        Lock((-50, -150), (-154, 138), 62, 36);
        Lock((-30, -158), (-122, 124), 70, 30);
        Lock((0, -164), (-86, 98), 78, 26);
        Lock((26, -166), (-40, 70), 76, 22);
        // The locks have covered the highlights that `Fringe` drew, so a new one goes on last.
        Shine((-70, -96), (-40, -118), (0, -128));
    }

    void LongInFront()
    {
        // The sharp knot at (-20, -96) is the parting, and the two strands below start just either
        // side of it to fall away from it.
        Fringe((132, 10), (108, -50), (40, -86), (-20, -96, 1), (-60, -60), (-112, -6), (-132, 20));
        Strand(.6f, 3.6f, (-18, -164), (40, -130), (116, -60));
        Strand(.6f, 3.6f, (-24, -164), (-80, -120), (-126, -30));
    }

    void MessyInFront()
    {
        Fringe((130, -30), (80, -80), (0, -92), (-80, -80), (-130, -30));
        Lock((80, -140), (150, 20), 50, -22);
        Lock((-80, -140), (-148, 24), 50, 22);
        Lock((50, -150), (112, -24), 54, -14);
        Lock((-40, -150), (-112, -20), 54, 18);
        Lock((20, -158), (64, -30), 54, 8);
        Lock((-20, -160), (-66, -26), 56, -8);
        Lock((0, -160), (-6, -38), 56, 14);
        // The last two tips lie above their roots, at y -222 and -214 against -140, so these tufts
        // stick up from the crown.
        Lock((10, -140), (-52, -222), 46, -10);
        Lock((20, -140), (44, -214), 44, 8);
    }

    void CurlsInFront()
    {
        brush.Puffs(
            look.HairColour, (-130, -60, 36), (-96, -98, 38), (-48, -122, 38), (4, -128, 38), (54, -120, 38), (100, -96, 38),
            (132, -56, 36));
    }

    void BraidsInFront()
    {
        // The sharp middle knot parts the hair in the centre. The first strand continues that
        // parting up to the top of the head, so the two belong together.
        Fringe((128, -10), (96, -64), (0, -104, 1), (-96, -64), (-128, -10));
        Strand(.7f, 4, (0, -168), (0, -104));
        Strand(.5f, 3.6f, (14, -160), (70, -120), (124, -40));
        Strand(.5f, 3.6f, (-14, -160), (-70, -120), (-124, -40));
    }

    void TailInFront()
    {
        Fringe((126, -20), (70, -78), (0, -76), (-60, -30, 1), (-84, -60), (-118, 0, 1));
        Strand(.6f, 3.6f, (100, -140), (20, -120), (-56, -50));
    }

    void BaldInFront()
    {
        // Puffs are placed beside the ears only; the crown gets nothing here.
        foreach (int side in Sides)
            brush.Puffs(look.HairColour, (side * 146, -6, 26), (side * 150, 26, 24), (side * 138, -38, 24));
    }

    void TowerInFront()
    {
        var tower = Shape.Closed(
            (-150, 16, 1), (-166, -60), (-150, -150), (-116, -250), (-84, -330), (0, -366), (84, -336), (118, -250), (152, -150),
            (166, -60), (150, 16, 1), (118, -60), (40, -96), (0, -84, 1), (-50, -100), (-118, -54));
        brush.Fill(tower, look.HairColour);
        using (brush.Within(tower))
        {
            // The five waves climb 52 at a time, from y -110 to -318. The strands run to 170 on
            // both sides, past the tower's widest point at 166, so the clip ends them at its
            // outline.
            for (int i = 0; i < 5; i++)
            {
                float y = -110 - i * 52;
                Strand(.75f, 5, (-170, y + 34), (-60, y - 14), (60, y - 6), (170, y - 40));
                Shine((-100 + i * 12, y - 6), (-40, y - 32), (10, y - 34));
            }
            brush.Band(Shape.Open((-160, -178), (0, -214), (160, -226)), look.Second, 15, .8f);
        }
        // The ship's origin is close to the tower's top at (0, -366). It is drawn after the clip
        // has ended, since it stands outside the hair.
        using (brush.At(4, -366, 4))
        { // a ship rides the wave of hair
            brush.Band(Shape.Open((0, -6), (0, -128)), Wood, 7);
            brush.Fill(Shape.Closed((-4, -112, 1), (-54, -76), (-58, -26, 1), (-4, -32, 1)), Cream);
            brush.Fill(Shape.Closed((6, -118, 1), (46, -64), (48, -30, 1), (6, -34, 1)), look.Second);
            brush.Fill(Shape.Closed((0, -128, 1), (30, -138), (26, -122), (0, -114, 1)), look.Main, 1, .7f);
            // The hull comes after the mast and sails to cover the foot of the mast.
            brush.Fill(Shape.Closed((-74, -24, 1), (0, -12), (76, -30, 1), (48, 20), (-44, 20)), Wood);
            brush.Line(Shape.Open((-58, -8), (0, 0), (62, -12)), Gold, 5);
        }
        foreach (var (x, y) in new[] { (-96, -120), (-70, -262), (104, -160) })
            brush.Fill(Shape.Oval(x, y, 9, 9), Cream);
    }

    /// <summary>The dome of hair over the forehead; `edge` runs from right temple to left temple.</summary>
    void Fringe(params Knot[] edge)
    {
        // The fixed knots run from the left temple over the crown to the right one, and `edge`
        // leads back. Given from left to right instead, the outline would cross itself.
        var outline = Shape.Closed([(-150, 36, 1), (-163, -30), (-124, -132), (0, -172), (124, -132), (163, -30), (150, 36, 1), .. edge]);
        brush.Fill(outline, look.HairColour);
        using (brush.Within(outline))
        {
            Shine((-112, -84), (-60, -122), (0, -132));
            Shine((24, -131), (60, -120));
        }
    }

    /// <summary>One clump of hair from root to tip, fullest at two thirds.</summary>
    void Lock(Knot root, Knot tip, float width, float bend = 0, SKColor? colour = null)
    {
        // `across` is the unit vector at right angles to the lock. Root and tip must differ, or
        // the division by a zero length gives coordinates that are not numbers. For a lock that
        // hangs down it points left, so a positive bend bulges left and a negative one right.
        float dx = tip.X - root.X,
            dy = tip.Y - root.Y,
            length = MathF.Sqrt(dx * dx + dy * dy),
            acrossX = -dy / length,
            acrossY = dx / length;
        // Gives a point at `share` of the way to the tip, moved sideways. The bend is added on
        // both edges, so it curves the lock without widening it. For (8, -170) to (0, -44) with
        // width 60 and bend 6, the point at .7 is about (-31, -84) and the one at .74 on the other
        // edge about (20, -76).
        Knot Along(float share, float aside) =>
            new(root.X + dx * share + acrossX * (aside + bend), root.Y + dy * share + acrossY * (aside + bend));
        // The outline goes down one edge and back up the other. `with` makes copies whose ends are
        // sharp whatever the caller passed, so locks taper to points.
        brush.Fill(
            Shape.Closed(
                root with
                {
                    Sharp = true,
                },
                Along(.38f, width * .42f),
                Along(.7f, width * .46f),
                tip with
                {
                    Sharp = true,
                },
                Along(.74f, -width * .4f),
                Along(.38f, -width * .42f)),
            colour ?? look.HairColour,
            .9f, .75f);
    }

    void Strand(float alpha, float width, params Knot[] knots) => brush.Line(Shape.Open(knots), Contour(look.HairColour), width, alpha);

    void Shine(params Knot[] knots) => brush.Line(Shape.Open(knots), Shift(look.HairColour, 0, 4, 13), 9, .7f, .1f);
}
