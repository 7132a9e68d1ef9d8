namespace Pellox.Views;

/// <summary>Keeps the canvas on its object sorted at a fixed distance from the layer it stands in.</summary>
public sealed class ViewLayerOffsetCanvas : Component
{
    public int offset;

    ViewLayer? Owner => Node.GetAbove<ViewLayer>();

    public void UpdateCanvas()
    {
        if (Owner?.CanvasPanel is not { } panel)
            return;
        var canvas = Node.GetOrAdd<Canvas>();
        (canvas.Layer, canvas.Order) = (panel.Layer, panel.Order + offset);
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<FinishEnterAnimation>(UpdateIfOwn).AddTo(this);
        Broker.Default.Subscribe<LayerResume>(UpdateIfOwn).AddTo(this);
    }

    protected override void OnEnabled() => UpdateCanvas();

    void UpdateIfOwn<T>(T message) where T : ILayerMessage
    {
        if (Owner?.IsMyselfView(message) == true)
            UpdateCanvas();
    }
}
