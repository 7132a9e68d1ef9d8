namespace Korvane.Town.FlowerStand;

/// <summary>One level of a tree. It holds the state on once that is reached.</summary>
public sealed class FlowerStandEffectChartCell : Component
{
    public Text levelText = null!;
    [Prototype] public FlowerStandEffectStatusCell line = null!;

    public void Setup(int level, bool isReached, IEnumerable<UnlockEffectStatusCellModel> effects)
    {
        levelText.Set(level);
        Node.SetState(States.On, isReached);
        var lines = new ComponentPool(line);
        foreach (var effect in effects)
            lines.Get<FlowerStandEffectStatusCell>().Setup(effect);
    }
}
