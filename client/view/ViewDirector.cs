namespace Thandry.Services.View;

/// <summary>
/// Owns the stack of screens. Calls between <see cref="Begin"/> and <see cref="Commit"/> merge into one transition; a call on its
/// own is a transaction by itself. Depths are counted at the call, and the stack only changes later, while the transition runs.
/// The director goes with its scene.
/// </summary>
public sealed partial class ViewDirector : Component, ILocationDirector, IViewTransitionDirector
{
    readonly List<IView> views = [];
    readonly List<IView> allViews = [];
    readonly Location location;
    ViewTransition? openTransition;
    int commitDepth;

    public static ViewDirector Current => ComponentLocator.Get<ViewDirector>();

    public ViewDirector() => location = new Location(this);

    /// <summary>The stack, bottom first.</summary>
    public IReadOnlyList<IView> Views => views;

    /// <summary>The stack, the resident views, and popped views until their transition has ended.</summary>
    public IReadOnlyList<IView> AllViews => allViews;

    public IView? TopView => views.Count > 0 ? views[^1] : null;
    public bool AreViewsLoading => views.Exists(static view => view.State == ViewState.Loading);

    /// <summary>A fight, a story or a film is on, perhaps under a question. What can wait does not break it off.</summary>
    public bool HasPlayback => views.Exists(static view => view is BaseView { IsPlayback: true });

    public bool IsCurrentHome => TopView?.Name == HomeViewName;
    public string Url => location.Url;

    /// <summary>The view that takes the place of an emptied stack.</summary>
    public string? HomeViewName { get; set; }

    /// <summary>While set, whatever is committed is dropped for good.</summary>
    public bool IsBlockTransition { get; set; }

    public IView EmptyView => location.EmptyView;
    public IView? HomeView => string.IsNullOrEmpty(HomeViewName) ? null : CreateView(HomeViewName);

    /// <summary>A view from a name, which may be followed by <c>@</c> and a query.</summary>
    public IView CreateView(string segment) => location.CreateView(segment);

    public void Begin()
    {
        commitDepth++;
        openTransition ??= new ViewTransition(this);
    }

    public void Commit()
    {
        if (--commitDepth > 0)
            return;
        if (commitDepth < 0)
            Log.Warning($"unbalanced transactionDepth: {commitDepth}");
        var transition = openTransition;
        (openTransition, commitDepth) = (null, 0);

        if (transition is null)
            Log.Warning("transition is null");
        else if (IsBlockTransition)
            Log.Info("ExecuteTransition Blocked.");
        else
            StartRoutine(ExecuteTransition(transition));
    }

    public void Push(IView view) => Merge(0, [view]);

    public void Push(IEnumerable<IView> pushed) => Merge(0, [.. pushed]);

    public void Push(string segment, Properties? properties = null) => Merge(0, [segment], properties);

    /// <summary>Only the topmost is loaded; the others wait until they are uncovered.</summary>
    public void Push(IEnumerable<string> segments) => Merge(0, segments, null);

    /// <param name="properties">The answer for the view below.</param>
    public void Pop(Properties? properties = null) => Merge(1, [], answer: properties);

    public void PopAll(Properties? properties = null) => Merge(views.Count, [], answer: properties);

    public void Pop(int toDepth) => Merge(views.Count - toDepth, []);

    /// <summary>Pops down to the topmost view of that name. False, and nothing happens, if there is none.</summary>
    public bool PopTo(string viewName, bool includes = false, Properties? properties = null)
    {
        var index = views.FindLastIndex(view => view.Name == viewName);
        if (index >= 0)
            Merge(views.Count - index - (includes ? 0 : 1), [], answer: properties);
        return index >= 0;
    }

    /// <summary>
    /// Pops <paramref name="view"/> if it is on top, and neither on its way out nor about to be covered: the pop would meet
    /// another view.
    /// </summary>
    public bool Close(IView view, Properties? answer = null)
    {
        var isTopChanging = committed.Append(openTransition).Any(other => other is { PopCount: > 0, HasLeftTop: false }
            || other?.PushViews.Any(pushed => !pushed.IsResident && !allViews.Contains(pushed)) == true);
        if (view != TopView || isTopChanging)
            return false;
        Pop(answer);
        return true;
    }

    public void Replace(IView view) => Replace(views.Count - 1, view);

    public void Replace(int toDepth, IView view) => Merge(views.Count - toDepth, [view]);

    public void Replace(string segment, Properties? properties = null) => Replace(views.Count - 1, segment, properties);

    public void Replace(int toDepth, string segment, Properties? properties = null) =>
        Merge(views.Count - toDepth, [segment], properties, answer: properties);

    /// <inheritdoc cref="Location.Go"/>
    public void Go(string url) => location.Go(url);

    internal void Add(IView view)
    {
        allViews.Add(view);
        if (!view.IsResident)
            views.Add(view);
    }

    protected override void OnDestroyed()
    {
        views.Clear();
        allViews.Clear();
    }

    void Merge(int popCount, IEnumerable<string> segments, Properties? properties, Properties? answer = null)
    {
        List<IView> created;
        try
        {
            created = [.. segments.Select(CreateView)];
        }
        catch (ArgumentOutOfRangeException exception)
        {
            Log.Error($"The link {string.Join('/', segments)} is malformed.", exception);
            return;
        }
        if (properties is not null)
            created.ForEach(view => view.Properties = properties);
        Merge(popCount, created, answer);
    }

    void Merge(int popCount, List<IView> pushed, Properties? answer = null)
    {
        Begin();
        openTransition!.Merge(popCount, pushed, answer);
        Commit();
    }
}
