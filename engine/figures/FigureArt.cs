using SkiaSharp;

namespace Korvane.Engine;

/// <summary>What a piece of a figure moves with.</summary>
public enum Bone
{
    Shadow, HairBehind, Legs, Body, LeftArm, RightArm, Head, Held, Companion,
}

/// <summary>One picture of a figure. Places are units from the feet, y down.</summary>
/// <param name="Face">The face that it turns the head into; empty if it is always there.</param>
/// <param name="Freedom">The share of a movement that it follows: an arm that holds a cello hardly waves.</param>
/// <param name="Source">Its pixels in the figure's sheet.</param>
public sealed record FigurePiece(Bone Bone, string Face, Vector2 Joint, float Freedom, SKRect Place, SKRect Source);

/// <summary>The asset of a <see cref="MovingFigure"/>: its pieces from back to front, on one sheet.</summary>
/// <param name="Head">The middle of the face.</param>
public sealed record FigureArt(FigurePiece[] Pieces, Vector2 Head, Sprite Sheet)
{
    public static byte[] Write(IReadOnlyCollection<FigurePiece> pieces, Vector2 head, byte[] encodedSheet)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.WriteValue(head);
        writer.Write(pieces.Count);
        foreach (var piece in pieces)
        {
            writer.WriteValue(piece.Bone);
            writer.Write(piece.Face);
            writer.WriteValue(piece.Joint);
            writer.Write(piece.Freedom);
            writer.WriteValue(piece.Place);
            writer.WriteValue(piece.Source);
        }
        writer.Write(encodedSheet);
        return stream.ToArray();
    }

    internal static FigureArt Read(string name, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var head = reader.ReadValue<Vector2>();
        var pieces = new FigurePiece[reader.ReadInt32()];
        for (var i = 0; i < pieces.Length; i++)
            pieces[i] = new(
                reader.ReadValue<Bone>(),
                reader.ReadString(),
                reader.ReadValue<Vector2>(),
                reader.ReadSingle(),
                reader.ReadValue<SKRect>(),
                reader.ReadValue<SKRect>());
        var sheet = AssetStore.Decoded(Sprite.FromEncoded(bytes[(int)reader.BaseStream.Position..]));
        return sheet.Source.IsEmpty ? throw new InvalidDataException($"The figure {name} cannot be read.") : new(pieces, head, sheet);
    }
}
