using SkiaSharp;

namespace Korvane.Engine;

public enum LifeKind
{
    Lamp, Glint, Smoke, Bird, Mote,
}

/// <summary>Where something moves in a place, in units from its upper left corner.</summary>
public readonly record struct LifeSpot(LifeKind Kind, Vector2 Point, float Size, SKColor Color);

/// <summary>The asset of a <see cref="Scenery"/>: a picture, and what lives in it.</summary>
public sealed record PlaceArt(Sprite Picture, LifeSpot[] Life)
{
    /// <param name="picturePath">The picture is an asset of its own, so that it can be shown without life too.</param>
    public static byte[] Write(string picturePath, IReadOnlyCollection<LifeSpot> life)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(picturePath);
        writer.Write(life.Count);
        foreach (var spot in life)
            writer.WriteValue(spot);
        return stream.ToArray();
    }

    internal static PlaceArt Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var path = reader.ReadString();
        var picture = Assets.Load<Sprite>(path) ?? throw new InvalidDataException($"There is no picture {path}.");
        return new(picture, [.. Enumerable.Range(0, reader.ReadInt32()).Select(_ => reader.ReadValue<LifeSpot>())]);
    }
}
