using System.Runtime.InteropServices;

namespace Korvane.Engine;

/// <summary>An object of the tree: a name, children in drawing order, and the components that make it something.</summary>
public sealed partial class Node : IDestructible
{
    static int lastId;

    readonly List<Node> children = [];
    readonly List<Component> components = [];
    Scene? rootScene;

    /// <summary>A new object below <paramref name="parent"/>, or else in the active scene.</summary>
    public Node(string name, Node? parent = null) : this(name, isTemplate: false)
    {
        if (parent is null)
            MoveTo(Scenes.Active);
        else
            SetParent(parent);
    }

    Node(string name, bool isTemplate) => (Name, IsTemplate) = (name, isTemplate);

    /// <summary>An object outside every scene. No hook runs in its tree until it is given a parent or a scene.</summary>
    public static Node Detached(string name, bool isTemplate = false) => new(name, isTemplate);

    public int Id { get; } = Interlocked.Increment(ref lastId);
    public string Name { get; set; }
    public Node? Parent { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>A prototype: never created, drawn or found. Only its copies come alive.</summary>
    public bool IsTemplate { get; }

    public bool ActiveSelf { get; private set; } = true;
    public bool ActiveInHierarchy { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;
    public Node Root => Parent?.Root ?? this;
    public Scene? Scene => Root.rootScene;
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The place among its siblings; the last one is drawn in front.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || !siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            OnHierarchyChanged(Parent);
            Parent?.Notify(Hook.ChildrenChanged);
        }
    }

    internal ReadOnlySpan<Node> ChildSpan => CollectionsMarshal.AsSpan(children);
    internal ReadOnlySpan<Component> ComponentSpan => CollectionsMarshal.AsSpan(components);

    List<Node>? Siblings => Parent?.children ?? rootScene?.RootList;

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>Shows or hides the object. The hooks that follow from it have run when the call returns.</summary>
    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed)
            return;
        ActiveSelf = active;
        OnHierarchyChanged(Parent);
        SettleActivation(hasJustArrived: false);
    }

    /// <summary>Makes it the last child of <paramref name="parent"/>, or a root of its scene. It keeps its local placement.</summary>
    public void SetParent(Node? parent)
    {
        if (parent is null)
            MoveTo(Scene ?? Scenes.Active);
        else if (parent.IsAtOrBelow(this))
            throw new ArgumentException($"{Path} cannot be put below itself.", nameof(parent));
        else if (parent.IsDestroyed)
            Destroy();
        else if (parent != Parent)
            Move(parent, null);
    }

    public void MoveTo(Scene scene) => Move(null, scene);

    /// <summary>Lets the whole tree that this object stands in outlive single scene loads.</summary>
    public void SurviveSceneLoads() => Root.MoveTo(Scenes.Survivors);

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Puts a component on the object. On an active object it is created and enabled before the call returns.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Node = this;
        if (IsDestroyed)
        {
            component.Kill();
            return component;
        }
        components.Add(component);
        OnComponentsChanged();
        if (ActiveInHierarchy)
        {
            component.Create();
            component.SettleEnabled();
        }
        return component;
    }

    /// <summary>Destroys the object and all below it. Others see it gone at once; its last hooks run at the end of the frame.</summary>
    public void Destroy() => Destroy(ComponentSchedule.Bury);

    /// <summary>Like <see cref="Destroy()"/>, with the last hooks inside the call.</summary>
    public void DestroyNow() => Destroy(static component => component.RunLastHooks());

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray())
            child.Destroy();
    }

    public override string ToString() => Path;

    internal void Detach(Component component)
    {
        components.Remove(component);
        OnComponentsChanged();
    }

    internal void Notify(Hook hook)
    {
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].IsActiveAndEnabled)
                components[i].Call(hook);
        }
    }

    /// <summary>It was moved, reordered, shown, hidden or destroyed.</summary>
    partial void OnHierarchyChanged(Node? formerParent);

    void Move(Node? parent, Scene? scene)
    {
        if (IsDestroyed)
            return;
        var (formerParent, wasInScene) = (Parent, Scene is not null);
        Siblings?.Remove(this);
        (Parent, rootScene) = (parent, scene);
        Siblings!.Add(this);
        OnHierarchyChanged(formerParent);
        SettleActivation(hasJustArrived: !wasInScene && Scene is not null);
        formerParent?.Notify(Hook.ChildrenChanged);
        parent?.Notify(Hook.ChildrenChanged);
    }

    void Destroy(Action<Component> finish)
    {
        if (IsDestroyed)
            return;
        Siblings?.Remove(this);
        List<Component> dying = [];
        MarkDestroyed(dying);
        OnHierarchyChanged(Parent);
        dying.ForEach(static component => component.Kill());
        dying.ForEach(finish);
        Parent?.Notify(Hook.ChildrenChanged);
    }

    void MarkDestroyed(List<Component> dying)
    {
        (IsDestroyed, ActiveInHierarchy) = (true, false);
        for (var i = components.Count - 1; i >= 0; i--)
        {
            components[i].MarkDestroyed();
            dying.Add(components[i]);
        }
        for (var i = children.Count - 1; i >= 0; i--)
            children[i].MarkDestroyed(dying);
    }
}
