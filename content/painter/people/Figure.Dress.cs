/*
 * Paints the garment chosen by `look.Dress`; `Clothes` maps it to a method and runs that. The
 * garments here share one course: derive the hem from `look` and the body heights, build the
 * outline with `Cut`, fill it, then add pattern, bands and folds inside `brush.Within`. Collars,
 * belts, pockets and buttons follow outside the clip because they lie on top or may pass the
 * silhouette. Heights are offsets from `NeckY`, `HipY` or the hem, so details follow the figure's
 * proportions.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Clothes()
    {
        // The switch only picks the method, and the call comes after it. A dress without an arm of
        // its own falls back to `Robe` instead of throwing.
        Action paint = look.Dress switch
        {
            Dress.Raincoat => Raincoat,
            Dress.Captain => Captain,
            Dress.Gown => Gown,
            Dress.Tunic => Tunic,
            Dress.Longcoat => Longcoat,
            Dress.Apron => Apron,
            Dress.Tailcoat => Tailcoat,
            Dress.Jumper => Jumper,
            Dress.Doublet => Doublet,
            Dress.Tutu => Tutu,
            Dress.Poncho => Poncho,
            Dress.DivingSuit => DivingSuit,
            Dress.Skirt => Skirt,
            _ => Robe,
        };
        paint();
    }

    void Raincoat()
    {
        float hemWidth = look.Waist + 58,
            hemY = HipY + 26;
        var outline = Cut(hemY, hemWidth, .3f);
        brush.Fill(outline, look.Main);
        // The clip is needed because the pattern fills the bounding box and the hem band reaches
        // past both sides. Both `Cut` and `Hem` use the default sag here, which keeps the band
        // parallel to the edge.
        using (brush.Within(outline))
        {
            Weave(outline, Light(look.Main));
            brush.Band(Hem(hemY, hemWidth, 12), look.Trim, 9, .5f);
            Folds(look.Main, NeckY + 150, hemY, -90, 92);
        }
        // The front seam is not clipped, so it stops at hemY + 10, just short of the hem's centre
        // at hemY + 12.
        brush.Line(Shape.Open((4, NeckY + 30), (7, NeckY + 140), (5, hemY + 10)), Contour(look.Main), 4);
        // The three fastenings sit at NeckY + 72, 124 and 176. The cream loop goes down first,
        // then the wooden peg over it, turned 80 degrees so that it stands almost upright.
        for (int i = 0; i < 3; i++)
        {
            float y = NeckY + 72 + i * 52;
            brush.Band(Shape.Open((-16, y), (5, y + 2), (26, y)), Cream, 4, .6f);
            using (brush.At(5, y, 80))
                brush.Fill(Shape.Oval(0, 0, 12, 5.5f), Wood, 1, .7f);
        }
        foreach (int side in Sides)
            using (brush.At(side * hemWidth * .6f, hemY - 62, side * -6))
            {
                brush.Fill(Shape.Box(-24, -12, 48, 44, 8), look.Main, .7f, .8f);
                // The flap reaches 28 to each side against the pocket's 24, so it hides the
                // pocket's top edge and has to be drawn after it.
                brush.Fill(Shape.Closed((-28, -16, 1), (28, -16, 1), (27, 2), (0, 8), (-27, 2)), Light(look.Main), .7f, .8f);
            }
    }

    void Captain()
    {
        float hemWidth = look.Waist + 18;
        float hemY = HipY + 34;
        // This first outline is the cream garment worn underneath. The loop below reuses the
        // variable for the coat, so work that needs the inner shape has to come before it.
        var outline = Cut(hemY, hemWidth, .2f, 4);
        brush.Fill(outline, Cream);
        using (brush.Within(outline))
            Weave(outline, look.Second);
        brush.Band(Shape.Open((-look.Waist, HipY - 42), (0, HipY - 26), (look.Waist, HipY - 42)), Hex("#7A4632"), 24);
        brush.Fill(Shape.Box(-20, HipY - 46, 40, 34, 7), look.Trim);
        brush.Fill(Shape.Box(-9, HipY - 37, 18, 16, 3), Hex("#7A4632"), .5f, .6f);
        // The coat half is described for the right side only and mirrored for the left. The gap
        // between the halves leaves the inner garment and belt visible.
        foreach (int side in Sides)
            using (brush.At(0, 0, mirror: side < 0))
            {
                outline = Shape.Closed(
                    (26, NeckY - 4, 1), (look.Shoulder, NeckY + 24), (look.Waist + 14, NeckY + 120), (hemWidth + 14, hemY - 20),
                    (hemWidth + 20, hemY + 22, 1), (hemWidth * .5, hemY + 26, 1), (look.Waist * .62, HipY - 60), (52, NeckY + 80));
                brush.Fill(outline, look.Main);
                using (brush.Within(outline))
                {
                    // The trim follows the same four points as the coat's front edge, so the two
                    // lists must change together. The clip cuts off the half of the stroke that
                    // falls outside the coat.
                    brush.Band(
                        Shape.Open((26, NeckY - 4), (52, NeckY + 80), (look.Waist * .62, HipY - 60), (hemWidth * .5, hemY + 26)),
                        look.Trim, 12, .6f);
                }
                for (int i = 0; i < 4; i++)
                    Button(78 + i * 5, NeckY + 78 + i * 42, look.Trim, 8);
                // The fringe strands start 12 apart and end 13 apart, so they spread slightly.
                // Their tops, at NeckY + 30, are covered by the shoulder oval, which reaches down
                // to NeckY + 38.
                for (int i = 0; i < 6; i++)
                    brush.Band(
                        Shape.Open((look.Shoulder - 42 + i * 12, NeckY + 30), (look.Shoulder - 40 + i * 13, NeckY + 56)),
                        look.Trim, 7, .5f, .6f, SKStrokeCap.Round);
                brush.Fill(Shape.Oval(look.Shoulder - 12, NeckY + 24, 40, 14), look.Trim);
            }
    }

    void Gown()
    {
        float hemWidth = look.Waist + 122;
        float hemY = -20;
        var outline = Cut(hemY, hemWidth, .9f, 14);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            // The area starts just above the hip, so the skirt is patterned and the bodice stays
            // plain.
            Weave(Shape.Box(-hemWidth, HipY - 40, hemWidth * 2, look.Leg + 60), Light(look.Main));
            // Flounces are laid from the hem upward at y -28, -94 and -160, each 34 narrower per
            // side. Each one covers the top of the one below, so the order matters.
            for (int tier = 0; tier < 3; tier++)
            {
                float y = hemY - 8 - tier * 66,
                    width = hemWidth - tier * 34;
                var knots = new List<Knot> { (-width - 30, y - 40, 1) };
                for (int i = 0; i <= 8; i++)
                {
                    float x = -width - 6 + i * (width + 6) * 2 / 8;
                    // `sag` follows the curve of the hem: 0 at both ends, 6 at i = 2 and 12 in the
                    // middle. `scallop` is half the distance between two cusps.
                    float sag = (1 - MathF.Abs(i - 4) / 4f) * 12,
                        scallop = (width + 6) / 8;
                    knots.Add(new(x, y - 12 + sag, true));
                    // Two smooth knots, 18 below the cusps, form the belly of each scallop. With a
                    // width of 194 the cusps are 50 apart and these knots lie 10 and 40 along. The
                    // ninth cusp ends the row, so nothing follows it.
                    if (i < 8)
                    {
                        knots.Add((x + scallop * .4, y + 6 + sag));
                        knots.Add((x + scallop * 1.6, y + 6 + sag));
                    }
                }
                knots.Add((width + 30, y - 40, 1));
                knots.Add((0, y - 20));
                brush.Fill(Shape.Closed([.. knots]), tier % 2 == 0 ? look.Second : look.Trim, 1, .8f);
            }
        }
        // The flounces run past the garment's sides and paint over its edge, so the contour is
        // drawn afterwards.
        brush.Line(outline, Contour(look.Main), 5);
        brush.Fill(
            Shape.Closed(
                (-34, NeckY + 34, 1), (0, NeckY + 52), (34, NeckY + 34, 1), (26, NeckY + 120), (0, NeckY + 150, 1), (-26, NeckY + 120)),
            look.Trim, .8f, .8f);
        // Each pass makes one cross of the lacing, 12 high, and the crosses start 22 apart.
        for (int i = 0; i < 3; i++)
        {
            brush.Line(Shape.Open((-18, NeckY + 62 + i * 22), (18, NeckY + 74 + i * 22)), look.Main, 4);
            brush.Line(Shape.Open((18, NeckY + 62 + i * 22), (-18, NeckY + 74 + i * 22)), look.Main, 4);
        }
        Ribbon(look.Waist * .5f, NeckY + 150, look.Second, 1.1f);
    }

    void Tunic()
    {
        float hemWidth = look.Waist + 12;
        float hemY = HipY + 6;
        var outline = Cut(hemY, hemWidth, .1f, 4);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
            Weave(outline, look.Trim);
        // The bib is wider than the tunic at the hip and reaches HipY + 42, so it covers the
        // tunic's hem at HipY + 6. The centre stops higher, at HipY + 14, which leaves a notch
        // between the legs.
        var bib = Shape.Mirrored(
            (0, NeckY + 74), (46, NeckY + 72, 1), (52, NeckY + 118), (hemWidth + 4, NeckY + 126, 1), (hemWidth + 12, HipY + 10),
            (hemWidth + 4, HipY + 40, 1), (14, HipY + 42, 1), (0, HipY + 14, 1));
        brush.Fill(bib, look.Second);
        brush.Band(Shape.Open((-42, NeckY + 80), (-54, NeckY + 40), (-46, NeckY + 8)), look.Second, 15);
        brush.Band(Shape.Open((42, NeckY + 80), (54, NeckY + 40), (46, NeckY + 8)), look.Second, 15);
        // The buttons hide where the straps end on the bib, so they come after both.
        Button(-42, NeckY + 82, Gold);
        Button(42, NeckY + 82, Gold);
        using (brush.At(34, HipY + 8, 8))
        {
            brush.Fill(Shape.Box(-17, -15, 34, 30, 3), look.Trim, .8f, .7f);
            brush.Line(Shape.Open((-20, -8), (-12, -8)), Cream, 3);
            brush.Line(Shape.Open((12, 8), (21, 8)), Cream, 3);
        }
    }

    void Longcoat()
    {
        float hemWidth = look.Waist + 52;
        float hemY = -52;
        // The sag of -8 lifts the middle of the hem, and `Hem` below must receive the same value
        // or its band would drift from the edge.
        var outline = Cut(hemY, hemWidth, .3f, -8);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            // The dark wedge reads as the coat's opening. It runs 20 past the hem and relies on
            // the clip to trim it.
            var inner = Shape.Closed((0, NeckY + 190, 1), (42, hemY + 20, 1), (-42, hemY + 20, 1));
            brush.Fill(inner, Shade(look.Main), .6f);
            // The pattern begins at NeckY + 180 and leaves the chest plain for the lapels and
            // buttons. It also passes over the wedge, which was filled first.
            Weave(Shape.Box(-hemWidth, NeckY + 180, hemWidth * 2, 300), Mix(look.Main, look.Trim, .55f));
            brush.Band(Hem(hemY, hemWidth, 6, -8), look.Second, 10, .5f);
            Folds(look.Main, NeckY + 150, hemY, -78, 80);
        }
        foreach (int side in Sides)
        {
            brush.Fill(
                Shape.Closed((0, NeckY + 84, 1), (side * 16, NeckY + 10, 1), (side * 62, NeckY + 14), (side * 48, NeckY + 64, 1)),
                look.Second, 1, .8f);
            for (int i = 0; i < 3; i++)
                Button(side * 20, NeckY + 106 + i * 32, look.Trim, 6.5f);
        }
    }

    void Apron()
    {
        float hemWidth = look.Waist + 66;
        float hemY = HipY + 52;
        var outline = Cut(hemY, hemWidth, .7f);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            Weave(outline, look.Trim);
            brush.Band(Hem(hemY, hemWidth, 8), look.Second, 16, .6f);
            Folds(look.Main, NeckY + 160, hemY, -110, 112);
        }
        // The apron's lower edge is at hemY - 12 in the centre, while the dress reaches hemY + 12,
        // so the dress's hem band stays visible under it.
        var apron = Shape.Mirrored(
            (0, NeckY + 60), (52, NeckY + 58, 1), (60, NeckY + 140), (92, HipY - 10), (88, hemY - 26), (50, hemY - 14), (0, hemY - 12));
        brush.Fill(apron, Cream);
        brush.Band(Shape.Open((-look.Waist - 4, NeckY + 142), (0, NeckY + 152), (look.Waist + 4, NeckY + 142)), look.Second, 15);
        // `Fish` applies its own shift and scale inside this one, so it moves with the pocket.
        using (brush.At(0, HipY - 18))
        {
            brush.Fill(Shape.Box(-40, -24, 80, 52, 12), Mix(Cream, look.Second, .25f), .7f, .7f);
            Fish(26, look.Main);
        }
    }

    void Robe()
    {
        float hemWidth = look.Waist + 40;
        float hemY = -44;
        var outline = Cut(hemY, hemWidth, .2f, 4);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            Weave(outline, look.Trim);
            // The first band runs past the hem and is clipped there. The second stops at NeckY +
            // 100, on top of the first, so one side appears to overlap the other.
            brush.Band(Shape.Open((-44, NeckY), (6, NeckY + 110), (24, hemY + 20)), look.Second, 20);
            brush.Band(Shape.Open((44, NeckY), (0, NeckY + 100)), look.Second, 20);
            Folds(look.Main, NeckY + 200, hemY, -70, 72);
        }
        // The sash and its cord follow one path, so they must be edited together. At widths 44 and
        // 9, about 17.5 of the sash shows on each side of the cord.
        brush.Band(Shape.Open((-look.Waist - 2, NeckY + 138), (0, NeckY + 146), (look.Waist + 2, NeckY + 138)), look.Trim, 44);
        brush.Band(Shape.Open((-look.Waist - 2, NeckY + 138), (0, NeckY + 146), (look.Waist + 2, NeckY + 138)), look.Second, 9);
    }
}
