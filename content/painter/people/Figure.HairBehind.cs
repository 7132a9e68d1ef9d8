/*
 * Paints the back layer of a figure's hair. HairBehind looks at look.Hair and runs one painter, or
 * none, and that painter draws straight onto the shared brush. Coordinates are centred on x = 0
 * with y growing downward, so -160 is near the crown. Within a painter later calls cover earlier
 * ones, so the order of calls decides what shows.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    /// <summary>
    /// Worked out on each read, so it follows look.HairColour and needs no refresh when the look
    /// changes.
    /// </summary>
    SKColor HairShade => Mix(look.HairColour, Shade(look.HairColour), .55f);

    /// <summary>
    /// Styles without an arm, such as Hair.Bald, give null and paint nothing. A new style therefore
    /// compiles but has no back layer until it gets an arm here.
    /// </summary>
    void HairBehind()
    {
        Action? paint = look.Hair switch
        {
            Hair.Bob => BobBehind,
            Hair.Long => LongBehind,
            Hair.Curtain => CurtainBehind,
            Hair.Messy => MessyBehind,
            Hair.Curls => CurlsBehind,
            Hair.Braids => BraidsBehind,
            Hair.Tail => TailBehind,
            Hair.Tower => TowerBehind,
            Hair.Bun => BunBehind,
            Hair.Cloud => CloudBehind,
            Hair.Pigtails => PigtailsBehind,
            Hair.Swept => SweptBehind,
            Hair.Wings => WingsBehind,
            _ => null,
        };
        paint?.Invoke();
    }

    /// <summary>
    /// The rod goes first so that the bun, which spans x -76 to 76, hides its middle and leaves
    /// both ends sticking out.
    /// </summary>
    void BunBehind()
    {
        brush.Rod(Steel, 7, (-96, -250), (92, -176));
        brush.Fill(Shape.Oval(0, -200, 76, 62), look.HairColour);
        Strand(.6f, 4, (-44, -186), (-6, -232), (44, -204));
        brush.Fill(Shape.Oval(0, -30, 160, 130), HairShade);
    }

    void BobBehind()
    {
        brush.Fill(
            Shape.Mirrored((0, -160), (110, -140), (168, -40), (186, 60), (196, 118, 1), (140, 138), (60, 120), (0, 118)),
            HairShade);
    }

    void LongBehind()
    {
        brush.Fill(
            Shape.Mirrored(
                (0, -160), (112, -140), (166, -40), (182, 90), (190, 220), (214, 330, 1), (150, 322), (128, 352, 1), (60, 300), (0, 290)),
            HairShade);
    }

    void CurtainBehind()
    {
        brush.Fill(
            Shape.Mirrored((0, -160), (108, -140), (158, -30), (166, 80), (178, 196, 1), (130, 176), (110, 206, 1), (60, 150), (0, 140)),
            HairShade);
    }

    /// <summary>
    /// Written out point by point instead of mirrored, because the two halves differ slightly, for
    /// example -206, -10 against 204, -6.
    /// </summary>
    void MessyBehind()
    {
        brush.Fill(
            Shape.Closed(
                (-40, -168), (-120, -150, 1), (-128, -118), (-186, -96, 1), (-160, -50), (-206, -10, 1), (-166, 20), (-190, 74, 1),
                (-140, 76), (-120, 116, 1), (0, 100), (122, 112, 1), (140, 72), (188, 78, 1), (166, 24), (204, -6, 1), (162, -46),
                (182, -100, 1), (130, -120), (104, -160, 1)),
            HairShade);
    }

    void CurlsBehind()
    {
        brush.Puffs(
            HairShade, (-150, 70, 52), (150, 70, 52), (-178, 6, 58), (178, 6, 58), (-168, -66, 60), (168, -66, 60), (-120, 112, 40),
            (120, 112, 40));
    }

    void BraidsBehind()
    {
        foreach (int side in Sides)
        {
            // Counts down so that each upper link overlaps the one below. A link is 58 tall but
            // the step is only 38, which leaves 20 of overlap: link 6 runs from 278 to 336, and
            // the tail end starts at 326 to close the gap.
            for (int i = 6; i >= 0; i--)
                brush.Fill(
                    Shape.Closed(
                        (side * (138 + i * 7) - 30, 66 + i * 38), (side * (138 + i * 7), 50 + i * 38),
                        (side * (138 + i * 7) + 30, 66 + i * 38), (side * (138 + i * 7) + 4, 108 + i * 38)),
                    look.HairColour);
            brush.Fill(
                Shape.Closed((side * 184 - 12, 326), (side * 184 + 12, 326), (side * 190 + 20, 374, 1), (side * 190 - 18, 374, 1)),
                look.HairColour);
            // Comes last to cover the join between the braid and its loose end.
            brush.Band(Shape.Open((side * 184 - 18, 326), (side * 184 + 18, 326)), look.Second, 13);
        }
    }

    void TailBehind()
    {
        brush.Fill(
            Shape.Closed((60, -120), (150, -170), (236, -120), (258, 10), (226, 150), (250, 210, 1), (186, 180), (168, 60), (130, -40)),
            look.HairColour);
        Strand(.6f, 4, (120, -110), (206, -60), (206, 110));
        // The tie covers the spot where the strand begins.
        brush.Fill(Shape.Oval(112, -112, 22, 24), look.Second);
    }

    void TowerBehind()
    {
        brush.Fill(Shape.Mirrored((0, -170), (120, -150), (164, -40), (168, 50), (130, 110), (0, 100)), HairShade);
        foreach (int side in Sides)
        {
            brush.Puffs(look.HairColour, (side * 150, 96, 27), (side * 156, 140, 23), (side * 154, 178, 19));
        }
    }
}
