using Korvane.Engine;

namespace Korvane.Content;

/// <summary>The theme and the folder "built-in" ship with the app; every other folder of layouts is a bundle.</summary>
sealed class LayoutStep : IContentStep
{
    const string Content = "content/";

    public void Declare(ContentSet content)
    {
        foreach (var source in Sources.In(Content + Layouts.Folder, "*" + AssetFormats.Layout))
        {
            var path = source[Content.Length..];
            Declare(content, Path.ChangeExtension(path, null), path[..path.LastIndexOf('/')], Sources.ReadText(source));
        }
    }

    /// <summary>Adds one layout file, written or generated, with all that stands at its margin.</summary>
    public static void Declare(ContentSet content, string stem, string bundle, string text)
    {
        var path = stem + AssetFormats.Layout;
        var summary = Layouts.Summarize(text);
        var file = new ContentItem(Layouts.IsBuiltIn(path) ? Delivery.BuiltIn : Delivery.Bundled, path, Product.Of(text))
        {
            Bundle = bundle,
            Uses = summary.Paths,
        };
        content.Add(file);
        foreach (var name in summary.Entries)
        {
            content.Add(file with
            {
                Path = name + AssetFormats.LayoutEntry,
                Product = Product.Of(new LayoutEntry(path, name).Write()),
                Uses = [file.Stem],
                IsScene = !name.Contains('/'),
            });
        }
    }
}
