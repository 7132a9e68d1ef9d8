namespace Korvane.Town.ProduceEarn;

/// <summary>A unit's token energy, with the ways to refill it and to learn what it is.</summary>
public sealed class TokenEnergy : Component
{
    public TokenEnergyGauge gauge = null!;
    public CommonPushButton? recoverButton;
    public CommonPushButton? informationButton;

    UnitPlayerEarnProduceSubUnit? earnUnit;

    bool IsEarnEnergyFull => earnUnit?.token_energy >= CommonSettingType.token_energy_limit.ToValue();

    public void Setup(UnitPlayerEarnProduceSubUnit earnUnit)
    {
        this.earnUnit = earnUnit;
        gauge.Setup(earnUnit.token_energy);
        recoverButton?.SetColor(!IsEarnEnergyFull);
    }

    /// <summary>Only the gauge, for a unit that is not the player's.</summary>
    public void Setup(int tokenEnergyValue) => gauge.Setup(tokenEnergyValue);

    protected override void OnCreated()
    {
        recoverButton?.OnClickUp.AddListener(OnClickRecover);
        informationButton?.OnClickUp.AddListener(() =>
            Questions.Notice("ExportHimeGauge", LocalizationText.Get("TokenEnergy-DialogMessage"), "mouth").Push());
    }

    void OnClickRecover()
    {
        if (IsEarnEnergyFull)
            Broker.Default.Publish(new EarnEnergyFullMessage());
        else if (earnUnit is not null)
        {
            ViewDirector.Current
                .Push("TownProduceEarnRecoverTokenEnergy", new TownProduceEarnRecoverTokenEnergyProperties { EarnUnit = earnUnit });
        }
    }
}
