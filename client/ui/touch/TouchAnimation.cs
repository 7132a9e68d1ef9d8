namespace Pellox.Common;

/// <summary>Asks for the sparks of a touch at a point of the canvas where there was none.</summary>
public readonly record struct TouchScreen(Vector2 TouchScreenPosition);

/// <summary>Sparks where the pointer is pressed, and a trail of them while it is dragged.</summary>
public sealed class TouchAnimation : Component
{
    /// <summary>They take turns, so that the oldest gives way when all are playing.</summary>
    public List<UIParticleAnimation> touchEffects = [];

    public Particles swipeEffect = null!;

    /// <summary>How far a pressed pointer must go before it leaves a trail.</summary>
    public float trailDistance = 10;

    int next;

    public void SetTouchAnimation(Vector2 point)
    {
        var effect = touchEffects[next];
        next = (next + 1) % touchEffects.Count;
        effect.Node.Rect.Offset = point;
        effect.PlayAnimation();
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<TouchScreen>(touch => SetTouchAnimation(touch.TouchScreenPosition)).AddTo(this);
        Broker.Default.Subscribe<CameraCapture.PreCaptureMessage>(_ => Node.IsConcealed = true).AddTo(this);
        Broker.Default.Subscribe<CameraCapture.PostCaptureMessage>(_ => Node.IsConcealed = false).AddTo(this);
    }

    protected override void OnUpdate()
    {
        var pointer = Input.Primary;
        if (pointer.Phase == PointerPhase.Began)
            SetTouchAnimation(pointer.Position);
        if (pointer.IsDown && (swipeEffect.IsEmitting || Vector2.Distance(pointer.Position, pointer.PressPosition) >= trailDistance))
        {
            swipeEffect.Node.Rect.Offset = pointer.Position;
            if (!swipeEffect.IsEmitting)
                swipeEffect.Play();
        }
        else
            swipeEffect.StopEmitting();
    }
}
