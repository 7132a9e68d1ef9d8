namespace Thandry.Services.Core;

/// <summary>
/// Something that a component has switched on for a while: a tap block, a suppression, a "busy". It ends when it is disposed or its
/// owner is destroyed, and with a request that it is handed to.
/// </summary>
public sealed class Hold : IDisposable, IDestructible
{
    static readonly List<Hold> Holds = [];

    readonly object subject;
    readonly Action<bool> setHeld;

    static Hold() => MainLoop.Resetting += Holds.Clear;

    /// <param name="subject">What is held. Of an owner's holds on one subject, only the last to end lets go.</param>
    public Hold(Component owner, object subject, Action<bool> setHeld)
    {
        (Owner, this.subject, this.setHeld) = (owner, subject, setHeld);
        Holds.Add(this);
        setHeld(true);
        this.AddTo(owner);
    }

    /// <summary>All that have not ended, for those who look for a forgotten one.</summary>
    public static IReadOnlyList<Hold> Open => Holds;

    public Component Owner { get; }
    public bool HasEnded { get; private set; }

    bool IDestructible.IsDestroyed => HasEnded;

    public void Dispose()
    {
        HasEnded = true;
        if (Holds.Remove(this) && !Holds.Exists(other => other.Owner == Owner && other.subject.Equals(subject)))
            setHeld(false);
    }

    public override string ToString() => $"{subject} by {Owner}";
}
