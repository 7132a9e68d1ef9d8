namespace Korvane.Town.ProduceEarn;

/// <summary>A unit's token energy. What goes beyond the base amount fills a second bar over the first.</summary>
public sealed class TokenEnergyGauge : Component
{
    public Text valueText = null!;
    public Gauge firstGaugeImage = null!;
    public Gauge secondGaugeImage = null!;

    public void Setup(int currentValue)
    {
        var full = CommonSettingType.token_energy_initial_value.ToValue();
        firstGaugeImage.Value = Math.Min(1, (float)currentValue / full);
        secondGaugeImage.Node.SetActive(currentValue > full);
        secondGaugeImage.Value = Math.Max(0, (float)(currentValue - full) / full);
        valueText.Format(currentValue, full);
    }
}
