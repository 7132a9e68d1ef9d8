/*
 * Turns an unlock effect into its name and its display lines.
 */
namespace MasterData;

public static class FlowerStandUnlockEffectTypeExtensions
{
    /// <summary>
    /// An effect type without a name row gives an empty string.
    /// </summary>
    public static string ToName(this FlowerStandUnlockEffectType type) =>
        MasterDataManager.Current.FlowerStandUnlockEffectTypeName.RequiredWith(row => row.UnlockEffectType, type)?.Name ?? "";

    /// <summary>The value of a login bonus is a reward group, and each of its rewards gets a line.</summary>
    public static UnlockEffectStatusModel ToUnlockEffectStatusModel(
        this FlowerStandUnlockEffectType type, int flowerStandLevelId, int unlockEffectValue)
    {
        // Other effects show their value directly as a single line.
        if (type != FlowerStandUnlockEffectType.guild_login_bonus)
            return new([new(type, flowerStandLevelId, unlockEffectValue)], flowerStandLevelId);
        // If the value is 7 and two rewards have RewardGroupId 7, two lines result; with no such
        // rewards the list is empty.
        var cells = MasterDataManager.Current.FlowerStandBonusPlayerReward
            .Where(row => row.RewardGroupId == unlockEffectValue)
            .Select(row => new UnlockEffectStatusCellModel(
                type, flowerStandLevelId, row.Id, row.ItemQuantity, row.ItemType.ToName(row.ItemId)));
        return new([.. cells], flowerStandLevelId);
    }
}
