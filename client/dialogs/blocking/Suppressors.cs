namespace Pellox.Common;

/// <summary>Those who hold something back. One that is destroyed without letting go no longer counts.</summary>
public sealed class Suppressors
{
    readonly List<Component> holders = [];

    public bool Any => holders.Exists(static holder => !holder.IsDestroyed);

    public void Set(Component holder, bool isSuppress)
    {
        holders.RemoveAll(other => other == holder || other.IsDestroyed);
        if (isSuppress)
            holders.Add(holder);
    }
}
