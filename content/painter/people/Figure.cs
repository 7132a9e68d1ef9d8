namespace Korvane.Painter;

/// <summary>One performer, two and a half heads and about 800 units tall. The feet stand at the origin and up is negative.</summary>
sealed partial class Figure(Gouache brush, Look look, Mood mood = Mood.Normal, Pose pose = Pose.Stand)
{
    /// <summary>The pieces from back to front.</summary>
    public static Piece[] Order(Look look) =>
        look.Prop switch
        {
            Prop.DrumKnives =>
            [
                Piece.HairBehind, Piece.Legs, Piece.Body, Piece.Held, Piece.LeftArm, Piece.RightArm, Piece.Head, Piece.Companion,
            ],
            Prop.Concertina =>
            [
                Piece.HairBehind, Piece.Legs, Piece.Body, Piece.LeftArm, Piece.RightArm, Piece.Head, Piece.Held, Piece.Companion,
            ],
            _ => [Piece.HairBehind, Piece.Legs, Piece.Body, Piece.LeftArm, Piece.RightArm, Piece.Head, Piece.Companion],
        };

    /// <summary>The icons that are painted as part of a performer.</summary>
    public static IEnumerable<string> IconsOf(Look look) =>
        new[]
        {
            look.Keepsake, look.Hat == Hat.Turban ? "kettle" : null, look.Tool == Tool.Net ? "fish" : null,
            look.Tool == Tool.GreatBell ? "greatBell" : null,
        }.OfType<string>();

    /// <summary>The middle of the face of a standing performer.</summary>
    public static SKPoint FaceOf(Look look) => Leaning(look.Lean).MapPoint(0, -(look.Leg + look.Torso + 92 * look.Head));

    /// <summary>The point that a piece turns about.</summary>
    public static SKPoint JointOf(Look look, Piece piece)
    {
        float neck = -(look.Leg + look.Torso);
        return Leaning(look.Lean)
            .MapPoint(
                piece switch
                {
                    Piece.HairBehind or Piece.Head => new(0, neck + 10),
                    Piece.Body => new(0, -look.Leg),
                    Piece.LeftArm => new(16 - look.Shoulder, neck + 50),
                    Piece.RightArm => new(look.Shoulder - 16, neck + 50),
                    Piece.Held => new(0, neck + 160),
                    Piece.Companion => new(CompanionX(look), 0),
                    _ => SKPoint.Empty,
                });
    }

    public void Draw()
    {
        foreach (var piece in Order(look))
            Draw(piece);
    }

    public void Draw(Piece piece)
    {
        using var upright = brush.At(Posed(0, RoomToStrike), 0);
        brush.Canvas.Concat(Leaning(Posed(look.Lean, 11 * Facing)));
        switch (piece)
        {
            case Piece.HairBehind:
                using (brush.At(0, HeadY, look.Tilt, look.Head))
                    HairBehind();
                break;
            case Piece.Legs:
                Legs();
                break;
            case Piece.Body:
                Body();
                break;
            case Piece.LeftArm or Piece.RightArm:
                ArmWithProp(piece == Piece.LeftArm ? -1 : 1);
                break;
            case Piece.Head:
                using (brush.At(0, HeadY, look.Tilt, look.Head))
                    Head();
                break;
            case Piece.Held:
                Held();
                break;
            case Piece.Companion:
                using (brush.At(CompanionX(look), 0, mirror: CompanionX(look) > 0))
                    Companion();
                break;
        }
    }

    /// <summary>The step back that keeps an outstretched prop in the picture.</summary>
    float RoomToStrike =>
        look.Prop switch
        {
            Prop.Rapier or Prop.Bell => 110,
            Prop.Concertina or Prop.DrumKnives => 0,
            _ => -150,
        };

    bool Strike => pose == Pose.Strike;

    float Facing => look.Turn < 0 ? -1 : 1;

    /// <summary>How far the features are shifted to the side that the face turns to.</summary>
    float Glance => look.Turn * 32;

    float HipY => -look.Leg;

    float NeckY => HipY - look.Torso;

    float HeadY => NeckY - 92 * look.Head;

    float Posed(float standing, float striking) => Strike ? striking : standing;

    // A skew leans the body without lifting the feet.
    static SKMatrix Leaning(float degrees) => SKMatrix.CreateSkew(-MathF.Tan(float.DegreesToRadians(degrees)), 0);

    static float CompanionX(Look look) => look.Prop is Prop.Cello or Prop.Rapier or Prop.Bell ? look.Waist + 130 : -look.Waist - 118;

    void Body()
    {
        Clothes();
        using (brush.At(Glance * .3f, 0))
            Neckwear();
        brush.Dust(8, NeckY + 12, 118 * look.Head, 58, Hex("#4A2A5E"), .42f, onto: true);
        if (mood != Mood.Hurt)
            return;
        foreach (var (x, y) in new[] { (-50f, 120f), (44, 200), (-20, 250) })
            brush.Dust(x, NeckY + y, 44, 28, Hex("#5A3C5E"), .55f, onto: true);
    }
}
