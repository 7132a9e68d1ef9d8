namespace Thandry.Services.Core;

/// <summary>Finds the one instance of a service component by its type. It only remembers; lifetimes are the components' affair.</summary>
public static class ComponentLocator
{
    static readonly HashSet<IStaticCache> Caches = [];

    static ComponentLocator() => MainLoop.Resetting += Clear;

    interface IStaticCache
    {
        Component? Component { get; }

        void Clear();
    }

    /// <summary>The live instance, or a new one on an object of its own in the active scene.</summary>
    public static T Get<T>() where T : Component, new()
    {
        if (GetOrNull<T>() is { } found)
            return found;
        var created = new Node(typeof(T).Name).Add<T>();
        Cache(created);
        return created;
    }

    /// <summary>The live instance, if there is one.</summary>
    public static T? GetOrNull<T>() where T : Component
    {
        if (StaticCache<T>.Value is { IsDestroyed: false } remembered)
            return remembered;
        Uncache<T>();
        var found = Scenes.Find<T>();
        if (found is not null)
            Cache(found);
        return found;
    }

    public static void Cache<T>(T value) where T : Component
    {
        StaticCache<T>.Value = value;
        Caches.Add(StaticCache<T>.Instance);
    }

    public static void Uncache<T>() where T : Component
    {
        StaticCache<T>.Value = null;
        Caches.Remove(StaticCache<T>.Instance);
    }

    /// <summary>Forgets every instance. Those that live on are found again by the next query.</summary>
    public static void Clear()
    {
        foreach (var cache in Caches)
            cache.Clear();
        Caches.Clear();
    }

    /// <summary>Lets go of destroyed instances, which would otherwise keep the whole tree of a past scene in memory.</summary>
    public static void GC()
    {
        foreach (var cache in Caches)
        {
            if (!cache.Component.IsAlive())
                cache.Clear();
        }
    }

    sealed class StaticCache<T> : IStaticCache where T : Component
    {
        public static readonly StaticCache<T> Instance = new();
        public static T? Value;

        public Component? Component => Value;

        public void Clear() => Value = null;
    }
}
