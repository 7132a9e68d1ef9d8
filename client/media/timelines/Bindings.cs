namespace Pellox.Timelines;

/// <summary>An object found at run time, for the track or the control clip of that name.</summary>
public sealed class BindInfo(string? bindName, Node bindObject)
{
    public BindInfo(Node bindObject) : this(null, bindObject) { }

    /// <summary>The object's own name, unless another was given.</summary>
    public string BindName => string.IsNullOrEmpty(bindName) ? bindObject.Name : bindName;

    public Node BindObject => bindObject;
}

/// <summary>All objects of some trees, ready to be bound by their names.</summary>
public sealed class Bindings
{
    public BindInfo[] BindInfos { get; private set; } = [];
    public BindInfo[] BindClipInfos { get; private set; } = [];
    public bool AnyBindings => BindInfos.Length > 0;
    public bool AnyBindingClips => BindClipInfos.Length > 0;

    public void Setup(IEnumerable<Node> roots, bool isClip)
    {
        BindInfo[] infos = [.. roots.SelectMany(Tree).Select(node => new BindInfo(node))];
        (BindInfos, BindClipInfos) = isClip ? (BindInfos, infos) : (infos, BindClipInfos);
    }

    public void Reset() => (BindInfos, BindClipInfos) = ([], []);

    internal static void Bind(IEnumerable<Timeline> directors, IReadOnlyList<BindInfo>? infos, Func<Clip, string?> nameOf)
    {
        if (infos is not { Count: > 0 })
        {
            Log.Error("紐づける情報がnullか０件です。");
            return;
        }
        foreach (var clip in directors.SelectMany(director => director.Clips))
            clip.Target = infos.LastOrDefault(info => info.BindName == nameOf(clip))?.BindObject ?? clip.Target;
    }

    static IEnumerable<Node> Tree(Node root) => root.Children.SelectMany(Tree).Prepend(root);
}

/// <summary>Points control clips at objects, by the clips' names.</summary>
public static class BindClipTimeline
{
    public static void Bind(Timeline director, IReadOnlyList<BindInfo>? infos) => Bind([director], infos);

    public static void Bind(IEnumerable<Timeline> directors, IReadOnlyList<BindInfo>? infos) =>
        Bindings.Bind(directors, infos, clip => (clip as Control)?.Name);
}

/// <summary>Points tracks at objects. Clips only displace an object, so it keeps the place that its layout gave it.</summary>
public static class BindTrackTimeline
{
    public static void Bind(Timeline director, BindInfo info) => Bind([director], [info]);

    public static void Bind(IEnumerable<Timeline> directors, IReadOnlyList<BindInfo>? infos) =>
        Bindings.Bind(directors, infos, clip => clip.Track);
}
