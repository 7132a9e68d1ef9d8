namespace Pellox.Common;

/// <summary>A battle parameter with its rate of increase, and with the percentage that it amounts to.</summary>
public sealed class CommonBattleParameter : Component
{
    public CommonParameter parameter = null!;
    public Text upRateText = null!;
    public Text percentageText = null!;

    public void Setup(int battleParameterValue, float upRate, float percentage = 0, bool isPercentageActive = false)
    {
        parameter.Setup(battleParameterValue);
        upRateText.SetOrHide(upRate > 0 ? upRate : null);
        percentageText.SetOrHide(isPercentageActive ? percentage : null);
    }
}
