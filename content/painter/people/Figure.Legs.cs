/*
 * Paints the legs and shoes. For each side Legs asks Footing for the knee, the foot, its tilt and
 * the direction of the toes, then draws the limb and calls Shoe in a frame placed at that foot.
 * The ground is y = 0 and heights are negative, so the hips are above -look.Leg. Colours and the
 * kind of shoe come from look.Dress, and the pose from look.Feet.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    const float StiltHeight = 130;

    /// <summary>
    /// Distance from the centre line to each hip, not between the legs. The floor of 26 applies to
    /// waists under about 56.5; a waist of 80 gives 36.8.
    /// </summary>
    float LegGap => MathF.Max(26, look.Waist * .46f);

    /// <summary>
    /// Dresses without an arm leave the legs bare.
    /// </summary>
    SKColor LegColour =>
        look.Dress switch
        {
            Dress.Raincoat or Dress.Poncho => look.Second,
            Dress.Captain or Dress.Robe or Dress.Doublet or Dress.Skirt => look.Trim,
            Dress.Longcoat or Dress.Tailcoat => Shade(look.Main),
            Dress.Jumper => Mix(Navy, look.Second, .25f),
            Dress.DivingSuit => look.Main,
            _ => look.Skin,
        };

    SKColor ShoeColour =>
        look.Dress switch
        {
            Dress.Raincoat => look.Second,
            Dress.Gown or Dress.Tutu => look.Trim,
            Dress.Tunic => Hex("#8A5238"),
            Dress.Captain or Dress.Doublet => Hex("#6B3F3A"),
            Dress.Longcoat or Dress.Tailcoat => Hex("#3F3A66"),
            Dress.DivingSuit => Hex("#7E86B4"),
            _ => Hex("#9B5A3C"),
        };

    void Legs()
    {
        // Goes first so that the legs are painted over it.
        BehindBack();
        // Only the middle group follows the waist: 70 gives 56, while 50 would give 40 and is
        // raised to 48.
        float width = look.Dress switch
        {
            Dress.DivingSuit => 76,
            Dress.Tailcoat or Dress.Jumper or Dress.Poncho => Math.Clamp(look.Waist * .8f, 48, 70),
            _ => 48,
        };
        // The leg behind comes first, so that the other may cross it.
        foreach (float side in new[] { -Facing, Facing })
        {
            var (knee, foot, degrees, toes) = Footing(side);
            if (look.Feet == Feet.Stilts)
            {
                brush.Rod(Light(Wood), 13, (foot.X - toes * 30, -look.Leg * .8), (foot.X - toes * 24, -6));
                brush.Fill(
                    Shape.Polygon((foot.X - toes * 26, foot.Y), (foot.X + toes * 40, foot.Y), (foot.X - toes * 26, foot.Y + 44)), Wood);
            }
            // The leg ends 16 above the sole, measured along the tilted foot. Without tilt this is
            // straight up; at 90 degrees it would be 16 to the right. The shoe, painted next,
            // hides the joint.
            var ankle = SKMatrix.CreateRotationDegrees(degrees).MapPoint(0, -16) + foot;
            brush.Fill(Shape.Limb((side * LegGap, -look.Leg - 40), knee, (ankle.X, ankle.Y), width, width * .75f), LegColour);
            // Shoe is drawn with its toes towards positive x, so toes pointing the other way need
            // the mirror.
            using (brush.At(foot.X, foot.Y, degrees, mirror: toes < 0))
                Shoe();
        }
    }

    /// <summary>Where a leg bends and its foot stands, how that is tipped, and to which side its toes point.</summary>
    (Knot Knee, Knot Foot, float Degrees, float Toes) Footing(float side)
    {
        float gap = LegGap,
            half = -look.Leg / 2;
        // An exact comparison works because Legs passes in Facing itself or its negative.
        bool leads = side == Facing;
        // Strike forces a stride, except on stilts. Poses in which the two legs differ need an arm
        // for each value of leads, otherwise one leg falls through to the plain stance at the end.
        // Crossed sends the leading foot to the opposite side, raised by 30, and Legs paints that
        // leg second so it passes in front. With a gap of 40, Wide puts the foot of side 1 at x =
        // 78 and its knee at 60.
        return (Strike && look.Feet != Feet.Stilts ? Feet.Stride : look.Feet, leads) switch
        {
            (Feet.Stride, true) => ((side * (gap + 34), half), (side * (gap + 44), 0), 0, Facing),
            (Feet.Stride, false) => ((side * gap, half), (side * (gap + 58), -12), 26 * Facing, Facing),
            (Feet.Wide, _) => ((side * (gap + 20), half), (side * (gap + 38), 0), 0, side),
            (Feet.Turned, _) => ((side * gap + Facing * 8, half), (side * gap, leads ? -5 : 0), 0, Facing),
            (Feet.Shy, _) => ((side * (gap - 8), half), (side * (gap + 26), 0), 0, -side),
            (Feet.Crossed, true) => ((side * gap * .6, half), (-side * (gap + 26), -30), -38 * Facing, -Facing),
            (Feet.Crossed or Feet.OneLeg, false) => ((side * gap * .6, half), (Facing * 10, 0), 0, Facing),
            (Feet.OneLeg, true) => ((side * (gap + 70), -look.Leg * .8), (side * (gap + 124), half), -50 * Facing, Facing),
            (Feet.Stilts, _) => ((side * (gap + 8), half - 60), (side * (gap + 26), -StiltHeight), 0, side),
            _ => ((side * (gap + 2), half), (side * (gap + 8), 0), 0, side),
        };
    }

    void Shoe()
    {
        var shoe = ShoeColour;
        if (look.Dress is Dress.Raincoat or Dress.Captain or Dress.Longcoat or Dress.DivingSuit)
        {
            // Scaling is about the origin, where the sole lies, so the larger boot still stands on
            // the ground.
            using var heavy = brush.At(0, 0, scale: look.Dress == Dress.DivingSuit ? 1.2f : 1);
            brush.Fill(Shape.Closed((-24, -74), (24, -74), (24, -40), (50, -24), (52, 0, 1), (-26, 0, 1), (-24, -40)), shoe);
            brush.Band(Shape.Open((-27, -74), (0, -70), (27, -74)), Light(shoe), 13);
        }
        else
        {
            if (look.Dress == Dress.Tunic)
            {
                // Sock bands go before the shoe, which covers their lower edge.
                brush.Band(Shape.Open((-20, -44), (0, -40), (20, -46)), look.Trim, 12);
                brush.Band(Shape.Open((-20, -33), (0, -29), (20, -34)), Cream, 10);
            }
            brush.Fill(Shape.Closed((-24, -30), (4, -34), (46, -20), (50, 0, 1), (-26, 0, 1)), shoe);
        }
        brush.Line(Shape.Open((-24, -7), (10, -8), (48, -7)), Contour(shoe), 3, .6f);
    }
}
