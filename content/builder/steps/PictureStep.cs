/*
 * Declares products for all the painter's recipes, and a recipe's path decides what becomes of it:
 * a raw file, a moving figure, a built-in picture or an ordinary one. Packed is the common way
 * from a recipe to cached bytes, and the other methods differ in how they pack the painting.
 * Figures and face offsets also need layouts, which are generated as text and go through
 * LayoutStep like written ones.
 */
using System.Numerics;
using Korvane.Engine;
using Korvane.Painter;
using SkiaSharp;
using Recipe = Korvane.Painter.Recipe;
using Sheet = Korvane.Painter.Sheet;

namespace Korvane.Content;

/// <summary>Packs what the painter paints: pictures, living places and moving figures.</summary>
sealed class PictureStep : IContentStep
{
    // The formats that paintings are packed in.
    static readonly string Packing = Sources.Hash(
        "content/builder/steps/PictureStep.cs", "content/painter/recipes/Painting.cs", "content/painter/recipes/Webp.cs",
        "engine/assets/PictureFile.cs", "engine/figures/FigureArt.cs", "engine/figures/PlaceArt.cs"
    );

    public void Declare(ContentSet content)
    {
        foreach (var recipe in Recipes.All)
            Declare(content, recipe);
        foreach (var (number, offset) in Recipes.FaceOffsets)
        {
            // The vertical offset changes its sign: (12, 30) is written as "12,-30", and both
            // moods get the same position.
            var (folder, position) = ($"Textures/AvatarLarge/{number}", $"{offset.X},{-offset.Y}");
            LayoutStep.Declare(
                content,
                $"{Layouts.Folder}faces/{number}",
                folder,
                $"{folder}/{number}_FaceDiffSetting: AvatarFaceDiffSetting subUnitId={number} "
                + $"happyPosition={position} sadPosition={position}"
            );
        }
    }

    static void Declare(ContentSet content, Recipe recipe)
    {
        var path = recipe.Path;
        var picture = Packed(recipe, "picture", painting => PictureFile.Write(painting.Encode(), painting.Density));
        if (Path.HasExtension(path))
            DeclarePlain(content, recipe);
        else if (path.StartsWith("Figures/", StringComparison.Ordinal))
            DeclareFigure(content, recipe);
        else if (path.StartsWith("Built-in/", StringComparison.Ordinal))
            content.AddBuiltIn(path + AssetFormats.Picture, picture);
        else
            content.AddAsset(path + AssetFormats.Picture, picture);

        // Not part of the chain above, since a place needs this file besides its picture. Its
        // recipe must leave a Life[] in the painting's notes, or the cast fails.
        if (path.StartsWith("Built-in/Places/", StringComparison.Ordinal))
            content.AddBuiltIn(
                path + AssetFormats.Place,
                Packed(recipe, "life", painting => PlaceArt.Write(path, [.. ((Life[])painting.Notes!).Select(ToSpot)])));
    }

    static void DeclarePlain(ContentSet content, Recipe recipe)
    {
        var plain = Packed(recipe, "plain", painting => painting.Encode());
        content.AddRaw(recipe.Path, plain);
        // Made from the finished picture instead of painting again. With plain.Key among its
        // inputs, a changed picture brings a new thumbnail.
        if (recipe.Thumbnail is { } small)
            content.AddAsset(small.Path + AssetFormats.Picture, Product.Cached(() => Shrink(plain.Make(), small), plain.Key, $"{small}"));
    }

    static byte[] Shrink(byte[] picture, Thumbnail small)
    {
        using var large = SKImage.FromEncodedData(picture);
        // Linear filtering alone reads about four pixels for each one drawn. From 1024 to 128
        // wide, 64 fall on each, so it reads from a mipmap that has averaged them already.
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest);
        using var painting = new Painting(
            Sheet.Plain(
                small.Size.Width, small.Size.Height, small.Density,
                brush => brush.Canvas.DrawImage(large, SKRect.Create(small.Size), smooth)),
            small.Density);
        return PictureFile.Write(painting.Encode(), painting.Density);
    }

    static void DeclareFigure(ContentSet content, Recipe recipe)
    {
        var (path, folder) = (recipe.Path, recipe.Path[..recipe.Path.LastIndexOf('/')]);
        content.AddAsset(
            path + AssetFormats.Figure,
            Packed(
                recipe, "figure",
                painting =>
                {
                    var rig = (Rig)painting.Notes!;
                    return FigureArt.Write([.. rig.Cutouts.Select(ToPiece)], ToVector(rig.Head), painting.Encode());
                }));
        // Named after the folder, not the figure, so two figures in one folder would declare the
        // same layout. The indent of the second line remains in the text.
        LayoutStep.Declare(
            content,
            Layouts.Folder + folder.ToLowerInvariant(),
            folder,
            $"""
            {path}_Skeleton: Box + SkeletonAnimationController
              skeletonAnimation: MovingFigure {path}
            """);
    }

    /// <summary>
    /// The form keeps products of one recipe apart: a place has both "picture" and "life" under the
    /// same recipe key. The painting is disposed on return, so pack must hand back finished bytes.
    /// </summary>
    static Product Packed(Recipe recipe, string form, Func<Painting, byte[]> pack) =>
        Product.Cached(
            () =>
            {
                using var painting = recipe.Paint();
                return pack(painting);
            },
            recipe.Key, form, Packing);

    /// <summary>
    /// The two enums are matched by name, not by number, so a kind that the engine lacks throws
    /// when the place is packed.
    /// </summary>
    static LifeSpot ToSpot(Life life) =>
        new(Enum.Parse<Engine.LifeKind>(life.Kind.ToString()), new(life.X, life.Y), life.Size, life.Colour);

    static FigurePiece ToPiece(Cutout cutout) =>
        new(Enum.Parse<Bone>(cutout.Bone), cutout.Face ?? "", ToVector(cutout.Joint), cutout.Freedom, cutout.Place, cutout.Source);

    static Vector2 ToVector(SKPoint point) => new(point.X, point.Y);
}
