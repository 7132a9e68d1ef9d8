namespace Korvane.Common.GlobalMenu;

/// <summary>A part of the global menu. It listens from the moment the menu is loaded, shown or not.</summary>
[CreatedAtLoad]
public abstract class MenuComponent : Component
{
    protected static HomeEntity? Home => EntityRepository.GetOrNull<HomeEntity>();
    protected static PlayerEntity? Player => EntityRepository.GetOrNull<PlayerEntity>();

    protected static void Publish<T>(T message) => Broker.Default.Publish(message);

    protected static bool IsOnTop(string viewName) => ViewDirector.Current.TopView?.Name == viewName;

    protected static void Opens(CommonPushButton button, string viewName, Func<Properties>? properties = null) =>
        button.OnClickUp.AddListener(() => ViewDirector.Current.Push(viewName, properties?.Invoke()));

    protected void On<T>(Action<T> handler) => Broker.Default.Subscribe(handler).AddTo(this);

    protected void On<T>(Action handler) => On<T>(_ => handler());
}
