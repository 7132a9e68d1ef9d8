/*
 * Finds the settings row of a recasting outcome in the loaded master data and takes its price from
 * there.
 */
namespace MasterData;

public static class RemakeEquipmentResultTypeExtensions
{
    public static RemakeEquipmentSettingData? Find(this RemakeEquipmentResultType type) =>
        MasterDataManager.Current.RemakeEquipmentSetting.FirstWith(row => row.MakeResultType, type)
        ?? DataFault.Report<RemakeEquipmentSettingData>($"equipment.xlsx「鋳造割合」に存在しないRemakeEquipmentResultType:({type})が指定されました");

    /// <summary>
    /// Gives 0 when no row is found, so 0 need not mean free.
    /// </summary>
    public static int ToPrice(this RemakeEquipmentResultType type) => type.Find()?.MakePrice ?? 0;
}
