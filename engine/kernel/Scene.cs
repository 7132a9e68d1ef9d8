namespace Korvane.Engine;

/// <summary>Objects that were loaded together and are unloaded together.</summary>
public sealed class Scene(string name) : IDestructible
{
    public string Name => name;
    public IReadOnlyList<Node> Roots => RootList;
    public bool IsDestroyed { get; internal set; }

    internal List<Node> RootList { get; } = [];

    public override string ToString() => Name;
}
