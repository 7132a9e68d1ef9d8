namespace Pellox.Views;

/// <summary>A dialog. It opens over a blurred picture of what it covers and keeps its layers however deep it sinks.</summary>
public sealed class PopupView(string name) : View(name)
{
    /// <summary>The sorting orders between one place of the stack and the next.</summary>
    public const int Offset = 10;

    public override ScreenTransitionType ScreenTransition => ScreenTransitionType.Blur;

    public override void Unload() { }

    protected override void SetLayerSortingOrder(Layer layer)
    {
        if (!layer.HasOwnSorting)
            layer.CanvasPanel.Layer = SortingLayer.FrontUIDialog;
        layer.CanvasPanel.Order = Order * Offset + LayerNames.TakeWhile(name => name != layer.Node.Name).Count();
    }
}
