/*
 * Maps an equipment slot to its settings row, the unit parameters it raises and its display texts.
 * The parameter methods hand one candidate per slot to Choose, which returns the one that fits. A
 * number outside the enum is reported through DataFault with the message from Unknown.
 */
namespace MasterData;

public static class EquipmentTypeExtensions
{
    /// <summary>
    /// Takes the first row of the slot. A missing one is reported, and callers must still handle
    /// null, as ApplyEnhanceRate does.
    /// </summary>
    public static EquipmentTypeSettingData? ToEquipmentTypeSetting(this EquipmentType type) =>
        MasterDataManager.Current.EquipmentTypeSetting.FirstWith(row => row.EquipmentType, type)
        ?? DataFault.Report<EquipmentTypeSettingData>($"{EquipmentTypeSettingData.TableName}に存在しないequipment_type:({type})が指定されました");

    /// <summary>The parameter that the basic status raises. It is the same for every kind of weapon.</summary>
    public static UnitParameterType ToBasicParameterType(this EquipmentType type, EquipableUnitType unitType, bool isMin) => type.Choose(
        isMin ? UnitParameterType.min_attack : UnitParameterType.max_attack, UnitParameterType.defense, UnitParameterType.critical);

    public static UnitParameterType ToAceUnitParameterType(this EquipmentType type, EquipableUnitType unitType) =>
        type.Choose(UnitParameterType.penetration_defense, UnitParameterType.physical_defense, UnitParameterType.spiritual_defense);

    /// <summary>
    /// For example, a ring raises critical_damage_rate.
    /// </summary>
    public static UnitParameterType ToLegendUnitParameterType(this EquipmentType type) =>
        type.Choose(UnitParameterType.absorption_hp_rate, UnitParameterType.max_hp, UnitParameterType.critical_damage_rate);

    /// <summary>A weapon is named by its kind, the others by their slot.</summary>
    public static string ToCategoryName(this EquipmentType type, EquipableUnitType unitType) => type switch
    {
        EquipmentType.weapon => LocalizationText.Get(unitType.ToString()),
        EquipmentType.armor or EquipmentType.ring => LocalizationText.GetByFormedKey("EquipmentTypeCategoryFormat", type),
        _ => DataFault.ReportText(Unknown(type)),
    };

    /// <summary>
    /// The key is the same for each defined slot; the check exists to report numbers such as 0 or
    /// 4.
    /// </summary>
    public static string ToAceParameterValueLocalizationKey(this EquipmentType type) =>
        Enum.IsDefined(type) ? "ParameterBoxUp" : DataFault.ReportText(Unknown(type));

    public static string ToLegendParameterValueLocalizationKey(this EquipmentType type) =>
        Enum.IsDefined(type) ? "ParameterBoxUpPercentage" : DataFault.ReportText(Unknown(type));

    /// <summary>
    /// The three values share a type and go by position, so swapping two still compiles and changes
    /// the mapping. All of them are evaluated before the switch.
    /// </summary>
    internal static T Choose<T>(this EquipmentType type, T weapon, T armor, T ring) where T : struct => type switch
    {
        EquipmentType.weapon => weapon,
        EquipmentType.armor => armor,
        EquipmentType.ring => ring,
        _ => DataFault.Report<T>(Unknown(type)),
    };

    static string Unknown(EquipmentType type) => $"不正なEquipmentType:{type}です。";
}
