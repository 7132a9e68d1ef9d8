/*
 * Works out who can wear a piece of equipment and how strong it is. Status runs from a level row
 * to its growth group, then to the band containing the growth level, and is interpolated there.
 * Wearer restrictions come from a separate table, and an item without rows there is open to all
 * sub-units.
 */
namespace MasterData;

public sealed partial class EquipmentData
{
    public const float MinStatusMultiplier = 0.85f;

    public string CategoryName => EquipmentType.ToCategoryName(EquipableUnitType);

    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    public bool IsUnitExclusive => Wearers.Length > 0;

    EquipmentSubUnitOnlySettingData[] Wearers => field ??= Tables.EquipmentSubUnitOnlySetting.AllWith(row => row.EquipmentId, Id);

    public UnitParameterType ToBasicStatusParameterType(bool isMin) => EquipmentType.ToBasicParameterType(EquipableUnitType, isMin);

    public string BasicStatusParameterName(bool isMin) => ToBasicStatusParameterType(isMin).ToName();

    /// <summary>
    /// IsTarget is false for unrestricted equipment too, so callers need IsExclusive to tell that
    /// apart from a restricted item meant for another sub-unit.
    /// </summary>
    public (bool IsExclusive, bool IsTarget) HasExclusiveSubUnit(int subUnitId) =>
        (IsUnitExclusive, Wearers.FirstWith(row => row.TargetSubUnitId, subUnitId) is not null);

    public bool HasExclusiveEffect() => Tables.EquipmentExclusiveEffect.FirstWith(row => row.EquipmentId, Id) is not null;

    public bool IsEquipable(UnitType unitType) => EquipableUnitType switch
    {
        EquipableUnitType.sword or EquipableUnitType.axe => unitType == UnitType.strength,
        EquipableUnitType.spear or EquipableUnitType.bow => unitType == UnitType.agility,
        EquipableUnitType.gun or EquipableUnitType.staff or EquipableUnitType.unique => unitType == UnitType.intelligence,
        EquipableUnitType.all => true,
        _ => DataFault.Report<bool>($"対応していないUnitType[{unitType}]です"),
    };

    public EquipmentLevelData? GetEquipmentLevel(int equipmentLevelId) =>
        Tables.EquipmentLevel.FirstOrDefaultWithErrorLog(equipmentLevelId);

    public IEnumerable<EquipmentGrowData> GetEquipmentGrows(EquipmentLevelData equipmentLevel)
    {
        var bands = Tables.EquipmentGrow.AllWith(row => row.GrowGroupId, equipmentLevel.GrowGroupId);
        if (bands.Length == 0)
            Log.ErrorOnce($"{EquipmentGrowData.TableName}に存在しないgrow_group_Id({equipmentLevel.GrowGroupId})が指定されました");
        return bands;
    }

    /// <summary>
    /// Both band ends are inclusive, and the first match wins if bands overlap.
    /// </summary>
    public EquipmentGrowData? GetEquipmentGrow(int growLevel, EquipmentLevelData equipmentLevel) =>
        GetEquipmentGrows(equipmentLevel).FirstOrDefault(band => band.FromGrowLevel <= growLevel && growLevel <= band.ToGrowLevel)
        ?? DataFault.Report<EquipmentGrowData>($"{EquipmentGrowData.TableName}に存在しないgrowLevel({growLevel})が指定されました");

    /// <summary>In single precision throughout, as the server calculates it.</summary>
    public int GetMaxStatus(int growLevel, int equipmentLevelId, bool hasStar)
    {
        if (GetEquipmentLevel(equipmentLevelId) is not { } level || GetEquipmentGrow(growLevel, level) is not { } band)
            return 0;
        var bandLength = band.ToGrowLevel - band.FromGrowLevel;
        // A one-level band would divide by zero, so it uses its minimum growth. The cast prevents
        // integer division.
        var progress = bandLength == 0 ? 0 : (float)(growLevel - band.FromGrowLevel) / bandLength;
        var growth = band.MinGrowPercentage + (band.MaxGrowPercentage - band.MinGrowPercentage) * progress;
        var status = level.MinStatus + growth * (level.MaxStatus - level.MinStatus);
        // The star setting is a percentage: 150 multiplies the status by 1.5 before rounding down.
        if (hasStar)
            status *= Tables.ValueOf(EquipmentSettingType.status_star_count_rate) * 0.01f;
        return (int)MathF.Floor(status);
    }

    /// <summary>
    /// Drops the fraction: a maximum of 101 gives 85.85 and so 85.
    /// </summary>
    public int GetMinStatus(int statusMax) => (int)(MinStatusMultiplier * statusMax);
}
