namespace Pellox.Common;

/// <summary>Blocks touches while any view is loading, and says so where its content has to come from the server first.</summary>
public sealed class ViewLoadingTapBlocker : Component
{
    readonly List<BaseView> loadingViews = [];
    IDisposable? sign;

    protected override void OnCreated() => Broker.Default.Subscribe<ViewLoadStart>(message =>
    {
        loadingViews.Add(message.View);
        ComponentLocator.Get<TapBlocker>().Block(this);
        sign ??= Timers.After(Holds.SecondsWithoutASign, () => sign = this.ShowWaiting(), Clock.Unscaled);
    }).AddTo(this);

    // Watched rather than told, since a view whose scene is left while it loads never enters.
    protected override void OnLateUpdate()
    {
        if (loadingViews.RemoveAll(static view => view.State != ViewState.Loading || view.IsOrphaned) == 0 || loadingViews.Count > 0)
            return;
        ComponentLocator.Get<TapBlocker>().Unblock(this);
        sign?.Dispose();
        sign = null;
    }
}
