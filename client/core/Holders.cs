namespace Thandry.Services.Core;

/// <summary>Those who hold something back. One that is destroyed without letting go no longer counts.</summary>
public sealed class Holders
{
    readonly List<Component> holders = [];

    public bool Any => holders.Exists(static holder => !holder.IsDestroyed);

    public Hold Hold(Component owner) => new(owner, this, isHeld => Set(owner, isHeld));

    /// <summary>For holders that come and go by message.</summary>
    public void Set(Component holder, bool isHeld)
    {
        holders.RemoveAll(other => other == holder || other.IsDestroyed);
        if (isHeld)
            holders.Add(holder);
    }
}
