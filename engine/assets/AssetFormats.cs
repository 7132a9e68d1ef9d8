/*
 * Maps a file's extension to the type it yields and the function that decodes it. AssetStore asks
 * CanRead while it resolves a name, and calls Decode for the file it has found. An .entry is
 * listed as a Template, but AssetStore still has to open what Decode returns for it.
 */
using System.Text;
using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>What each kind of file is read as. Any file can also be read as <c>byte[]</c> or <c>string</c>.</summary>
public static class AssetFormats
{
    public const string Picture = ".sprite";
    public const string Figure = ".figure";
    public const string Place = ".place";
    public const string Layout = ".lay";
    public const string LayoutEntry = ".entry";

    static readonly Dictionary<string, (Type Type, Func<string, byte[], object> Decode)> ByExtension = new()
    {
        [Picture] = (typeof(Sprite), (name, bytes) => PictureFile.Read(Path.GetFileNameWithoutExtension(name), bytes)),
        [Figure] = (typeof(FigureArt), static (name, bytes) => FigureReductions.Prepare(FigureArt.Read(name, bytes))),
        [Place] = (typeof(PlaceArt), (_, bytes) => PlaceArt.Read(bytes)),
        [Layout] = (typeof(LayoutFile), (name, bytes) => LayoutParser.Parse(SourceOf(name), Encoding.UTF8.GetString(bytes))),
        [LayoutEntry] = (typeof(Template), (_, bytes) => Engine.LayoutEntry.Read(bytes)),
    };

    /// <summary>
    /// An .entry passes for any DataAsset, as only opening it shows what it holds; AssetStore.Load
    /// then gives null if the type is wrong.
    /// </summary>
    internal static bool CanRead(string name, Type type) =>
        type == typeof(byte[]) || type == typeof(string)
        || (ByExtension.TryGetValue(Path.GetExtension(name), out var format)
            && (type.IsAssignableFrom(format.Type) || (format.Type == typeof(Template) && type.IsAssignableTo(typeof(DataAsset)))));

    internal static bool IsAsset(Type type) =>
        type.IsAssignableTo(typeof(DataAsset)) || ByExtension.Values.Any(format => format.Type == type);

    /// <summary>
    /// Throws for an extension that is not listed, so CanRead has to come first. AssetStore serves
    /// byte[] and string without it.
    /// </summary>
    internal static object Decode(string name, byte[] bytes) => ByExtension[Path.GetExtension(name)].Decode(name, bytes);

    // Mistakes name the file as it lies in the repository.
    static string SourceOf(string layout) => $"content/{layout[layout.IndexOf(Layouts.Folder, StringComparison.Ordinal)..]}";
}
