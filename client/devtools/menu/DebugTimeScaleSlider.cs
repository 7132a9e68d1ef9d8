/*
 * Sets the time scale from a slider in steps of a tenth, so 1.26 becomes 1.3.
 */
namespace Pellox.Development;

public sealed class DebugTimeScaleSlider : Component
{
    public SliderTrack timeScaleSlider = null!;
    public Text timeScaleValue = null!;

    public void OnValueChanged(float value)
    {
        AppGlobalSettings.ApplyTimeScale(MathF.Round(value, 1));
        ShowScale();
    }

    protected override void OnCreated() => timeScaleSlider.ValueChanged.AddListener(() => OnValueChanged(timeScaleSlider.Value));

    protected override void OnEnabled() => ShowScale();

    void ShowScale()
    {
        // Shows the scale in force. Silently, as the event would call OnValueChanged again.
        timeScaleSlider.SetSilently(Time.Scale);
        timeScaleValue.Value = $"×{Time.Scale:0.0}";
    }
}
