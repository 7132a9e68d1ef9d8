/*
 * Resolves the sub unit that an exclusive effect targets, going from TargetSubUnitId to its avatar
 * rows or to its sub unit row.
 */
namespace MasterData;

public sealed partial class EquipmentExclusiveEffectData
{
    public bool IsTargetMainUnit => TargetMainUnitType != 0;

    public IEnumerable<SubUnitAvatarData> GetTargetSubUnitAvatars() =>
        Tables.SubUnitAvatar.Where(avatar => avatar.WearableSubUnitId == TargetSubUnitId);

    /// <summary>
    /// Takes the first match in table order. Having none is reported as a fault, so ask only for
    /// effects that target a sub unit.
    /// </summary>
    public SubUnitAvatarData? GetTargetSubUnitAvatarData() => GetTargetSubUnitAvatars().FirstOrDefault()
        ?? DataFault.Report<SubUnitAvatarData>($"sub_unit.xlsx「サブユニットアバター」に存在しないwearable_main_unit_id:({TargetSubUnitId})が指定されました");

    /// <summary>
    /// 0 stands for no avatar.
    /// </summary>
    public int GetTargetSubAvatarId() => GetTargetSubUnitAvatarData()?.Id ?? 0;

    public string GetTargetSubUnitName() => GetTargetSubUnitAvatarData()?.Name ?? "";

    public SubUnitData? GetTargetSubUnitData() => Tables.SubUnit.FirstOrDefault(TargetSubUnitId)
        ?? DataFault.Report<SubUnitData>($"unit.xlsx「サブユニット」に存在しないId({TargetSubUnitId})が指定されました");
}
