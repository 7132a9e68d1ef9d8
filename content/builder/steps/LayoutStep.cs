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
            var (path, text) = (source[Content.Length..], Sources.ReadText(source));
            var summary = Layouts.Summarize(text);
            var file = new ContentItem(Layouts.IsBuiltIn(path) ? Delivery.BuiltIn : Delivery.Bundled, path, Product.Of(text))
            {
                Bundle = path[..path.LastIndexOf('/')],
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
}
