namespace Korvane.Painter;

sealed partial class Figure
{
    void Legs()
    {
        bool boots = look.Dress is Dress.Raincoat or Dress.Captain or Dress.Longcoat;
        var leg = look.Dress switch
        {
            Dress.Raincoat => look.Second,
            Dress.Captain => look.Trim,
            Dress.Tunic => look.Skin,
            Dress.Longcoat => Shade(look.Main),
            Dress.Robe => look.Trim,
            _ => look.Skin,
        };
        var shoe = look.Dress switch
        {
            Dress.Raincoat => look.Second,
            Dress.Gown => look.Trim,
            Dress.Tunic => Hex("#8A5238"),
            Dress.Captain => Hex("#6B3F3A"),
            Dress.Longcoat => Hex("#3F3A66"),
            _ => Hex("#9B5A3C"),
        };
        float gap = MathF.Max(26, look.Waist * .46f);
        foreach (int side in Sides)
        {
            float footX = side * (gap + 8) + Posed(0, side == Facing ? 30 * Facing : -46 * Facing),
                heel = Posed(0, side == Facing ? 0 : 22 * Facing);
            brush.Fill(Shape.Limb((side * gap, -look.Leg - 40), (side * (gap + 2), -look.Leg * .5), (footX, -16), 48, 36), leg);
            using (brush.At(footX, Posed(0, side == Facing ? 0 : -8), heel, mirror: Strike ? Facing < 0 : side < 0))
            {
                if (boots)
                {
                    brush.Fill(Shape.Closed((-24, -74), (24, -74), (24, -40), (50, -24), (52, 0, 1), (-26, 0, 1), (-24, -40)), shoe);
                    brush.Band(Shape.Open((-27, -74), (0, -70), (27, -74)), Light(shoe), 13);
                }
                else
                {
                    if (look.Dress == Dress.Tunic)
                    {
                        brush.Band(Shape.Open((-20, -44), (0, -40), (20, -46)), look.Trim, 12);
                        brush.Band(Shape.Open((-20, -33), (0, -29), (20, -34)), Cream, 10);
                    }
                    brush.Fill(Shape.Closed((-24, -30), (4, -34), (46, -20), (50, 0, 1), (-26, 0, 1)), shoe);
                }
                brush.Line(Shape.Open((-24, -7), (10, -8), (48, -7)), Contour(shoe), 3, .6f);
            }
        }
    }
}
