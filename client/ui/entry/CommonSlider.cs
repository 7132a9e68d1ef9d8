namespace Pellox.Common;

/// <summary>Chooses a whole number on a track between a minus and a plus.</summary>
public sealed class CommonSlider : Component
{
    public CommonPushButton minusButton = null!;
    public CommonPushButton plusButton = null!;
    public SliderTrack slider = null!;

    Action? onValueChanged;

    public int Value => (int)MathF.Floor(slider.Value);

    /// <summary>Called after a step, and after the change that it made.</summary>
    public Action? OnClickPlusOrMinus { get; set; }

    /// <param name="callback">Hears every later change.</param>
    public void Initialize(long min, long max, long value, Action? callback = null)
    {
        onValueChanged = null;
        (slider.Minimum, slider.Maximum, slider.Value) = (min, Math.Max(min, max), value);
        OnSliderValueChanged();
        onValueChanged = callback;
    }

    public void SetSliderValue(int value) => slider.Value = value;

    public void OnSliderValueChanged()
    {
        (minusButton.IsInteractable, plusButton.IsInteractable) = (Value > slider.Minimum, Value < slider.Maximum);
        onValueChanged?.Invoke();
    }

    public void OnClickPlus() => Step(1);

    public void OnClickMinus() => Step(-1);

    protected override void OnCreated()
    {
        plusButton.OnClickUp.AddListener(OnClickPlus);
        minusButton.OnClickUp.AddListener(OnClickMinus);
        slider.ValueChanged.AddListener(OnSliderValueChanged);
    }

    void Step(int by)
    {
        slider.Value += by;
        OnClickPlusOrMinus?.Invoke();
    }
}
