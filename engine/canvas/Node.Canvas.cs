namespace Korvane.Engine;

public sealed partial class Node
{
    public Rect Rect => field ??= new Rect(this);

    /// <summary>Fades the object and all below it. It multiplies with groups and colours, and does not keep touches away.</summary>
    public float Alpha { get; set => Renderer.Change(ref field, value); } = 1;

    /// <summary>While set, the object and all below it go on running but are neither drawn nor hit.</summary>
    public bool IsConcealed { get; set => Renderer.Change(ref field, value); }

    /// <summary>A component has come, gone, or been switched on or off.</summary>
    internal void OnComponentsChanged()
    {
        Rect.MarkDirty();
        Get<Graphic>()?.FindMeshEffects();
    }

    partial void OnHierarchyChanged(Node? formerParent)
    {
        formerParent?.Rect.MarkChildrenDirty();
        if (formerParent != Parent)
            Rect.MarkDirty();
        Renderer.NoteChange();
    }
}
