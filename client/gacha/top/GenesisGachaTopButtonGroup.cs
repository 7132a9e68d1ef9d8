namespace Korvane.Town.Gacha;

/// <summary>What the page of a First Cast audition has in place of the plain gauge.</summary>
public sealed class GenesisGachaTopButtonGroup : Component
{
    public GachaPoint pointReward = null!;
    public CommonPushButton pointRewardButton = null!;
    public CommonPushButton genesisBonusButton = null!;

    protected override void OnCreated() =>
        genesisBonusButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("CommonGenesisBonus"));
}
