namespace Korvane.Engine;

public enum ScrollMovement { Elastic, Clamped, Unrestricted }

/// <summary>
/// Moves its content by drag, wheel and inertia. The content rests at the upper left corner and is moved by its offset, so scrolling
/// costs no layout pass. Clipping is a <see cref="RectMask"/>'s business, and catching the pointer a <see cref="Touch"/>'s.
/// </summary>
public sealed class ScrollArea : Component, IDragHandler, IWheelHandler
{
    const float SpeedLeftAfterASecond = 0.1f;
    const float SpringSeconds = 0.07f;
    const float WheelSeconds = 0.05f;
    const float RestingSpeed = 5;
    const float Stretchiness = 0.55f;

    Vector2 grip;
    Vector2 lastPosition;
    Vector2 wheelLeft;
    (Vector2 Position, Vector2 Range, Vector2 Viewport)? reported;

    public Node Content { get; set; } = null!;

    /// <summary>The window onto the content; the area's own object if unset.</summary>
    public Node? Viewport { get; set; }

    public ScrollBar? Bar { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollMovement Movement { get; set; }
    public bool Inertia { get; set; } = true;

    /// <summary>Units for one notch of the wheel.</summary>
    public float WheelStep { get; set; } = 92;

    /// <summary>Raised in the late step after the content has moved or changed its size; never while hidden.</summary>
    public LayoutEvent ValueChanged { get; } = new();

    public Vector2 Velocity { get; set; }
    public bool IsDragging { get; private set; }

    /// <summary>Zero at the start. Toward the end y grows and x falls.</summary>
    public Vector2 Position
    {
        get => Content.Rect.Offset;
        set
        {
            var shift = value - Position;
            (grip, lastPosition) = (grip + shift, lastPosition + shift);
            Content.Rect.Offset = value;
        }
    }

    public Vector2 ViewportSize => (Viewport ?? Node).Rect.Size;

    /// <summary>How far it can scroll on each axis; never negative.</summary>
    public Vector2 Range => Vector2.Max(default, Content.Rect.Size * Content.Rect.Scale - ViewportSize);

    /// <summary>From 0 at the left and at the bottom to 1 at the right and at the top.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var range = Range;
            return new Vector2(range.X > 0 ? -Position.X / range.X : 0, range.Y > 0 ? 1 - Position.Y / range.Y : 1);
        }
        set
        {
            StopMovement();
            Position = new Vector2(-value.X, 1 - value.Y) * Range;
        }
    }

    Vector2 Axes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    public void StopMovement() => (Velocity, wheelLeft) = (default, default);

    public void OnInitializePotentialDrag(Pointer pointer) => StopMovement();

    public bool WantsDrag(Vector2 direction) => MathF.Abs(direction.X) > MathF.Abs(direction.Y) ? Horizontal : Vertical;

    public void OnBeginDrag(Pointer pointer) => (IsDragging, grip, lastPosition) = (true, Position - Hand(pointer), Position);

    public void OnDrag(Pointer pointer)
    {
        if (!IsDragging)
            return;
        var wanted = grip + Hand(pointer);
        var beyond = wanted - Clamp(wanted);
        var size = Vector2.Max(Vector2.One, ViewportSize);
        var stretch = Movement == ScrollMovement.Elastic
            ? beyond * Stretchiness * size / (Vector2.Abs(beyond) * Stretchiness + size) : default;
        Content.Rect.Offset = wanted - beyond + stretch;
    }

    public void OnEndDrag(Pointer pointer) => IsDragging = false;

    public bool WantsWheel => WheelStep != 0 && Range * Axes != default;

    public void OnWheel(Pointer pointer, Vector2 notches)
    {
        var step = Vertical ? -notches : new Vector2(notches.Y - notches.X, 0);
        Velocity = default;
        wheelLeft = Clamp(Position + wheelLeft + step * WheelStep * Axes) - Position;
    }

    protected override void OnDisabled()
    {
        (IsDragging, reported) = (false, null);
        StopMovement();
    }

    protected override void OnLateUpdate()
    {
        var seconds = Math.Min(Time.UnscaledDelta, Time.LargestStep);
        if (!IsDragging)
            Content.Rect.Offset = Glide(Position, seconds);
        else if (Inertia && seconds > 0)
            Velocity = Vector2.Lerp(Velocity, (Position - lastPosition) / seconds, Math.Min(1, seconds * 20));
        lastPosition = Position;

        var state = (Position, Range, ViewportSize);
        if (state == reported)
            return;
        reported = state;
        Bar?.Follow(this);
        ValueChanged.Invoke();
    }

    Vector2 Hand(Pointer pointer) => Node.Rect.ToLocal(pointer.Position) * Axes;

    Vector2 Clamp(Vector2 position)
    {
        var range = Range;
        return Movement == ScrollMovement.Unrestricted ? position : Vector2.Clamp(position, new(-range.X, 0), new(0, range.Y));
    }

    Vector2 Glide(Vector2 position, float seconds)
    {
        var wheelStep = Approach(wheelLeft, WheelSeconds, seconds);
        wheelLeft -= wheelStep;
        position += wheelStep + Velocity * seconds;

        var back = Clamp(position) - position;
        Velocity *= back == default ? MathF.Pow(SpeedLeftAfterASecond, seconds) : MathF.Exp(-2 * seconds / SpringSeconds);
        if (Velocity.Length() < RestingSpeed || (back != default && Movement == ScrollMovement.Clamped))
            Velocity = default;
        return position + (Movement == ScrollMovement.Elastic ? Approach(back, SpringSeconds, seconds) : back);
    }

    // The last fraction of a unit is taken at once, so that the motion really ends.
    static Vector2 Approach(Vector2 way, float timeConstant, float seconds) =>
        way.Length() < 0.5f ? way : way * (1 - MathF.Exp(-seconds / timeConstant));
}
