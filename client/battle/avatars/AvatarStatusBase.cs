namespace Korvane.Town.Battle;

/// <summary>Something that acts on a unit in battle.</summary>
public abstract class AvatarStatusBase
{
    public abstract string Name { get; }
    public abstract string Description { get; }
    public abstract bool IsInfiniteEffect { get; }
    public virtual int RemainingActionCount => 0;

    /// <summary>Whether it is still in force.</summary>
    public bool IsValid => RemainingActionCount > 0 || IsInfiniteEffect;
}
