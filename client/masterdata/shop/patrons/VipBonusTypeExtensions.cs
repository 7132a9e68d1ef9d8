namespace MasterData;

public static class VipBonusTypeExtensions
{
    /// <summary>The values of all levels up to the given one add up.</summary>
    public static int TotalBonusValue(this VipBonusType type, int vipLevel) =>
        type.Steps().Where(step => step.VipLevel <= vipLevel).Sum(step => step.Value);

    /// <summary>At the player's own level.</summary>
    public static int TotalBonusValue(this VipBonusType type) =>
        type.TotalBonusValue(EntityRepository.Get<PlayerEntity>()?.Player.VipLevel ?? 0);

    /// <summary>The first level at which the bonus amounts to the value.</summary>
    public static int RequireVipLevel(this VipBonusType type, int value)
    {
        var total = 0;
        foreach (var step in type.Steps())
        {
            total += step.Value;
            if (total >= value)
                return step.VipLevel;
        }
        return DataFault.Report<int>($"value({value})に該当するVIPレベルが存在しない");
    }

    static IEnumerable<VipBonusData> Steps(this VipBonusType type) =>
        MasterDataManager.Current.VipBonus.Where(row => row.VipBonusType == type);
}
