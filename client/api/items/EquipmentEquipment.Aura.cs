namespace Korvane.Network.Apis;

public enum AuraEffectColorType { None, Ace, Legend, Star }

public partial class EquipmentEquipment
{
    public EquipmentAceAuraEffectData? AceAuraLevelData => field ??= GetAceAuraEffectByPoint(ace_aura_point);
    public EquipmentLegendAuraEffectData? LegendAuraLevelData => field ??= GetLegendAuraEffectByPoint(legend_aura_point);
    public bool IsAceAura => AceAuraLevelData?.AceAuraLevel > 0;
    public bool IsLegendAura => LegendAuraLevelData?.LegendAuraLevel > 0;
    public int AuraPoints => ace_aura_point + legend_aura_point;
    public bool IsAura => IsAceAura || IsLegendAura;
    public bool IsStarAura => IsAceAura && IsLegendAura;
    public bool IsMaxAceAuraLevel => AceAuraLevelData is { } row && row.AceAuraLevel == AceLevels[^1].AceAuraLevel;
    public bool IsMaxLegendAuraLevel => LegendAuraLevelData is { } row && row.LegendAuraLevel == LegendLevels[^1].LegendAuraLevel;
    public bool IsMaxLevelBothAura => IsMaxAceAuraLevel && IsMaxLegendAuraLevel;

    public AuraEffectColorType AuraEffectColorType => (IsAceAura, IsLegendAura) switch
    {
        (true, true) => AuraEffectColorType.Star,
        (true, false) => AuraEffectColorType.Ace,
        (false, true) => AuraEffectColorType.Legend,
        (false, false) => AuraEffectColorType.None,
    };

    public int AuraEffectColorTypeSortOrder => (IsAceAura ? 0 : 2) + (IsLegendAura ? 0 : 1);

    public UnitParameterType AceAuraUnitParameterType => EquipmentType.ToAceUnitParameterType(EquipmentData?.EquipableUnitType ?? 0);
    public UnitParameterType LegendUnitParameterType => EquipmentType.ToLegendUnitParameterType();
    public string AceUnitParameterLabel => AceAuraUnitParameterType.ToName();
    public string LegendUnitParameterLabel => LegendUnitParameterType.ToName();
    public int AceUnitParameterValue => AceAuraLevelData?.ToValue(EquipmentType) ?? 0;
    public float LegendUnitParameterValueInPercentage => LegendAuraLevelData?.ToValueInPercentage(EquipmentType) ?? 0;

    static IReadOnlyList<EquipmentAceAuraEffectData> AceLevels => MasterDataManager.Current.EquipmentAceAuraEffect;
    static IReadOnlyList<EquipmentLegendAuraEffectData> LegendLevels => MasterDataManager.Current.EquipmentLegendAuraEffect;

    public static EquipmentAceAuraEffectData? GetAceAuraEffectByPoint(int point) =>
        LevelReached(AceLevels, row => row.DiffAuraCount, point);

    public static EquipmentLegendAuraEffectData? GetLegendAuraEffectByPoint(int point) =>
        LevelReached(LegendLevels, row => row.DiffAuraCount, point);

    public static int GetTotalNeedPointByAceLevel(int targetAuraLevel) =>
        AceLevels.Where(row => row.AceAuraLevel <= targetAuraLevel).Sum(row => row.DiffAuraCount);

    public static int GetTotalNeedPointByLegendLevel(int targetAuraLevel) =>
        LegendLevels.Where(row => row.LegendAuraLevel <= targetAuraLevel).Sum(row => row.DiffAuraCount);

    /// <summary>The auras it can absorb points for: those it has, and of two only those that are not yet full.</summary>
    public (bool Ace, bool Legend) AbsorbableAuras()
    {
        if (!IsStarAura)
            return (IsAceAura, IsLegendAura);
        if (IsMaxLevelBothAura)
            Log.Warning("既にオーラレベルが両方ともマックスです。");
        return (!IsMaxAceAuraLevel, !IsMaxLegendAuraLevel);
    }

    static T? LevelReached<T>(IReadOnlyList<T> levels, Func<T, int> pointsFromPrevious, int point) where T : class
    {
        var (reached, needed) = (levels.FirstOrDefault(), 0L);
        foreach (var level in levels)
        {
            needed += pointsFromPrevious(level);
            if (point < needed)
                break;
            reached = level;
        }
        return reached;
    }
}
