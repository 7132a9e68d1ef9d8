using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>A compiled layout, from which any number of object trees can be made.</summary>
public sealed class Template
{
    internal Template(string name) => Name = name;

    public string Name { get; }

    // Set after construction, so that layouts can refer to each other in a circle.
    internal Plan Plan { get; set; } = null!;

    /// <summary>Makes it the last child of <paramref name="parent"/>, or a root of the active scene. Its hooks run at once.</summary>
    public Node Instantiate(Node? parent = null) => Build().PutInto(parent);

    /// <summary>Like <see cref="Instantiate"/>, and gives the first such component in it.</summary>
    public T Instantiate<T>(Node? parent = null) where T : class
    {
        var root = Build();
        var component = root.GetBelow<T>(includeInactive: true)
            ?? throw new InvalidOperationException($"The layout {Name} has no {typeof(T).Name}.");
        root.PutInto(parent);
        return component;
    }

    /// <summary>The tree outside every scene: no hook has run yet.</summary>
    public Node Build() => Plan.Build(withGameCode: true);

    /// <summary>The tree with only the engine's components at work and its prototypes shown: the layout as its author sees it.</summary>
    public Node BuildPreview() => Plan.Build(withGameCode: false);

    public override string ToString() => Name;
}
