namespace Korvane.Painter;

/// <summary>An actor as a picture of their own, or as part of another.</summary>
static class Portraits
{
    /// <summary>A large portrait is a square of this size, in which the feet stand at <see cref="Feet"/>.</summary>
    public const float Size = 800,
        Scale = .78f;

    public const float FaceSize = 360;

    public static readonly SKPoint Feet = new(Size / 2, Size - 20);

    public static SKBitmap Large(float density, Action<Gouache> draw) =>
        Sheet.ByHand(
            Size, Size, density,
            Hand.Figure(Scale),
            brush =>
            {
                using (brush.At(Feet.X, Feet.Y, scale: Scale))
                    draw(brush);
            });

    /// <summary>The middle of the face in a large portrait, in even units so that an overlay meets its pixels.</summary>
    public static SKPoint FaceIn(Actor actor) =>
        new(Feet.X + 2 * MathF.Round(actor.Bust.MidX * Scale / 2), Feet.Y + 2 * MathF.Round(actor.Bust.MidY * Scale / 2));

    /// <summary>Only what a mood changes in the large portrait, on a square around the face.</summary>
    public static SKBitmap Face(Actor actor, Mood mood, float density)
    {
        // The rim and the uneven edges take their colours from up to twenty units further on.
        const float Reach = (FaceSize / 2 + 20) / Scale;
        var around = SKRect.Create(actor.Bust.MidX - Reach, actor.Bust.MidY - Reach, 2 * Reach, 2 * Reach);
        SKBitmap Painted(Mood mood) =>
            Large(
                density,
                brush =>
                {
                    brush.Canvas.ClipRect(around);
                    actor.Draw(brush, mood);
                });
        using SKBitmap plain = Painted(Mood.Normal),
            moved = Painted(mood);
        using var change = Patch.Between(plain, moved);
        var corner = FaceIn(actor) - new SKPoint(FaceSize / 2, FaceSize / 2);
        return Sheet.Plain(FaceSize, FaceSize, density, brush => brush.Lay(change, SKRect.Create(-corner.X, -corner.Y, Size, Size)));
    }

    /// <summary>Head and shoulders on the ground of the actor's element.</summary>
    public static void Thumbnail(Gouache brush, Actor actor, SKPath outline, Mood mood = Mood.Normal)
    {
        Elements.Ground(brush, outline, Elements.ColourOf(actor.Element));
        using (brush.Within(outline))
            Bust(brush, actor, outline.Bounds, mood);
    }

    /// <summary>Fits head and shoulders into a square; what reaches beyond it is painted too.</summary>
    public static void Bust(Gouache brush, Actor actor, SKRect square, Mood mood = Mood.Normal)
    {
        float scale = square.Width / actor.Bust.Width;
        Stand(brush, actor, square.MidX - actor.Bust.MidX * scale, square.MidY - actor.Bust.MidY * scale, scale, mood, shadow: false);
    }

    /// <summary>Puts an actor into a picture with the feet at a point.</summary>
    public static void Stand(Gouache brush, Actor actor, float x, float y, float scale, Mood mood = Mood.Normal, bool shadow = true)
    {
        if (shadow)
            brush.Ground(x, y - 2, 230 * scale, 40 * scale, .62f);
        var place = SKRect.Intersect(
            SKRect.Create(x - 560 * scale, y - 1100 * scale, 1120 * scale, 1130 * scale),
            brush.Canvas.LocalClipBounds);
        place = SKRectI.Ceiling(place, outwards: true);
        using var sheet = Sheet.ByHand(
            place.Width, place.Height, brush.Density,
            Hand.Figure(scale),
            own =>
            {
                using (own.At(x - place.Left, y - place.Top, scale: scale))
                    actor.Draw(own, mood);
            });
        brush.Lay(sheet, place);
    }
}
