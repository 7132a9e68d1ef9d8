/*
 * Paints what a figure wears on its head. Headwear picks one painter from look.Hat, and Head calls
 * it after the face and hair, so hats cover both. Coordinates are relative to the brush as it
 * stands, which Head may already have shifted and tilted. Painters use brush.At for a local origin
 * and brush.Within to keep folds and stripes inside a shape that was filled just before.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    /// <summary>
    /// Hat.None has no arm, so nothing is painted. When adding a hat, give it an arm here and also
    /// check the list in Head that decides which hats cast a shadow on the forehead.
    /// </summary>
    void Headwear()
    {
        Action? paint = look.Hat switch
        {
            Hat.Souwester => Souwester,
            Hat.Bicorne => Bicorne,
            Hat.Wrap => Wrap,
            Hat.PaperBoat => PaperBoat,
            Hat.Wreath => Wreath,
            Hat.TopHat => TopHat,
            Hat.Beret => Beret,
            Hat.Candles => Candles,
            Hat.Cap => Cap,
            Hat.Bobble => Bobble,
            Hat.Toque => Toque,
            Hat.Goggles => Goggles,
            Hat.Plumed => Plumed,
            Hat.Pointed => Pointed,
            Hat.Kerchief => Kerchief,
            Hat.Mortarboard => Mortarboard,
            Hat.Bowler => Bowler,
            Hat.Boater => Boater,
            Hat.Nightcap => Nightcap,
            Hat.Helmet => Helmet,
            Hat.Hood => Hood,
            Hat.Turban => Turban,
            Hat.Weathervane => Weathervane,
            Hat.Earmuffs => Earmuffs,
            Hat.HeadMirror => HeadMirror,
            Hat.Horns => Horns,
            _ => null,
        };
        paint?.Invoke();
    }

    /// <summary>
    /// Brim first, then the crown over it, then a band across the join. Weathervane calls this too,
    /// so a change here shows on both hats.
    /// </summary>
    void Souwester()
    {
        brush.Fill(
            Shape.Closed(
                (-196, -40, 1), (-206, -66), (-130, -104), (0, -112), (130, -104), (206, -70), (200, -42, 1), (120, -72), (0, -84),
                (-120, -70)),
            look.Main);
        var crown = Shape.Closed((-128, -94, 1), (-126, -158), (-66, -212), (10, -222), (84, -204), (130, -152), (130, -94, 1), (0, -112));
        brush.Fill(crown, look.Main);
        using (brush.Within(crown))
        {
            brush.Line(Shape.Open((-40, -214), (-62, -160), (-58, -96)), Contour(look.Main), 4, .7f);
            brush.Line(Shape.Open((44, -216), (66, -160), (62, -96)), Contour(look.Main), 4, .7f);
        }
        brush.Band(Shape.Open((-130, -100), (0, -118), (132, -100)), look.Second, 15);
    }

    void Bicorne()
    {
        using (brush.At(0, 24))
        {
            brush.Fill(
                Shape.Closed(
                    (-214, -70, 1), (-160, -128), (-96, -212), (0, -236), (96, -212), (160, -128), (214, -70, 1), (110, -96), (0, -104),
                    (-110, -96)),
                look.Main);
            brush.Band(
                Shape.Open((-206, -76), (-156, -126), (-94, -204), (0, -226), (94, -204), (156, -126), (206, -76)),
                look.Trim, 11, .8f);
            // Three ovals of radius 34, 20 and 8 share one centre. Painted from large to small,
            // each leaves a ring of the one before.
            brush.Fill(Shape.Oval(0, -160, 34, 34), look.Second);
            brush.Fill(Shape.Oval(0, -160, 20, 20), Cream);
            brush.Fill(Shape.Oval(0, -160, 8, 8), look.Trim, 1, .6f);
        }
    }

    void Wrap()
    {
        var cloth = Shape.Closed(
            (-150, -62, 1), (-158, -140), (-90, -216), (20, -232), (120, -200), (160, -130), (150, -62, 1), (80, -104), (0, -116),
            (-80, -104));
        brush.Fill(cloth, look.Second);
        using (brush.Within(cloth))
        {
            // The stripes end at x -170 and 170, wider than the cloth, and rely on the clip to
            // trim them. Their three points climb by 34, 30 and 44 per step, so they fan out
            // instead of running parallel. Even steps are broad trim, odd ones thin creases.
            for (int i = 0; i < 4; i++)
                brush.Line(
                    Shape.Open((-170, -90 - i * 34), (0, -140 - i * 30), (170, -74 - i * 44)),
                    i % 2 == 0 ? look.Trim : Contour(look.Second),
                    i % 2 == 0 ? 9 : 4,
                    .9f);
        }
        brush.Fill(Shape.Closed((70, -214), (84, -286), (128, -296, 1), (112, -220)), look.Second);
        brush.Fill(Shape.Closed((84, -208), (150, -262), (186, -230, 1), (116, -194)), look.Second);
        // The knot goes on last because it hides where the two loose ends start.
        brush.Fill(Shape.Oval(86, -206, 24, 22), look.Main);
    }

    void PaperBoat()
    {
        using (brush.At(-14, -150, -9))
        {
            brush.Fill(Shape.Closed((-70, -6, 1), (0, -112, 1), (70, -6, 1)), Cream);
            brush.Line(Shape.Open((0, -108), (2, -10)), Contour(Cream), 4, .6f);
            // The hull follows the sail so that it covers the sail's foot.
            brush.Fill(
                Shape.Closed((-138, -34, 1), (-60, -18), (0, -40, 1), (60, -18), (138, -34, 1), (96, 30, 1), (0, 36), (-96, 30, 1)),
                Cream);
            // Each row is 11 lower and starts 6 further in at the outer edge, following the hull
            // as it narrows towards the bottom.
            for (int i = 0; i < 3; i++)
            {
                brush.Line(Shape.Open((-84 + i * 6, -6 + i * 11), (-20, -2 + i * 11)), Hex("#9A8FA0"), 3.5f, .6f);
                brush.Line(Shape.Open((16, -2 + i * 11), (84 - i * 6, -6 + i * 11)), Hex("#9A8FA0"), 3.5f, .6f);
            }
        }
    }

    void Wreath()
    {
        for (int i = 0; i < 9; i++)
        {
            // Runs from -1 to 1 in steps of .25; the float divisor matters, since whole-number
            // division would give 0 up to the last step. The height follows a parabola: the ends
            // sit at -92 and the middle, i = 4, at -140. Turning by 40 degrees per step keeps the
            // leaves from lining up.
            float across = i / 8f * 2 - 1;
            using (brush.At(across * 142, -92 - (1 - across * across) * 48, i * 40))
            {
                brush.Fill(Shape.Closed((0, 0), (26, -14), (40, 0, 1), (26, 12)), Hex("#5C9463"), 1, .7f);
                // Steps 0, 2, 4, 6 and 8 carry a flower over the leaf, so five of the nine leaves
                // have one.
                if (i % 2 == 0)
                {
                    brush.Fill(Shape.Star(24, 5, .7f), look.Second, 1, .7f);
                    brush.Fill(Shape.Oval(0, 0, 7, 7), Gold, 1, .5f);
                }
            }
        }
    }

    void TopHat()
    {
        using (brush.At(10, -128, 6))
        {
            brush.Fill(Shape.Closed((-92, 0, 1), (-104, -150, 1), (0, -164), (104, -150, 1), (92, 0, 1)), look.Main);
            brush.Band(Shape.Open((-92, -24), (0, -12), (92, -24)), look.Second, 26);
            // The brim is painted last here, so it covers the foot of the crown.
            brush.Fill(Shape.Closed((-150, -10), (0, 10), (150, -10), (140, 12), (0, 30), (-140, 12)), look.Main);
        }
    }

    void Beret()
    {
        brush.Fill(Shape.Closed((-140, -84), (-176, -150), (-90, -214), (40, -214), (150, -150), (136, -86), (0, -116)), look.Main);
        brush.Band(Shape.Open((-136, -84), (0, -116), (134, -86)), look.Second, 14);
        brush.Line(Shape.Open((-26, -212), (-22, -236)), Contour(look.Main), 9);
    }

    void Candles()
    {
        brush.Band(Shape.Open((-136, -84), (0, -122), (136, -84)), Gold, 22);
        for (int i = 0; i < 5; i++)
        {
            // Gives -1, -.5, 0, .5 and 1, so the candles stand 56 apart. Their feet follow a
            // shallow arc, from -104 at the ends to -134 in the middle.
            float across = i / 2f - 1;
            float x = across * 112,
                y = -104 - (1 - across * across) * 30;
            brush.Fill(Shape.Box(x - 9, y - 50, 18, 50, 4), Cream);
            // The glow goes before the flame, or it would wash over it.
            brush.Glow(x, y - 62, 46, Hex("#FFC35A"), .8f, SKBlendMode.SrcOver);
            brush.Fill(Shape.Closed((x, y - 82, 1), (x + 9, y - 62), (x, y - 52), (x - 9, y - 62)), Hex("#FFD970"), 1, .5f);
        }
    }
}
