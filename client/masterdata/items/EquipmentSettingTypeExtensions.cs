/*
 * Reads general equipment constants by type, from the current tables or from given ones.
 */
namespace MasterData;

public static class EquipmentSettingTypeExtensions
{
    public static int ToValue(this EquipmentSettingType type) => MasterDataManager.Current.ValueOf(type);

    /// <summary>
    /// A stored 0 is returned as it is; only a missing row is reported.
    /// </summary>
    public static int ValueOf(this MasterDataManager tables, EquipmentSettingType type) =>
        tables.EquipmentSetting.FirstWith(row => row.SettingType, type)?.Value
        ?? DataFault.Report<int>($"equipment.xlsx「総合装備設定」に存在しないsetting_type({type})が指定されました");
}
