namespace Thandry.Services.Network;

public interface IEntity
{
    void UpdateEntity();

    void Clear();
}

/// <summary>A piece of what the server has told about the player. The <see cref="EntityRepository"/> holds one of each type.</summary>
public abstract class Entity<T> : IEntity where T : Entity<T>
{
    /// <summary>Makes this the entity of its type. The one before it is cleared, even if that is this one.</summary>
    public virtual void UpdateEntity() => EntityRepository.Set((T)this);

    /// <summary>Called when the entity is replaced or removed.</summary>
    public virtual void Clear() { }
}
