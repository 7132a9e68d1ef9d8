namespace Korvane.Engine;

/// <summary>How far a figure is from standing still. Angles are degrees with the clock; arms count upwards on both sides.</summary>
/// <param name="Jump">Units above the ground.</param>
/// <param name="Stretch">The share by which the whole grows taller and thinner.</param>
/// <param name="Breath">Units by which the chest rises.</param>
/// <param name="Squeeze">The share by which what is held grows wider.</param>
/// <param name="Hop">The companion's jump.</param>
readonly record struct FigurePose(
    float Jump = 0,
    float Stretch = 0,
    float Breath = 0,
    float Lean = 0,
    float Tilt = 0,
    float Hair = 0,
    float LeftArm = 0,
    float RightArm = 0,
    float Squeeze = 0,
    float Hop = 0)
{
    public static FigurePose operator +(FigurePose a, FigurePose b) =>
        new(
            a.Jump + b.Jump,
            a.Stretch + b.Stretch,
            a.Breath + b.Breath,
            a.Lean + b.Lean,
            a.Tilt + b.Tilt,
            a.Hair + b.Hair,
            a.LeftArm + b.LeftArm,
            a.RightArm + b.RightArm,
            a.Squeeze + b.Squeeze,
            a.Hop + b.Hop);

    public static FigurePose operator *(FigurePose a, float by) =>
        new(
            a.Jump * by,
            a.Stretch * by,
            a.Breath * by,
            a.Lean * by,
            a.Tilt * by,
            a.Hair * by,
            a.LeftArm * by,
            a.RightArm * by,
            a.Squeeze * by,
            a.Hop * by);

    /// <summary>Where a piece goes, given the joint of the body that carries it.</summary>
    public Matrix3x2 Place(FigurePiece piece, Vector2 hip)
    {
        if (piece.Bone == Bone.Shadow)
            return Matrix3x2.CreateScale(1 - Jump / 200);
        if (piece.Bone == Bone.Companion)
            return Turn(Hop * -.4f, piece.Joint) * Matrix3x2.CreateTranslation(0, -Hop);
        var whole = Matrix3x2.CreateScale(1 - Stretch / 2, 1 + Stretch) * Matrix3x2.CreateTranslation(0, -Jump);
        var own = piece.Bone switch
        {
            Bone.Head => Turn(Tilt * piece.Freedom, piece.Joint),
            Bone.HairBehind => Turn(Tilt + Hair, piece.Joint),
            Bone.LeftArm => Turn(LeftArm * piece.Freedom, piece.Joint),
            Bone.RightArm => Turn(-RightArm * piece.Freedom, piece.Joint),
            Bone.Held => Matrix3x2.CreateScale(1 + Squeeze, 1 - Squeeze / 2, piece.Joint),
            _ => Matrix3x2.Identity,
        };
        return piece.Bone == Bone.Legs ? whole : own * Turn(Lean, hip) * Matrix3x2.CreateTranslation(0, -Breath) * whole;
    }

    static Matrix3x2 Turn(float degrees, Vector2 joint) => Matrix3x2.CreateRotation(float.DegreesToRadians(degrees), joint);
}
