namespace Pellox.Common;

/// <summary>"How many?": a slider from 1, with the chosen number and the most there can be.</summary>
public sealed class AmountSlider : Component
{
    public Text titleText = null!;
    public Text valueText = null!;
    public Text maxText = null!;
    public CommonSlider slider = null!;

    public int Value => Math.Max(1, slider.Value);

    /// <param name="max">With 0 the slider still stands at 1.</param>
    /// <param name="onChanged">Hears the first value too.</param>
    public void Setup(long max, long value, Action<int>? onChanged = null)
    {
        maxText.Set(max);
        Node.SetState(States.Grey, max < 1);
        slider.Initialize(1, max, value, Show);
        Show();

        void Show()
        {
            valueText.Set(Value);
            onChanged?.Invoke(Value);
        }
    }
}
