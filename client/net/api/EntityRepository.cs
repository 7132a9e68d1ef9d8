namespace Thandry.Services.Network;

/// <summary>Holds one entity per type, from sign-in until the game returns to its title.</summary>
public sealed class EntityRepository
{
    readonly OrderedDictionary<Type, IEntity> entities = [];

    static EntityRepository() => MainLoop.Resetting += () => Current.entities.Clear();

    public static EntityRepository Current { get => Korvane.ClientState.Guarded(field, nameof(EntityRepository)); } = new();

    public IReadOnlyList<IEntity> Entities => entities.Values;

    public static void Set<T>(T entity) where T : class, IEntity
    {
        GetOrNull<T>()?.Clear();
        Current.entities[typeof(T)] = entity;
    }

    public static T? GetOrNull<T>() where T : class, IEntity => Current.entities.TryGetValue(typeof(T), out var entity) ? (T)entity : null;

    /// <summary>For an entity that must exist by now: a missing one is logged, and the result is null after all.</summary>
    public static T Get<T>() where T : class, IEntity
    {
        var entity = GetOrNull<T>();
        if (entity is null)
            Log.Error($"Unregistered Entity : {typeof(T).FullName}");
        return entity!;
    }

    public static bool Clear<T>() where T : class, IEntity
    {
        GetOrNull<T>()?.Clear();
        return Current.entities.Remove(typeof(T));
    }

    public static void ClearAll()
    {
        foreach (var entity in Current.entities.Values.ToArray())
            entity.Clear();
        Current.entities.Clear();
    }
}
