using System.Collections.Concurrent;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>What ships with the app: plain files under their paths in lower case. A list beside the folder remembers their keys.</summary>
static class BuiltInFolder
{
    public static void Write(string folder, List<ContentItem> items, Work work)
    {
        string PathOf(ContentItem item) => Path.Combine(folder, item.Path.ToLowerInvariant());

        var list = folder + ".keys";
        var before = File.Exists(list) ? SafeFile.Patiently(() => File.ReadAllLines(list)).ToHashSet() : [];
        // Without the list everything counts as changed, which is right if this build dies halfway.
        SafeFile.Patiently(() => File.Delete(list));
        var present = new ConcurrentBag<string>();
        work.ForEach(items, item => item.Path, item =>
        {
            var line = $"{item.Product.Key} {item.Path}";
            if (!before.Contains(line) || !File.Exists(PathOf(item)))
                work.Write(PathOf(item), item.Product.Make());
            present.Add(line);
        });
        Work.DeleteOthers(folder, items.Select(PathOf));
        SafeFile.Patiently(() => File.WriteAllLines(list, present));
    }
}
