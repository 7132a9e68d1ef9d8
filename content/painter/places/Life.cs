namespace Korvane.Painter;

public enum LifeKind
{
    Lamp, Glint, Smoke, Bird, Mote,
}

/// <summary>A spot of a place where the game lets something move, in screen units from the top left corner.</summary>
public sealed record Life(LifeKind Kind, float X, float Y, float Size, SKColor Colour);
