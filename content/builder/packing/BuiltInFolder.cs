using System.Collections.Concurrent;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>What ships with the app: plain files under their paths in lower case. A list beside the folder remembers their keys.</summary>
sealed class BuiltInFolder(string folder, ContentSet content, Work work)
{
    readonly List<ContentItem> items = content[Delivery.BuiltIn];
    readonly ConcurrentBag<string> present = [];

    string ListFile => folder + ".keys";

    /// <param name="firstScene">Made before all others is what this one needs, and what is at hand.</param>
    public IEnumerable<WorkPiece> FindMissing(string firstScene)
    {
        var before = File.Exists(ListFile) ? SafeFile.Patiently(() => File.ReadAllLines(ListFile)).ToHashSet() : [];
        // Without the list everything counts as changed, which is right if this build dies halfway.
        SafeFile.Patiently(() => File.Delete(ListFile));
        var needed = ContentItem.FindNeeded(items.FindAll(item => item.Stem == firstScene), items.ToLookup(item => item.Stem));
        foreach (var item in items)
        {
            var line = $"{item.Product.Key} {item.Path}";
            if (before.Contains(line) && File.Exists(PathOf(item)))
                present.Add(line);
            else
            {
                yield return WorkPiece.Of(item, isFirst: item.Product.IsAtHand || needed.Contains(item), bytes =>
                {
                    work.Write(PathOf(item), bytes);
                    present.Add(line);
                });
            }
        }
    }

    public void Finish()
    {
        Work.DeleteOthers(folder, items.Select(PathOf));
        SafeFile.Patiently(() => File.WriteAllLines(ListFile, present));
    }

    string PathOf(ContentItem item) => Path.Combine(folder, item.Path.ToLowerInvariant());
}
