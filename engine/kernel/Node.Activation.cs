namespace Korvane.Engine;

// Activation runs in two passes, children before parents: all are created, then all are enabled. So a screen's enabled hook finds
// every one of its widgets ready.
public sealed partial class Node
{
    // Hooks show and hide other objects, so passes nest; each takes a list of its own.
    static readonly Stack<List<Component>> SpareLists = new();

    /// <summary>Brings up a freshly loaded scene root. Its arrival hooks may move or hide it before anything is created.</summary>
    internal void Arrive(Scene scene)
    {
        rootScene = scene;
        scene.RootList.Add(this);
        foreach (var component in GetAllBelow<Component>(includeInactive: true))
            component.Call(Hook.Arrived);
        OnHierarchyChanged(null);
        SettleActivation(hasJustArrived: true);
    }

    void SettleActivation(bool hasJustArrived)
    {
        var active = !IsDestroyed && ActiveSelf && !IsTemplate && (Parent?.ActiveInHierarchy ?? rootScene is not null);
        if (active == ActiveInHierarchy && !hasJustArrived)
            return;

        var affected = SpareLists.TryPop(out var spare) ? spare : [];
        if (hasJustArrived && !IsInTemplate)
            CollectArrivals(active, affected);
        else if (active != ActiveInHierarchy)
            Switch(active, affected);

        if (active || hasJustArrived)
        {
            foreach (var component in affected)
                component.Create();
            foreach (var component in affected)
                component.SettleEnabled();
        }
        else
        {
            for (var i = affected.Count - 1; i >= 0; i--)
            {
                if (!affected[i].Node.ActiveInHierarchy)
                    affected[i].StopAllRoutines();
                affected[i].SettleEnabled();
            }
        }
        affected.Clear();
        SpareLists.Push(affected);
    }

    bool IsInTemplate => IsTemplate || Parent is { IsInTemplate: true };

    void Switch(bool active, List<Component> affected)
    {
        ActiveInHierarchy = active;
        foreach (var child in children)
        {
            if (child.ActiveSelf && !child.IsTemplate)
                child.Switch(active, affected);
        }
        affected.AddRange(components);
    }

    void CollectArrivals(bool active, List<Component> affected)
    {
        ActiveInHierarchy = active;
        foreach (var child in children)
        {
            if (!child.IsTemplate)
                child.CollectArrivals(active && child.ActiveSelf, affected);
        }
        foreach (var component in components)
        {
            if (active || component.Traits.CreatedAtLoad)
                affected.Add(component);
        }
    }
}
