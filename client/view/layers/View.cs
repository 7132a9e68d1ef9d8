namespace Pellox.Views;

public enum ScreenTransitionType { None = 0, Fade = 1, Blur = 2 }

/// <summary>
/// An ordinary screen on the stack, made of the layers that the <see cref="Index"/> lists. If it cannot show them it shows a notice
/// instead, under its own name, so that whoever opened it still hears it close.
/// </summary>
public class View(string name) : BaseView(name)
{
    readonly ListPositions listPositions = new();
    IReadOnlyList<string>? layerNames;
    float loadFinishDelay;
    double loadStartTime;

    public IndexEntry? IndexEntry { get; } = Index.Entries.GetValueOrDefault(name);
    public virtual ScreenTransitionType ScreenTransition => ScreenTransitionType.Fade;
    public bool IsDisableDisappearAnimation => IndexEntry is { IsDisableDisappearAnimation: true };
    public bool IsLoadDelayFinished => Time.Real - loadStartTime >= loadFinishDelay;
    public override bool IsLoadCompleted => AreLayersLoaded && IsLoadDelayFinished;
    public override IReadOnlyList<string> LayerNames =>
        layerNames ??= IndexEntry?.LayerNames ?? IndexEntry?.LayerNamesGetter?.Invoke(this) ?? [];

    protected override Func<IContentLoader>? CreateContentLoader => Failure is null ? IndexEntry?.CreateContentLoader : null;

    /// <summary>The view counts as loading for at least this many seconds.</summary>
    public void DelayLoadFinish(float time) => loadFinishDelay = time;

    public void DelayDisappearAnimation() => WantsToDelayDisappearAnimation = true;

    public override void OnLoadStart()
    {
        ComponentLocator.GetOrNull<CrashReportHandler>()?.LeaveBreadcrumb(Name);
        base.OnLoadStart();
        loadStartTime = Time.Real;
    }

    public override void Unload()
    {
        foreach (var layer in LiveLayers)
            listPositions.Keep(layer.Node);
        base.Unload();
    }

    internal void RestoreLists(Node layer) => listPositions.Restore(layer);

    /// <summary>The notice takes the place of the layers, or nothing does if it is the notice that has failed.</summary>
    internal View ShowingNotice(ViewFailure failure)
    {
        var canShow = Failure is null && !IsResident && Screen.LayerLoader.Exists(ViewNoticeLayer.SceneName);
        (Failure, layerNames) = (failure, canShow ? [ViewNoticeLayer.SceneName] : []);
        return this;
    }

    public override void OnEnter()
    {
        base.OnEnter();
        // With nothing to show it goes back by itself, unless it would only come again as the home view.
        if (Failure is not null && Layers.Count == 0 && Director.Views.Count > 1)
            Director.Close(this);
    }

    protected override void OnFailed(ViewFailure failure)
    {
        if (State == ViewState.Loading)
            ShowingNotice(failure);
        else if (Failure is null && !IsResident)
            Screen.StartRoutine(GiveWayToNotice(failure));
    }

    protected override void SetLayerSortingOrder(Layer layer)
    {
        if (!layer.HasOwnSorting)
            layer.CanvasPanel.Layer = SortingLayer.UI;
    }

    // The broken layer may have opened something before it threw.
    IEnumerator GiveWayToNotice(ViewFailure failure)
    {
        while (State != ViewState.Terminated && !(IsTopView && Director.IsIdle))
            yield return null;
        if (IsTopView)
            Director.Replace(new PopupView(Name).ShowingNotice(failure));
    }
}
