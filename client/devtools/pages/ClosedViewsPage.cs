/*
 * Lists the views that the index still counts as closed, with their number and the total.
 */
using System.Text;

namespace Pellox.Development;

public static class ClosedViewsPage
{
    const int MostNames = 36;

    public static PageInfo Page => PageInfo.Live("Views that are still closed", Write);

    static void Write(StringBuilder text)
    {
        var closed = Index.Closed.ToList();
        text.AppendLine($"{closed.Count} of {Index.Entries.Count}{(Indexer.IsReady ? "" : ", but the catalogue is not loaded")}");
        // Of 40 names, 36 are written and an ellipsis follows.
        text.AppendJoin(", ", closed.Take(MostNames)).Append(closed.Count > MostNames ? ", …" : "");
    }
}
