/*
 * Paints the head from back to front: ears, skull, cheeks, features, beard, hair, hat, glasses,
 * and lines of shock. Glance slides the face sideways to suggest a turn, and mood changes the
 * blush, the tilt of the hat and the mouth in a full beard. Skull supplies the outline for filling
 * and clipping, and BeardFront uses it again to find the chin. The order of the steps in Head is
 * what makes each layer cover the right ones.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Head()
    {
        var skin = look.Skin;
        var skull = Skull();
        // Streak is a setting kept on the brush, so it holds for the skin and features until it is
        // set to .11 below, and that value remains after Head returns.
        brush.Streak = .035f;
        // A turned head hides its far ear.
        foreach (int side in Sides)
            if (look.Hair is not (Hair.Long or Hair.Bob) && side * look.Turn < .65f)
            {
                // With Turn at .8, side 1 gives .8 and is skipped, while side -1 is drawn. Ears
                // shift against Glance, unlike the face, and the skull painted next covers their
                // inner halves.
                brush.Fill(Shape.Oval(side * 146 - Glance * .3f, 34, 24, 30), skin);
                brush.Dust(side * 146 - Glance * .3f, 36, 13, 17, Mix(skin, Hex("#C2483C"), .45f), .8f);
            }
        brush.Fill(skull, skin, .42f, 1, .3f, .8f);
        // The clip stops blush and freckles from spilling past the cheek when Glance pushes them
        // to one side.
        using (brush.Within(skull))
        {
            var blush = Mix(skin, Hex("#E2453F"), mood == Mood.Happy ? .62f : .48f);
            brush.Dust(-88 + Glance, 66, 36, 25, blush, .8f);
            brush.Dust(88 + Glance, 66, 36, 25, blush, .8f);
            if (look.Hat != Hat.None || look.Hair != Hair.Bald)
                brush.Dust(0, -110, 170, 62, Mix(Shade(skin), blush, .4f), .4f); // shade of the hair
            if (look.Freckles)
                foreach (var (x, y) in new[] { (-104, 54), (-88, 64), (-74, 53), (-92, 78), (76, 53), (90, 64), (104, 54), (88, 78) })
                    brush.Canvas.DrawOval(
                        x + Glance,
                        y, 3.6f, 3.2f,
                        new SKPaint { Color = Mix(skin, Hex("#8E3A22"), .6f), IsAntialias = true });
        }
        Features();
        brush.Streak = .11f;
        if (look.Beard != Beard.None)
            BeardFront();
        // Brows are drawn once, either here or after the hair. Only Hair.Curtain may cover them;
        // with other styles they stay visible on top of the fringe.
        if (look.Hair == Hair.Curtain)
            Brows();
        HairInFront();
        if (look.Hair != Hair.Curtain)
            Brows();
        if (look.Hat is not (Hat.None or Hat.Wreath or Hat.Candles or Hat.Earmuffs or Hat.HeadMirror))
            brush.Dust(4, -78, 150, 44, Hex("#6A2848"), .24f, true);
        // A using statement accepts null, in which case the hat is painted straight. A hurt
        // figure's hat slips by (14, 4) and 13 degrees, but Helmet and Hood frame the face and
        // must stay in line with it.
        using (mood == Mood.Hurt && look.Hat is not (Hat.Helmet or Hat.Hood) ? brush.At(14, 4, 13) : null)
            Headwear();
        if (look.Glasses)
            foreach (int side in Sides)
            {
                brush.Band(Shape.Open((side * 22 + Glance, 28), (Glance, 22)), Gold, 3, .6f);
                brush.Band(Shape.Oval(side * 60 + Glance, 32, 39, 37), Gold, 4, .7f);
            }
        // The lines start at least 196 from the centre, clear of the widest skull at 152.
        if (mood == Mood.Shocked)
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                    brush.Line(Shape.Open((side * (196 + i * 6), -70 + i * 42), (side * (226 + i * 5), -86 + i * 46)), Hex("#FFE9B8"), 8);
    }

    /// <summary>
    /// Lists the right half from crown to chin, with the first and last points on the centre line.
    /// Chins end between 132 and 152, so anything placed under the chin should measure the path, as
    /// the goatee does.
    /// </summary>
    SKPath Skull() =>
        look.Face switch
        {
            Face.Pear => Shape.Mirrored((0, -146), (88, -126), (134, -44), (152, 44), (114, 110), (0, 132)),
            Face.Long => Shape.Mirrored((0, -150), (86, -128), (128, -40), (128, 46), (88, 122), (0, 152)),
            Face.Square => Shape.Mirrored((0, -144), (100, -124), (142, -40), (144, 48), (120, 112), (56, 138), (0, 138)),
            Face.Heart => Shape.Mirrored((0, -146), (98, -122), (143, -34), (136, 44), (76, 114), (0, 142)),
            _ => Shape.Mirrored((0, -146), (96, -122), (146, -36), (147, 42), (100, 110), (0, 132)),
        };

    void BeardFront()
    {
        var colour = look.HairColour;
        // The moustache slides a little further than the face, and the goatee by .7 of that: a
        // Glance of 10 gives 12 and 8.4.
        float x = Glance * 1.2f;
        if (look.Beard == Beard.Full)
            brush.Puffs(
                colour, (-132, 62, 28), (132, 62, 28), (-124, 106, 38), (124, 106, 38), (-88, 146, 44), (88, 146, 44), (-36, 172, 46),
                (36, 172, 46), (0, 206, 34), (-60, 122, 32), (60, 122, 32), (0, 146, 44));
        if (look.Beard is Beard.Full or Beard.Moustache)
            foreach (int side in Sides)
                brush.Fill(
                    Shape.Closed(
                        (x, 78), (x + side * 34, 70), (x + side * 74, 92), (x + side * 104, 76, 1), (x + side * 88, 116),
                        (x + side * 40, 116), (x, 98)),
                    colour);
        if (look.Beard == Beard.Goatee)
        {
            float chin = Skull().TightBounds.Bottom;
            using (brush.At(x * .7f, chin))
                brush.Puffs(colour, (-30, -2, 15), (30, -2, 15), (-15, 8, 18), (15, 8, 18), (2, 24, 15));
        }
        if (look.Beard == Beard.Full)
        {
            // A negative value lifts the middle of the mouth to 122, above its corners, for a
            // frown; 6 lowers it to 134 for a smile. Happy overrides a grumpy or gloomy temper.
            // The mouth is drawn again here because the full beard has covered that area.
            float curve = mood != Mood.Happy && look.Temper is Temper.Grumpy or Temper.Gloomy ? -6 : 6;
            brush.Ink(Hex("#8C2F44"), 7, (x - 13, 128), (x, 128 + curve), (x + 13, 127));
            foreach (var (curlX, curlY) in new[] { (-60, 150), (-10, 176), (44, 158) })
                brush.Line(Shape.Open((curlX - 12, curlY), (curlX, curlY + 12), (curlX + 16, curlY + 4)), Contour(colour), 3.5f, .5f);
        }
    }
}
