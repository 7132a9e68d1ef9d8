namespace Korvane.Town.Produce;

/// <summary>An hour on the stage in figures. It holds "moreExp" and "moreMoney" while a campaign raises those.</summary>
public sealed class Statistics : Component
{
    public const string NoneKey = "stage.none";

    /// <summary>What the tutorial shows before there are any figures.</summary>
    public int winRateMin = 56;

    public Text winRateText = null!;
    public Text expText = null!;
    public Text battleCountText = null!;
    public Text moneyText = null!;
    public Text? battleSecondsText;

    public int WinRateMin => winRateMin;

    public void Setup(Pellox.Network.Models.Statistics model)
    {
        winRateText.Set(model.WinRate);
        expText.Set(model.Exp);
        moneyText.Set(model.Money);
        SetOrNone(battleCountText, model.BattleCount);
        SetOrNone(battleSecondsText, model.BattleSeconds);
        Node.SetState("moreExp", model.IsExpCampaignBonus);
        Node.SetState("moreMoney", model.IsMoneyCampaignBonus);
    }

    static void SetOrNone(Text? text, int value) => text?.Value = value < 1 ? LocalizationText.Get(NoneKey) : text.GetFormatText(value);
}
