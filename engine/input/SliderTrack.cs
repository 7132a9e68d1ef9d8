namespace Korvane.Engine;

/// <summary>A value chosen along the width of its object by press and drag.</summary>
public sealed class SliderTrack : Component, IPressHandler, IDragHandler
{
    float value;

    /// <summary>A child that rests at the left end.</summary>
    public Node? Knob { get; set; }

    public Gauge? Fill { get; set; }
    public bool WholeNumbers { get; set; } = true;
    public float Minimum { get; set { field = value; Value = this.value; } }
    public float Maximum { get; set { field = value; Value = this.value; } } = 1;

    /// <summary>Raised on a real change, also one made by code or by new limits.</summary>
    public LayoutEvent ValueChanged { get; } = new();

    public LayoutEvent Released { get; } = new();

    public float Value
    {
        get => value;
        set
        {
            var former = this.value;
            SetSilently(value);
            if (this.value != former)
                ValueChanged.Invoke();
        }
    }

    float Travel => Math.Max(1, Node.Rect.Size.X - KnobWidth);
    float KnobWidth => Knob?.Rect.Size.X ?? 0;

    public void SetSilently(float wanted)
    {
        value = Math.Max(Minimum, Math.Min(Maximum, WholeNumbers ? MathF.Round(wanted) : wanted));
        if (IsActiveAndEnabled)
            Place();
    }

    public void OnPointerDown(Pointer pointer) => OnDrag(pointer);

    public void OnPointerUp(Pointer pointer) => Released.Invoke();

    public void OnDrag(Pointer pointer) =>
        Value = float.Lerp(Minimum, Maximum, (Node.Rect.ShareAt(pointer.Position).X * Node.Rect.Size.X - KnobWidth / 2) / Travel);

    protected override void OnEnabled() => Place();

    protected override void OnSizeChanged() => Place();

    void Place()
    {
        // Without a choice it is full, unless there is nothing to choose.
        var share = Maximum > Minimum ? (value - Minimum) / (Maximum - Minimum) : value > 0 ? 1 : 0;
        Knob?.Rect.Offset = new Vector2(share * Travel, 0);
        Fill?.Value = share;
    }
}
