namespace Korvane.Engine;

// Searches go depth first, start with the object itself, take interfaces as well as classes, and never enter a template.
public sealed partial class Node
{
    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentSpan)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.IsSearched(includeInactive) && child.GetBelow<T>(includeInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <param name="results">A list to append to, for callers that must not allocate.</param>
    public List<T> GetAllBelow<T>(bool includeInactive = false, List<T>? results = null) where T : class
    {
        results ??= [];
        foreach (var component in ComponentSpan)
        {
            if (component is T found)
                results.Add(found);
        }
        foreach (var child in children)
        {
            if (child.IsSearched(includeInactive))
                child.GetAllBelow(includeInactive, results);
        }
        return results;
    }

    /// <summary>The first object of exactly this name, hidden ones included.</summary>
    public Node? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in children)
        {
            if (!child.IsTemplate && child.Find(name) is { } found)
                return found;
        }
        return null;
    }

    public bool IsAtOrBelow(Node ancestor) => this == ancestor || Parent?.IsAtOrBelow(ancestor) == true;

    bool IsSearched(bool includeInactive) => !IsTemplate && (ActiveSelf || includeInactive);
}
