namespace Pellox.Common;

/// <summary>Sorts its object, particles for instance, a fixed number of steps from the canvas around it, wherever that goes.</summary>
public sealed class RendererOrder : Component
{
    [Main] public int orderOffset;

    protected override void OnLateUpdate()
    {
        if (Node.Parent?.GetAbove<Canvas>() is not { } outer)
            return;
        var own = Node.GetOrAdd<Canvas>();
        (own.Layer, own.Order) = (outer.Layer, outer.Order + orderOffset);
    }
}
