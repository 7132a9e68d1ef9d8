namespace Pellox.Common.Chat;

/// <summary>Something that comes in with a tween, leaves by the same way, and is switched off while it is away. Store it hidden.</summary>
public sealed class FoldOut : Component
{
    public Tween tween = null!;
    public CanvasGroup group = null!;

    public bool IsOpen { get; private set; }

    public void Open(bool isOpen)
    {
        if (isOpen == IsOpen)
            return;
        IsOpen = isOpen;
        group.SetTouchable(isOpen);
        Node.SetActive(isOpen || Node.ActiveInHierarchy);
        if (isOpen)
            tween.PlayAnimation();
        else
            tween.PlayBackward();
    }

    protected override void OnUpdate()
    {
        if (!IsOpen && !tween.IsMoving)
            Node.SetActive(false);
    }
}
