namespace Thandry.Services.View;

/// <summary>
/// The view stack as a URL, such as <c>/TownHome/TownShopTop@tab=2</c>. An <c>@+</c> in a target makes the
/// move additive.
/// </summary>
public sealed class Location(ILocationDirector director)
{
    const string AdditiveMark = "@+";

    readonly IViewFactory viewFactory = ReflectionUtils.CreateInstance<IViewFactory>("Pellox.Views.ViewFactory")!;

    public string Url => "/" + string.Join('/', director.Views.Select(view => Segment(view.Name, view.Properties)));
    public IView EmptyView => CreateView("");

    /// <exception cref="ArgumentOutOfRangeException">The segment's query is malformed.</exception>
    public IView CreateView(string segment)
    {
        var (name, properties) = ParseSegment(segment);
        var view = viewFactory.Create(name);
        view.Properties.Merge(properties);
        return view;
    }

    /// <summary>
    /// Pops down to what the stack shares with <paramref name="url"/> and pushes the rest. A bad link is logged
    /// and ignored.
    /// </summary>
    public void Go(string url)
    {
        var target = Split(url.Replace(AdditiveMark, "@"));
        int shared;
        List<IView> pushed;
        try
        {
            // Links come from the server, so everything that can fail is done before the transaction opens.
            shared = Match(Split(Url), target) + 1;
            pushed = [.. target.Skip(shared).Select(CreateView)];
        }
        catch (ArgumentOutOfRangeException exception)
        {
            Log.Error($"The link {url} is malformed.", exception);
            return;
        }

        director.Begin();
        if (!url.Contains(AdditiveMark))
            director.Pop(shared);
        pushed.ForEach(director.Push);
        director.Commit();
    }

    /// <summary>The last index up to which both lists agree, or -1.</summary>
    public static int Match(IEnumerable<string> segments1, IEnumerable<string> segments2) =>
        segments1.Zip(segments2).TakeWhile(pair => SortQuery(pair.First) == SortQuery(pair.Second)).Count() - 1;

    /// <summary>The form in which segments that mean the same are equal.</summary>
    public static string SortQuery(string segment)
    {
        var (name, properties) = ParseSegment(segment);
        return Segment(name, properties);
    }

    static string[] Split(string url) => url.Split('/', StringSplitOptions.RemoveEmptyEntries);

    static string Segment(string name, Properties properties) => properties.ToString() is { Length: > 0 } query ? $"{name}@{query}" : name;

    static (string Name, Properties Properties) ParseSegment(string segment)
    {
        var properties = new Properties();
        var mark = segment.IndexOf('@');
        if (mark <= 0)
            return (segment, properties);
        properties.Parse(segment[(mark + 1)..]);
        return (segment[..mark], properties);
    }
}
