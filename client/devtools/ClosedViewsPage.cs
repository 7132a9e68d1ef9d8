/*
 * Counts the view registry's entries that are still closed and names at most the first 36 of them,
 * reading `Index` afresh at each write.
 */
using System.Text;

namespace Pellox.Development;

public sealed class ClosedViewsPage : IDevPage
{
    const int MostNames = 36;

    public string Title => "Views that are still closed";

    public void Write(StringBuilder text)
    {
        var closed = Index.Closed.ToList();
        text.AppendLine($"{closed.Count} of {Index.Entries.Count}{(Indexer.IsReady ? "" : ", but the catalogue is not loaded")}");
        text.AppendJoin(", ", closed.Take(MostNames)).Append(closed.Count > MostNames ? ", …" : "");
    }
}
