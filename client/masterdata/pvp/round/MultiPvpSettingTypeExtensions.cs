/*
 * Resolves a setting key to its number through the current master data.
 */
namespace MasterData;

public static class MultiPvpSettingTypeExtensions
{
    /// <summary>
    /// A missing row yields 0.
    /// </summary>
    public static int ToValue(this MultiPvpSettingType type) =>
        MasterDataManager.Current.MultiPvpSetting.RequiredWith(row => row.SettingType, type)?.Value ?? 0;
}
