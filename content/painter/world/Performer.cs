/*
 * Fits a person, described by a Look, to what a stage asks of an Actor. Figure answers for pieces,
 * joints and drawing; the thumbnail's frame and the freedom of the arms are decided here.
 */
namespace Korvane.Painter;

sealed record Performer(int Number, string Id, Words Name, string Element, Look Look, Pose Pose = Pose.Stand)
    : Actor(Number, Id, Name, Element)
{
    public override SKRect Bust => Square(Figure.FaceOf(Look) + new SKPoint(0, Look.Hat == Hat.None ? 10 : -8), 405 * Look.Head);

    public override string[] Sources => ["people", .. Figure.IconsOf(Look).Select(Icons.SourceOf)];

    public override Piece[] Pieces => Figure.Order(Look);

    public override SKPoint JointOf(Piece piece) => Figure.JointOf(Look, piece);

    /// <summary>
    /// The first match wins, so a prop outranks the stance: with a Bell in Stance.Wave the left arm
    /// gets -.3, while the right one falls through to .55.
    /// </summary>
    public override float FreedomOf(Piece piece) =>
        (piece, Look.Prop) switch
        {
            (not (Piece.LeftArm or Piece.RightArm), _) => 1,
            (_, Prop.Concertina) => 0,
            (Piece.LeftArm, Prop.Cello) => .1f,
            (Piece.RightArm, Prop.LampGlaive or Prop.Umbrella or Prop.Swordfish) or (Piece.LeftArm, Prop.Bell) => -.3f,
            (_, Prop.DrumKnives) or (Piece.RightArm, Prop.Cello) or (Piece.LeftArm, Prop.Rapier) => -.7f,
            _ => Look.Stance switch
            {
                Stance.Wave => .55f,
                Stance.Carry => .3f,
                _ => 1,
            },
        };

    public override void Draw(Gouache brush, Piece piece, Mood mood) => new Figure(brush, Look, mood, Pose).Draw(piece);

    public Performer InOtherOutfit() => this with { Look = Look.InOtherOutfit() };
}
