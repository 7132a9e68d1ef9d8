/*
 * Paints whole outfits, the breeches that some of them share, and what is worn on the back.
 * Heights depend on the look: HipY and NeckY are negative, so HipY - 70 is above the hip, while
 * HipY * .5 is halfway from the hip to the ground. An outline is filled first, and patterns are
 * then painted inside brush.Within so that they stop at its edge. Tailcoat, Jumper and Poncho call
 * Breeches before their upper garment, which overlaps the waistband.
 */
namespace Korvane.Painter;

// The clothes that show the legs, and those with an outline of their own.
sealed partial class Figure
{
    void Tailcoat()
    {
        // The tails precede the breeches and the coat, which overlap their inner edges and tops.
        // With Waist 100 and HipY -300 the tips are at x = ±178, y = -78.
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed(
                    (side * look.Waist * .7, HipY - 70, 1), (side * (look.Waist + 6), HipY - 84), (side * (look.Waist + 44), HipY * .7),
                    (side * (look.Waist + 78), HipY * .26, 1), (side * (look.Waist + 4), HipY * .6)),
                Shade(look.Main));
        Breeches();
        var outline = Cut(HipY - 40, look.Waist + 4, 0, 6);
        brush.Fill(outline, look.Main);
        var vest = Shape.Mirrored((0, NeckY), (36, NeckY, 1), (look.Waist * .56, HipY - 40, 1), (16, HipY - 16, 1), (0, HipY - 34, 1));
        brush.Fill(vest, look.Second);
        using (brush.Within(vest))
            Weave(vest, look.Trim);
        foreach (int side in Sides)
            brush.Fill(
                Shape.Polygon((side * 34, NeckY + 4), (side * 66, NeckY + 40), (side * 30, NeckY + 128)), Light(look.Main), .7f, .8f);
        for (int i = 0; i < 3; i++)
            Button(0, HipY - 56 - i * 32, Gold, 6.5f);
    }

    void Jumper()
    {
        Breeches();
        var outline = Cut(HipY - 26, look.Waist + 12, .5f, 8);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
            Weave(outline, look.Trim);
        // Takes the same height as the Cut above, so that the band sits on the jumper's edge;
        // change both together.
        brush.Band(Hem(HipY - 26, look.Waist + 4, 4, 8), look.Second, 20, .8f);
    }

    void Doublet()
    {
        foreach (int side in Sides)
        {
            // With Waist 100 the puffs are centred at x = ±64 and are 54 in half-width, which
            // leaves a gap of 20 between them. The upper garment comes later and covers their
            // tops.
            float x = side * (look.Waist * .5f + 14);
            brush.Fill(Shape.Oval(x, HipY - 8, 54, 58), look.Second);
            foreach (int slash in Sides)
                brush.Ink(look.Main, 9, (x + slash * 10, HipY - 56), (x + slash * 26, HipY - 8), (x + slash * 12, HipY + 42));
        }
        var outline = Cut(HipY - 56, look.Waist + 4, 0, 26);
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            Weave(outline, Light(look.Main));
            brush.Band(Shape.Open((-look.Shoulder, NeckY + 24), (look.Waist + 10, HipY - 56)), look.Trim, 24, .7f);
        }
        brush.Star(10, NeckY + 116, 20, Gold);
    }

    void Tutu()
    {
        var bodice = Cut(HipY - 20, look.Waist + 2, 0);
        brush.Fill(bodice, look.Second);
        using (brush.Within(bodice))
            Weave(bodice, look.Main);
        // The wider layer hangs 24 units lower and is painted first, so it shows as a border below
        // the second one.
        foreach (var (reach, drop, colour) in new[] { (look.Waist + 116, 24f, look.Trim), (look.Waist + 84, 0f, look.Main) })
        {
            // Fifteen points cut a half circle into 14 steps from right to left, and odd ones sit
            // 15 units lower to make the scallops. In the second layer with Waist 100, i = 0 gives
            // (184, HipY - 36) and i = 7 gives (0, HipY + 17). Change 15 and 14 together.
            Knot[] frill = [.. Enumerable.Range(0, 15).Select(i =>
                new Knot(reach * MathF.Cos(i * MathF.PI / 14), HipY - 36 + drop + 38 * MathF.Sin(i * MathF.PI / 14) + i % 2 * 15))];
            // The waist points run from left to right because the frill ends on the left; the
            // opposite order would make the outline cross itself.
            brush.Fill(Shape.Closed([.. frill, (-look.Waist, HipY - 62, 1), (0, HipY - 52), (look.Waist, HipY - 62, 1)]), colour);
        }
    }

    void Poncho()
    {
        Breeches();
        float reach = MathF.Max(look.Shoulder, look.Waist) + 76;
        // The fringe starts above the hem and is painted first, so the cloth hides its upper ends.
        // Dividing by 7.2 at the top and 7 at the bottom fans it out; at i = 7 the lower end is
        // exactly at reach.
        for (int i = -7; i <= 7; i++)
            brush.Rod(look.Second, 6, (i * reach / 7.2, HipY - Math.Abs(i) * 9), (i * reach / 7, HipY + 46 - Math.Abs(i) * 9.6));
        var outline = Shape.Mirrored(
            (0, NeckY - 6), (44, NeckY), (look.Shoulder + 14, NeckY + 40), (reach, HipY - 46, 1), (0, HipY + 26, 1));
        brush.Fill(outline, look.Main);
        using (brush.Within(outline))
        {
            Weave(outline, Light(look.Main));
            // Each stripe is the hem line lifted by up, so these points must follow the hem points
            // of the outline.
            foreach (var (up, colour) in new[] { (22f, look.Trim), (50, look.Second) })
                brush.Band(Shape.Open((-reach, HipY - 46 - up, 1), (0, HipY + 26 - up, 1), (reach, HipY - 46 - up, 1)), colour, 14, .5f);
        }
    }

    void DivingSuit()
    {
        var outline = Cut(HipY + 16, look.Waist + 2, .4f, 20);
        brush.Fill(outline, look.Main);
        brush.Band(Shape.Open((-look.Waist - 2, HipY - 44), (0, HipY - 28), (look.Waist + 2, HipY - 44)), Leather, 26);
        // The i * i * 6 term lifts the two outer weights by 6 units to follow the sag of the belt.
        for (int i = -1; i <= 1; i++)
            brush.Fill(Shape.Box(i * 60 - 19, HipY - 54 - i * i * 6, 38, 50, 8), Hex("#7E86B4"));
        brush.Fill(Shape.Mirrored((0, NeckY), (look.Shoulder - 10, NeckY + 10), (look.Shoulder - 24, NeckY + 80), (0, NeckY + 112)), Gold);
        // Lifts of 0, 7 and 28 units bend the row of five buttons along the lower edge of the
        // collar.
        for (int i = -2; i <= 2; i++)
            Button(i * 36, NeckY + 94 - i * i * 7, Brown, 7);
    }

    void Skirt()
    {
        float hemWidth = look.Waist + 84,
            hemY = HipY * .5f;
        var skirt = Shape.Mirrored(
            (0, NeckY + 140), (look.Waist, NeckY + 140, 1), (hemWidth - 30, HipY - 10), (hemWidth, hemY, 1), (0, hemY + 16));
        brush.Fill(skirt, look.Second);
        using (brush.Within(skirt))
        {
            Weave(skirt, look.Trim);
            Folds(look.Second, NeckY + 170, hemY + 10, -96, -34, 34, 96);
            brush.Band(Hem(hemY, hemWidth, 10, 14), look.Main, 14, .5f);
        }
        // Painted after the skirt, whose top at NeckY + 140 lies under the bodice's side points at
        // NeckY + 170.
        brush.Fill(
            Shape.Mirrored(
                (0, NeckY - 6), (40, NeckY - 2), (look.Shoulder, NeckY + 26), (look.Waist + 2, NeckY + 128),
                (look.Waist + 22, NeckY + 170, 1), (18, NeckY + 176, 1), (0, NeckY + 150, 1)),
            look.Main);
        for (int i = 0; i < 3; i++)
            Button(0, NeckY + 70 + i * 30, look.Trim);
    }

    void Breeches() =>
        brush.Fill(
            Shape.Mirrored(
                (0, HipY - 70), (look.Waist, HipY - 70, 1), (look.Waist, HipY - 14), (LegGap + 22, HipY + 26, 1), (8, HipY + 24, 1),
                (0, HipY + 8, 1)),
            LegColour, .6f, .8f);

    /// <summary>What is worn on the back. It stands behind the legs and is painted with them.</summary>
    void BehindBack()
    {
        float reach = MathF.Max(look.Shoulder, look.Waist) + 110;
        if (look.Back == Back.Cape)
        {
            var cape = Shape.Closed(
                (-look.Shoulder, NeckY + 30), (look.Shoulder, NeckY + 30), (reach - 40, HipY - 30), (reach + 10, HipY * .3, 1),
                (reach * .5, HipY * .3 + 4), (0, HipY * .3 + 22), (-reach * .5, HipY * .3), (-reach - 30, HipY * .42, 1),
                (40 - reach, HipY - 50));
            var velvet = Mix(look.Main, Hex("#7A2E52"), .6f);
            brush.Fill(cape, velvet);
            // The stroke is centred on the cape's edge, so the clip leaves just the inner 11 of
            // its 22 units as a lining. The contour follows outside the clip to keep its full
            // width.
            using (brush.Within(cape))
                brush.Line(cape, look.Second, 22, 1, Gouache.Unbroken);
            brush.Line(cape, Contour(velvet), brush.LineWidth);
            Folds(velvet, NeckY + 120, HipY * .36f, 30 - reach, reach - 36);
        }
        else if (look.Back == Back.Hose)
            brush.Rod(look.Second, 16, (-90, NeckY - 90), (-236, NeckY - 130), (-262, NeckY + 40), (-190, HipY), (-90, HipY - 50));
    }
}
