/*
 * Reads a common constant by its type, from the current tables or from given ones.
 */
namespace MasterData;

public static class CommonSettingTypeExtensions
{
    public static int ToValue(this CommonSettingType type) => MasterDataManager.Current.ValueOf(type);

    /// <summary>
    /// A stored 0 is returned as it is; only a missing row is reported.
    /// </summary>
    public static int ValueOf(this MasterDataManager tables, CommonSettingType type) =>
        tables.CommonSetting.FirstWith(row => row.SettingType, type)?.Value
        ?? DataFault.Report<int>($"The game data has no common setting {type}.");
}
