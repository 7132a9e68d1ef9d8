using Korvane.Engine.Compiling;

namespace Korvane.Engine;

public sealed partial class Node
{
    States? states;

    /// <summary>Where in a layout it comes from; null if code made it.</summary>
    internal Origin? Origin { get; set; }

    internal States States => states ??= new States();

    /// <summary>Switches one of its <see cref="Engine.States"/>, or any other that its layout names.</summary>
    public void SetState(string state, bool holds) => States.Set(state, holds);

    public bool HasState(string state) => States.Has(state);

    /// <summary>
    /// A deep copy with the values and listeners of its layout, but nothing of what code has done to its components since. References
    /// into the copied tree lead into the copy. Its hooks run inside the call.
    /// </summary>
    public Node Copy(Node? parent) => new Copier().Copy(this).PutInto(parent);

    internal Node PutInto(Node? parent)
    {
        SetParent(parent);
        return this;
    }
}

public static class ComponentCopies
{
    /// <summary>Copies the component's object (<see cref="Node.Copy"/>) and gives the component's counterpart.</summary>
    public static T Copy<T>(this T component, Node? parent) where T : Component
    {
        var copier = new Copier();
        copier.Copy(component.Node).PutInto(parent);
        return (T)copier.CounterpartOf(component);
    }
}
