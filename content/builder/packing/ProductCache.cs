using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Costly products by their key, in the user's cache folder. It can be deleted at any time between builds.</summary>
static class ProductCache
{
    static readonly string Folder = Path.Combine(UserCache.Folder, "content");
    static readonly TimeSpan KeptUnused = TimeSpan.FromDays(30);

    public static bool Has(string key) => File.Exists(PathOf(key));

    public static byte[] GetOrMake(string key, Func<byte[]> make)
    {
        var path = PathOf(key);
        if (!File.Exists(path))
        {
            // Another builder may be making the same thing; waiting for it is cheaper than making it too.
            using var turn = FileLock.Take(path + ".lock");
            if (!File.Exists(path))
            {
                Work.Replace(path, make());
                DropUnused(Path.GetDirectoryName(path)!);
            }
        }
        File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        return SafeFile.Read(path);
    }

    static string PathOf(string key) => Path.Combine(Folder, key[..2], key);

    // Whoever adds to a shelf tidies it, so the cache shrinks as fast as it grows.
    static void DropUnused(string shelf)
    {
        var products = new DirectoryInfo(shelf).GetFiles().Where(file => file.Extension is "");
        foreach (var product in products.Where(file => DateTime.UtcNow - file.LastWriteTimeUtc > KeptUnused))
        {
            product.Delete();
            File.Delete(product.FullName + ".lock");
        }
    }
}
