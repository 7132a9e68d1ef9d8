namespace Korvane.Painter;

/// <summary>Anybody who stands on a stage, with the feet at the origin and in the units of <see cref="Figure"/>.</summary>
abstract record Actor(int Number, string Id, Words Name, string Element)
{
    /// <summary>The square that a thumbnail shows.</summary>
    public abstract SKRect Bust { get; }

    /// <summary>The files that say how the actor looks.</summary>
    public abstract string[] Sources { get; }

    public abstract Piece[] Pieces { get; }

    public abstract SKPoint JointOf(Piece piece);

    /// <summary>How freely a piece may move: 0 holds still, 1 waves, and below 0 swings outwards, clear of the head.</summary>
    public abstract float FreedomOf(Piece piece);

    public abstract void Draw(Gouache brush, Piece piece, Mood mood);

    public void Draw(Gouache brush, Mood mood)
    {
        foreach (var piece in Pieces)
            Draw(brush, piece, mood);
    }

    protected static SKRect Square(SKPoint middle, float size) => SKRect.Create(middle.X - size / 2, middle.Y - size / 2, size, size);
}
