namespace Thandry.Services.View;

/// <summary>The net change of one transaction: how many views leave, which come, and the bag that is handed on.</summary>
public sealed class ViewTransition(IViewTransitionDirector director)
{
    static int lastId;

    readonly List<IView> pushViews = [];

    public int Id { get; } = ++lastId;
    public int PopCount { get; private set; }
    public IReadOnlyList<IView> PushViews => pushViews;
    public Properties? Properties { get; private set; }

    // Known from Initialize on.
    public IView FromView { get; private set; } = null!;
    public IView ToView { get; private set; } = null!;
    public ViewOperationType OperationType { get; private set; }

    /// <summary>Resident views alone cover nothing: the top view is not paused for them.</summary>
    public bool PushesOntoStack => pushViews.Exists(view => !view.IsResident);

    /// <summary>The top view has been told to go, so that a further pop means the view below.</summary>
    internal bool HasLeftTop { get; set; }

    /// <summary>A pop cancels the latest push of the same transaction before it takes a view off the stack.</summary>
    public void Merge(int count, IEnumerable<IView> views, Properties? properties)
    {
        var cancelled = Math.Clamp(count, 0, pushViews.Count);
        pushViews.RemoveRange(pushViews.Count - cancelled, cancelled);
        PopCount += Math.Max(count, 0) - cancelled;
        pushViews.AddRange(views);
        if (Properties is null)
            Properties = properties;
        else
            Properties.Merge(properties);
    }

    /// <summary>Works out, against the stack as it is now, where the transition leads.</summary>
    public void Initialize()
    {
        if (ToView is not null)
            throw new InvalidOperationException("invalid operation ViewTransition.Initilize");

        var stack = director.Views;
        var uncovered = stack.SkipLast(PopCount).LastOrDefault();
        FromView = stack.LastOrDefault() ?? director.EmptyView;
        if (uncovered is null && pushViews.Count == 0 && director.HomeView is { } home)
            pushViews.Add(home);

        if (uncovered is not null && !PushesOntoStack)
            (ToView, OperationType) = (uncovered, PopCount > 0 ? ViewOperationType.PopResume : ViewOperationType.Prepare);
        else if (pushViews.Count > 0)
            (ToView, OperationType) = (pushViews.FindLast(view => !view.IsResident) ?? pushViews[^1], ViewOperationType.PushEnter);
        else
            (ToView, OperationType) = (director.EmptyView, ViewOperationType.PopEmpty);
    }

    public override string ToString() => $"#{Id} {OperationType} {FromView?.Name} > {ToView?.Name}";
}
