namespace Korvane.Engine;

/// <summary>Fades everything below it, and keeps it from acting or from being touched.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>At 0 nothing is seen, but touches are still caught.</summary>
    public float Alpha { get; set => Renderer.Change(ref field, value); } = 1;

    /// <summary>Off, controls below still catch touches but do nothing.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off, touches go through to what lies behind.</summary>
    public bool BlocksRaycasts { get; set => Renderer.Change(ref field, value); } = true;

    /// <summary>Whether every group above the object is <see cref="Interactable"/>.</summary>
    public static bool AllowsInput(Node node)
    {
        for (var above = node; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is { Enabled: true, Interactable: false })
                return false;
        }
        return true;
    }
}
