/*
 * Fits a creature to what a stage asks of an Actor: the id picks a Build, whose measures are
 * multiplied by its Scale to give stage units.
 */
namespace Korvane.Painter;

sealed record Stray(int Number, string Id, Words Name, string Element, SKColor Main, SKColor Second, SKColor Trim)
    : Actor(Number, Id, Name, Element)
{
    public override SKRect Bust => Square(Scaled(Build.Face), Build.BustSize * Build.Scale);

    public override string[] Sources => ["strays", "icons/PropIcons.cs", Icons.SourceOf("horn")];

    // The whole creature counts as its head: that is where its face changes.
    public override Piece[] Pieces => Build.Limb == null ? [Piece.Head] : [Piece.LeftArm, Piece.RightArm, Piece.Head];

    Creature.Build Build => Creature.Builds[Id];

    /// <summary>
    /// The left joint is the right one with x negated, and Draw mirrors the limb to match, so one
    /// drawing serves both sides.
    /// </summary>
    public override SKPoint JointOf(Piece piece) =>
        piece switch
        {
            Piece.LeftArm => Scaled(Build.Shoulder with { X = -Build.Shoulder.X }),
            Piece.RightArm => Scaled(Build.Shoulder),
            _ => SKPoint.Empty,
        };

    public override float FreedomOf(Piece piece) => piece == Piece.Head ? .4f : -.55f;

    public override void Draw(Gouache brush, Piece piece, Mood mood)
    {
        var creature = new Creature(brush, mood, Main, Second, Trim);
        var joint = JointOf(piece);
        // Divided by the scale that follows, so outlines come out 5.6 wide on any Stray.
        brush.LineWidth = 5.6f / Build.Scale;
        // Limb is not null here as long as callers draw only what Pieces lists.
        using (brush.At(joint.X, joint.Y, scale: Build.Scale, mirror: piece == Piece.LeftArm))
            (piece == Piece.Head ? Build.Body : Build.Limb!)(creature);
    }

    SKPoint Scaled(Knot point) => new(point.X * Build.Scale, point.Y * Build.Scale);
}
