namespace Korvane.Painter;

/// <summary>A copy of a finished picture with fewer pixels.</summary>
public sealed record Thumbnail(string Path, SKSize Size, float Density);
