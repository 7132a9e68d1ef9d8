namespace Pellox.Common;

/// <summary>Blocks touches while any view is loading.</summary>
public sealed class ViewLoadingTapBlocker : Component
{
    readonly List<BaseView> loadingViews = [];

    protected override void OnCreated() => Broker.Default.Subscribe<ViewLoadStart>(message =>
    {
        loadingViews.Add(message.View);
        ComponentLocator.Get<TapBlocker>().Block(this);
    }).AddTo(this);

    // Watched rather than told, since a view whose scene is left while it loads never enters.
    protected override void OnLateUpdate()
    {
        if (loadingViews.RemoveAll(static view => view.State != ViewState.Loading || view.IsOrphaned) > 0 && loadingViews.Count == 0)
            ComponentLocator.Get<TapBlocker>().Unblock(this);
    }
}
