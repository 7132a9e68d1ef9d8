/*
 * Paints the bare neck and then whatever look.Neck puts around it. Heights are measured from
 * NeckY, so the pieces move together when the neck does. A value without a case leaves just the
 * neck. Inside a case, hanging parts come before the loop or knot that has to cover their upper
 * ends.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Neckwear()
    {
        float neck = NeckY;
        // Skipped for the ruff alone, whose folds take the neck's place.
        if (look.Neck != Neck.Ruff)
            brush.Fill(Shape.Limb((0, neck - 26), (0, neck - 8), (0, neck + 14), 44, 52), Mix(look.Skin, Shade(look.Skin), .5f), .5f);
        switch (look.Neck)
        {
            case Neck.Scarf:
                brush.Fill(
                    Shape.Closed((-52, neck + 18), (-68, neck + 96), (-58, neck + 138, 1), (-24, neck + 134, 1), (-26, neck + 20)),
                    look.Second);
                for (int i = 0; i < 3; i++)
                    brush.Line(Shape.Open((-60 + i * 13, neck + 138), (-62 + i * 13, neck + 152)), Contour(look.Second), 5);
                brush.Band(Shape.Open((-63, neck + 108), (-28, neck + 106)), look.Trim, 9, .5f);
                // The loop reaches down to neck + 48 and so hides the top of the hanging end,
                // which starts at neck + 18.
                brush.Fill(
                    Shape.Closed(
                        (-82, neck + 2), (-40, neck - 22), (40, neck - 22), (82, neck + 2), (66, neck + 34), (0, neck + 48),
                        (-66, neck + 34)),
                    look.Second);
                brush.Line(Shape.Open((-60, neck + 20), (-6, neck + 34), (52, neck + 22)), Contour(look.Second), 3.5f, .6f);
                break;
            case Neck.Ruff:
                // The first pass lays a lower row in the trim colour and the second a cream row
                // over it. In the middle they sit at neck + 42 and neck + 26, so the trim shows
                // below the cream; at the ends both meet at neck + 12.
                for (int pass = 0; pass < 2; pass++)
                for (int i = 0; i < 11; i++)
                {
                    // Runs from -1 to 1 in steps of .2, spacing the folds 17.6 apart.
                    float across = i / 10f * 2 - 1;
                    brush.Fill(
                        Shape.Oval(across * 88, neck + 12 + (1 - across * across) * (pass == 0 ? 30 : 14), 17, pass == 0 ? 22 : 18),
                        pass == 0 ? look.Trim : Cream,
                        .9f, .7f);
                }
                break;
            case Neck.Bow:
                Ribbon(0, neck + 34, look.Second, .85f);
                break;
            case Neck.Cravat:
                brush.Fill(Shape.Closed((-18, neck + 16), (-30, neck + 62), (0, neck + 92, 1), (30, neck + 62), (18, neck + 16)), Cream);
                // The wrapped part covers the top of the hanging end, and the pin then sits on
                // both.
                brush.Fill(
                    Shape.Closed((-46, neck - 12), (0, neck - 2), (46, neck - 12), (44, neck + 16), (0, neck + 30), (-44, neck + 16)),
                    Cream);
                brush.Fill(Shape.Oval(0, neck + 28, 9, 11), look.Second);
                break;
            case Neck.Shawl:
                // The width follows look.Shoulder, so the shawl overhangs the shoulders by 26 on
                // any build.
                var shawl = Shape.Mirrored(
                    (0, neck - 14), (60, neck - 12), (look.Shoulder + 26, neck + 34), (look.Shoulder + 22, neck + 84), (48, neck + 92),
                    (0, neck + 118, 1));
                brush.Fill(shawl, look.Second);
                using (brush.Within(shawl))
                {
                    // The stripes run to 30 past the shoulder, beyond the cloth, and the clip
                    // trims them. The second lies 24 higher at its ends and 26 higher in the
                    // middle.
                    for (int i = 0; i < 2; i++)
                        brush.Line(
                            Shape.Open(
                                (-look.Shoulder - 30, neck + 60 - i * 24), (-50, neck + 70 - i * 22), (0, neck + 94 - i * 26),
                                (50, neck + 70 - i * 22), (look.Shoulder + 30, neck + 60 - i * 24)),
                            look.Trim, 5);
                }
                Button(0, neck + 58, Gold, 12);
                break;
        }
    }
}
