namespace Korvane.Content;

/// <summary>One thing to make.</summary>
/// <param name="Kind">Pieces of a kind take about equally long.</param>
/// <param name="IsFirst">Whether it comes before all others.</param>
sealed record WorkPiece(string Name, string Kind, bool IsFirst, Action Make)
{
    /// <param name="deliver">Takes the bytes.</param>
    public static WorkPiece Of(ContentItem item, bool isFirst, Action<byte[]> deliver) =>
        new(item.Path, item.Product.IsAtHand ? "at hand" : KindOf(item.Path), isFirst, () => deliver(item.Product.Make()));

    // Folders that differ by a number hold the same things.
    static string KindOf(string path) => string.Concat($"{Path.GetDirectoryName(path)}".Where(letter => !char.IsDigit(letter)))
        + Path.GetExtension(path);
}
