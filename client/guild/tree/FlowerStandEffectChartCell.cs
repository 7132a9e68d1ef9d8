namespace Korvane.Town.FlowerStand;

public sealed class FlowerStandEffectChartCell : Component
{
    public Text levelText = null!;
    public Text effectsText = null!;

    public void Setup(int level, bool isReached, IEnumerable<UnlockEffectStatusCellModel> effects)
    {
        levelText.Set(level);
        effectsText.Value = string.Join('\n', effects.Select(FlowerStandEffectStatusCell.TextOf));
        Node.SetState(States.On, isReached);
    }
}
