namespace MasterData;

public sealed partial class PresentPartyPresentData
{
    /// <summary>The trust that one present earns.</summary>
    public int PointUnit(bool hasBonus, float bonusUpPercentage) => hasBonus ? (int)((bonusUpPercentage + 100) / 100 * Point) : Point;
}
