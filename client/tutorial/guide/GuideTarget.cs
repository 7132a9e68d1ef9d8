namespace Korvane.Tutorial;

/// <summary>Where the control of a focus id stands, so that the screens need not know that they are pointed at.</summary>
public sealed class GuideTarget
{
    public string focusId = "";

    /// <summary>The name of its object, after those of any objects above it: <c>footerAnimation/member</c>.</summary>
    public string path = "";

    /// <summary>Among several of that name: the index of its cell in a list, or else its place in the tree.</summary>
    public int index;

    /// <summary>For a cell: the list that has to bring it into view, named like <see cref="path"/>.</summary>
    public string listPath = "";

    /// <summary>The key of the words beside the arrow.</summary>
    public string hint = "";

    /// <summary>Looks in the view on top, and then in the resident ones. What is hidden is not found.</summary>
    public Node? Find(ViewDirector director)
    {
        if (listPath is not "" && Named(director, listPath).FirstOrDefault()?.Get<InfiniteGridScroll>() is { } list)
            list.ScrollToViewIndex(index, isFitToTop: true);

        return Named(director, path).Where((node, place) => (CellOf(node)?.Index ?? place) == index).FirstOrDefault();
    }

    static IEnumerable<Node> Named(ViewDirector director, string path) =>
        director.AllViews.Where(view => view.IsResident).Prepend(director.TopView).OfType<BaseView>()
            .SelectMany(view => view.Layers).SelectMany(layer => Named(layer.Node, path.Split('/')));

    // The outermost, since a portrait within a cell could be a cell by itself.
    static InfiniteGridCell? CellOf(Node? node) => node is null ? null : CellOf(node.Parent) ?? node.Get<InfiniteGridCell>();

    static IEnumerable<Node> Named(Node node, string[] names)
    {
        if (!node.ActiveInHierarchy || node.IsConcealed)
            return [];
        if (node.Name != names[0])
            return node.Children.SelectMany(child => Named(child, names));

        return names is [_] ? [node] : node.Children.SelectMany(child => Named(child, names[1..]));
    }
}
