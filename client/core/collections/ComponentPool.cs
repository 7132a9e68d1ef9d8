namespace Thandry.Services.Core;

/// <summary>
/// Copies of a prototype, side by side with it, that are all taken back at once. Returned ones are hidden,
/// not destroyed.
/// </summary>
public sealed class ComponentPool
{
    readonly Component prototype;
    readonly Queue<Component> idle = [];
    readonly List<Component> items = [];

    public ComponentPool(Component prototype)
    {
        this.prototype = prototype;
        prototype.Node.SetActive(false);
    }

    /// <summary>Those handed out, in that order.</summary>
    public IReadOnlyList<Component> ItemList => items;

    /// <summary>Shown, and the last of its siblings.</summary>
    public T Get<T>() where T : Component
    {
        Component? item;
        while (idle.TryDequeue(out item) && item.IsDestroyed) { }
        item ??= prototype.Copy(prototype.Node.Parent);
        item.Node.SetAsLastSibling();
        item.Node.SetActive(true);
        items.Add(item);
        return (T)item;
    }

    public void ReturnAll()
    {
        foreach (var item in items)
        {
            item.Node.SetActive(false);
            idle.Enqueue(item);
        }
        items.Clear();
    }
}
