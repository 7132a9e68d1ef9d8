/*
 * Paints a figure's arms with what they hold. ArmWithProp chooses by prop and side; a side without
 * a case of its own goes to FreeArm, which follows the stance. Every path ends in Arm, which works
 * out elbow and wrist from the hand's place and paints hand, sleeve and cuff. Held covers the
 * props in front of the body. All of them read look and paint with brush, so the order of calls
 * decides what lies on top.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    /// <param name="side">−1 is the left of the picture, 1 the right.</param>
    void ArmWithProp(int side)
    {
        float shoulder = look.Shoulder;
        // A prop with a case for one side only leaves the other arm to its stance: with the
        // LampGlaive, side 1 holds it and side −1 is free.
        switch (look.Prop, side)
        {
            case (Prop.LampGlaive, 1):
                Wield(() => OwnOr(LampGlaive), side, shoulder + 104, Posed(124, 88), Posed(11, 42));
                break;
            case (Prop.Concertina, _):
                Arm(side, side * (shoulder + 22), NeckY + 154 - side * 4, 44);
                break;
            case (Prop.Rapier, -1):
                Wield(() => OwnOr(Rapier), side, -shoulder - 104, 84, Posed(-28, -80));
                break;
            case (Prop.DrumKnives, -1):
                Wield(look.Tool == Tool.Cake ? Loaf : Knife, side, -shoulder - 104, 96, -44);
                break;
            case (Prop.DrumKnives, 1):
                Wield(look.Tool == Tool.Cake ? Loaf : Knife, side, shoulder + 96, 116, 40);
                break;
            case (Prop.Cello, -1):
                using (brush.At(-shoulder - 102, -128, -9))
                    OwnOr(() => Cello(Varnish));
                // The cello stands at a fixed height while the neck moves with the figure. As y
                // grows downward, Max keeps the hand from rising above −400: a NeckY of −520 would
                // give −424 and is held at −400.
                Arm(side, -shoulder - 128, MathF.Max(NeckY + 96, -400), 0, 24);
                break;
            case (Prop.Cello, 1):
                Wield(look.Tool == Tool.HalfCello ? Saw : Bow, side, shoulder + 76, 168, Posed(34, 74));
                break;
            case (Prop.Swordfish, 1):
                Wield(() => OwnOr(Swordfish), side, shoulder + 92, 96, Posed(19, 66));
                break;
            case (Prop.Umbrella, 1):
                Wield(() => OwnOr(Umbrella), side, shoulder + 104, 96, Posed(33, 64));
                break;
            case (Prop.Bell, -1):
                Wield(() => OwnOr(BellHammer), side, -shoulder - 94, 116, Posed(-16, -62));
                break;
            default:
                FreeArm(side);
                break;
        }
    }

    /// <summary>
    /// The prop is drawn around its own origin, which lands on the hand's place, so (0, 0) of each
    /// prop is its grip. The arm comes second so that the hand closes over it.
    /// </summary>
    void Wield(Action prop, int side, float x, float belowNeck, float degrees)
    {
        using (brush.At(x, NeckY + belowNeck, degrees))
            prop();
        Arm(side, x, NeckY + belowNeck, 16, 20);
    }

    /// <summary>
    /// Multiplying x by side mirrors the pose, so one set of numbers serves both arms.
    /// </summary>
    void FreeArm(int side)
    {
        float shoulder = look.Shoulder;
        switch (look.Stance)
        {
            case Stance.Wave:
                Arm(side, side * (shoulder + 124), NeckY + 62, 14, 48);
                break;
            case Stance.Easy:
                // The wider of shoulder and waist keeps the hand outside a broad body: 80 and 100
                // put it at 142. The negative drop lifts the elbow.
                Arm(side, side * (MathF.Max(shoulder, look.Waist) + 42), NeckY + 186, 20, -14);
                break;
            case Stance.Heart:
                // The hands almost meet in the middle, 8 apart, so the large bend is what keeps
                // the elbows out at the sides.
                Arm(side, side * 4, NeckY + 108, 96, 74);
                break;
            case Stance.Carry:
                // Carry requires a Keepsake. Its square of 132 is centred 100 beyond the shoulder
                // and drawn before the arm, which then lies over it.
                Icons.Draw(brush, look.Keepsake!, SKRect.Create(side * (shoulder + 100) - 66, NeckY + 32, 132, 132));
                Arm(side, side * (shoulder + 88), NeckY + 166, -6, 36);
                break;
            default:
                Arm(side, side * (shoulder + 8), NeckY + 150, 66);
                break;
        }
    }

    /// <summary>What hangs before the body and belongs to neither arm.</summary>
    void Held()
    {
        // Every prop other than DrumKnives gets the concertina below, so call this only for a
        // figure that holds one of the two.
        if (look.Prop == Prop.DrumKnives)
        {
            using (brush.At(0, NeckY + 138))
                OwnOr(Drum);
            return;
        }
        using (brush.At(0, NeckY + 162, -2))
            OwnOr(() => Concertina(look.Shoulder - 4));
        // Arm has already painted hands close to these places; they are painted again here to lie
        // on top of the instrument.
        foreach (int side in Sides)
            Hand(side * (look.Shoulder + 20), NeckY + 159 - side * 3);
    }

    /// <param name="bend">Pushes the elbow out.</param>
    /// <param name="drop">Pushes the elbow down.</param>
    void Arm(int side, float handX, float handY, float bend, float drop = 14)
    {
        Knot shoulder = (side * (look.Shoulder - 16), NeckY + 50);
        // Halfway between shoulder and hand, then pushed out and down. With look.Shoulder 80, side
        // 1, a hand at x = 88 and a bend of 66, the shoulder is at 64 and the elbow at 76 + 66 =
        // 142.
        Knot elbow = ((shoulder.X + handX) / 2 + side * bend, (shoulder.Y + handY) / 2 + drop);
        var along = Shape.Direction(handX - elbow.X, handY - elbow.Y);
        // Stops 20 short of the hand's centre, less than the hand's radius, so the sleeve overlaps
        // the hand and no gap opens.
        Knot wrist = (handX - along.X * 20, handY - along.Y * 20);
        float width = look.Dress switch
        {
            Dress.Robe => 84,
            Dress.Gown or Dress.Tutu or Dress.Doublet or Dress.Skirt => 40,
            _ => 54,
        };
        var colour = look.Dress switch
        {
            Dress.Gown => look.Second,
            Dress.Tutu => look.Skin,
            _ => look.Main,
        };
        // Painted first, so that sleeve and cuff cover its inner edge.
        Hand(handX, handY);
        // The round cap keeps the shoulder closed however the arm of a moving figure turns.
        var sleeve = Shape.Limb(shoulder, elbow, wrist, 54, width).Op(Shape.Circle(shoulder.X, shoulder.Y, 27), SKPathOp.Union);
        brush.Fill(sleeve, colour);
        if (look.Dress is Dress.Tunic or Dress.Jumper)
            using (brush.Within(sleeve))
                Weave(sleeve, look.Trim);
        // Comes after the sleeve, to sit on top of it as a puff at the shoulder.
        if (look.Dress is Dress.Doublet or Dress.Tutu)
            brush.Fill(Shape.Oval(shoulder.X + side * 8, shoulder.Y, 38, 34), look.Second);
        var cuff = look.Dress switch
        {
            Dress.Raincoat or Dress.Captain => look.Trim,
            Dress.Gown or Dress.Tailcoat or Dress.Doublet => Cream,
            _ => look.Second,
        };
        // The arm's direction turned by a quarter, at half the sleeve's width: the way from the
        // wrist to each edge. For an arm straight down and 54 wide the cuff runs from −27 to 27,
        // and its middle point, 5 nearer the hand, makes it bulge.
        float acrossX = along.Y * width / 2,
            acrossY = -along.X * width / 2;
        brush.Band(
            Shape.Open(
                (wrist.X - acrossX, wrist.Y - acrossY), (wrist.X + along.X * 5, wrist.Y + along.Y * 5),
                (wrist.X + acrossX, wrist.Y + acrossY)),
            cuff, 13);
    }

    void Hand(float x, float y)
    {
        brush.Fill(Shape.Oval(x, y, 23, 22), look.Skin, .6f);
        brush.Line(Shape.Open((x - 8, y + 4), (x - 7, y + 16)), Contour(look.Skin), 3, .8f);
        brush.Line(Shape.Open((x + 4, y + 5), (x + 5, y + 17)), Contour(look.Skin), 3, .8f);
    }
}
