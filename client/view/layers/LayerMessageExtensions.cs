namespace Pellox.Views;

/// <summary>Widgets publish their clicks to everybody, so a screen listens only while they can be its own.</summary>
public static class LayerMessageExtensions
{
    public static void WhileShown<T>(this Component owner, Broker broker, Action<T> handler) => broker.Subscribe<T>(message =>
    {
        if (owner.Node.ActiveInHierarchy)
            handler(message);
    }).AddTo(owner);

    public static void WhileOnTop<T>(this ViewLayer layer, Broker broker, Action<T> handler) => layer.WhileShown<T>(broker, message =>
    {
        if (layer.View is { IsTopView: true })
            handler(message);
    });
}
