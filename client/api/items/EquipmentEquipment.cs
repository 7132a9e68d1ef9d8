namespace Korvane.Network.Apis;

/// <summary>One owned piece. An answer replaces the whole record, so what is derived from it is kept.</summary>
public partial class EquipmentEquipment
{
    public const int CustomizableRequiredParameterNum = 2;

    int? score;
    int? scoreAtMinGrowLevel;

    public readonly record struct CustomizableParameter(EquipmentAttributeType Type, int Value);

    public bool IsLocked { get; set; }

    /// <summary>For a preview that the client made up: its score counts the added status that the game data predicts.</summary>
    public bool IsCalcAdditionalStatusFromMaster { get; set; }

    public EquipmentData? EquipmentData => field ??= MasterDataManager.Current.Equipment.FirstOrDefaultWithErrorLog(equipment_id);
    public EquipmentLevelData? EquipmentLevelData =>
        field ??= MasterDataManager.Current.EquipmentLevel.FirstOrDefaultWithErrorLog(equipment_level_id);
    public EquipmentType EquipmentType => EquipmentData?.EquipmentType ?? 0;
    public EquipmentGradeType GradeType => (EquipmentGradeType)grade_type;
    public string CategoryName => EquipmentData?.CategoryName ?? "";
    public int Level => EquipmentLevelData?.EquipmentLevel ?? 0;
    public bool HasStar => star_count > 0;
    public bool IsEquipped => player_sub_unit_id != UnitConstants.EmptyUnitId;
    public bool IsUnderPlayerRankLevel => Level <= PlayerRank + EquipmentConstants.UnderPlayerRankOffsetLevel;
    public bool IsSalable => !IsAura && !IsSetEquipment;
    public int SalePrice => Level * (GradeSettingData?.BaseSalePrice ?? 0);
    public int Score => score ??= EquipmentScoreCalculator.Calculate(this, status_max, IsCalcAdditionalStatusFromMaster);
    public int ScoreAtMinGrowLevel => scoreAtMinGrowLevel ??= EquipmentScoreCalculator.CalculateAtMinGrowLevel(this);

    public EquipmentGradeSettingData? GradeSettingData => field ??=
        MasterDataManager.Current.EquipmentGradeSetting.FirstOrDefault(row => row.GradeType == GradeType)
        ?? Missing<EquipmentGradeSettingData>($"EquipmentGradeSettingに存在しないgrade_type:({grade_type})が指定されました");

    public int EquipmentSetId => EquipmentData?.EquipmentSetId ?? 0;
    public bool IsSetEquipment => EquipmentSetId > 0;

    public EquipmentSetData? EquipmentSetData => IsSetEquipment
        ? MasterDataManager.Current.EquipmentSet.FirstOrDefaultWithErrorLog(EquipmentSetId)
        : Missing<EquipmentSetData>("セット装備ではありません。");

    public EquipmentSetEffectData[] EquipmentSetEffects =>
        field ??= [.. MasterDataManager.Current.EquipmentSetEffect.Where(row => row.EquipmentSetId == EquipmentSetId)];

    public bool HasPersonalStatus => GetExclusiveEffects().Length > 0;

    /// <summary>The added attributes that are not zero.</summary>
    public CustomizableParameter[] CustomizableParameters => field ??= Array.FindAll<CustomizableParameter>(
        [
            new(EquipmentAttributeType.strength, strength),
            new(EquipmentAttributeType.agility, agility),
            new(EquipmentAttributeType.intelligence, intelligence),
            new(EquipmentAttributeType.vitality, vitality),
        ],
        parameter => parameter.Value != 0);

    public int AdditionalStatusCount => CustomizableParameters.Length;
    public bool Customizable => AdditionalStatusCount >= CustomizableRequiredParameterNum;
    public int NextLevelNecessaryCustomizeMoney => (int)(Level / 5f * (GradeSettingData?.BaseCustomizationMoney ?? 0));

    static int PlayerRank => EntityRepository.Get<PlayerEntity>()?.Player.rank ?? 0;

    EquipmentExclusiveEffectData[] ExclusiveEffects =>
        field ??= [.. MasterDataManager.Current.EquipmentExclusiveEffect.Where(row => row.EquipmentId == equipment_id)];

    public int NecessaryCustomizeCoin(int lockCount) =>
        GradeSettingData is { } grade ? grade.BaseCustomizationCoin + lockCount * grade.BaseCustomizationLockCoin : 0;

    public int GetTotalAdditionalStatus(bool isCalcFromMaster) =>
        isCalcFromMaster ? CalcTotalAdditionalStatusFromMasterData() : agility + strength + intelligence + vitality;

    public int CalcTotalAdditionalStatusFromMasterData()
    {
        var total = GradeSettingData?.GradeCustomizeValue * EquipmentLevelData?.BaseCustomizationValue ?? 0;
        return HasStar ? (int)MathF.Floor(total * EquipmentSettingType.addition_status_star_count_rate.ToValue() * 0.01f) : total;
    }

    public string BasicStatusParameterName(bool isMin) => EquipmentData?.BasicStatusParameterName(isMin) ?? "";

    public EquipmentExclusiveEffectData[] GetExclusiveEffects() => ExclusiveEffects;

    public bool IsActivePersonalStatus(int subUnitId) => IsEquipped && ExclusiveEffects.Any(row => row.TargetSubUnitId == subUnitId);

    /// <summary>Whether the piece may go from the inventory into a slot, in place of the selected one.</summary>
    public bool IsEquipable(
        EquipableUnitType equipableUnitType, EquipmentType equipmentType, int selectedPlayerEquipmentId, int equipmentSlotIndex,
        int targetSubUnitId)
    {
        if (IsEquipped || player_equipment_id == selectedPlayerEquipmentId || !Fits(equipmentType, equipableUnitType))
            return false;
        if (!IsUnderPlayerRankLevel || (equipmentSlotIndex >= EquipmentConstants.StartSubEquipmentIndex && HasPersonalStatus))
            return false;
        var (isReserved, isForTarget) = EquipmentData!.HasExclusiveSubUnit(targetSubUnitId);
        return !isReserved || isForTarget;
    }

    /// <summary>Whether it is of the kind that a slot takes.</summary>
    public bool Fits(EquipmentType equipmentType, EquipableUnitType equipableUnitType) =>
        EquipmentData is { } row
        && row.EquipmentType == equipmentType
        && (row.EquipableUnitType == EquipableUnitType.all || row.EquipableUnitType == equipableUnitType);

    public CommonItemListContent ToCommonItemListContent() => new(equipment_id, player_equipment_id, count: 1, Level);

    public void RemoveFromUnit() => (equipped_index, player_sub_unit_id) = (0, UnitConstants.EmptyUnitId);

    /// <summary>The same piece as it would lie in the inventory, with nothing derived yet.</summary>
    public EquipmentEquipment CopyUnworn() => new()
    {
        player_equipment_id = player_equipment_id,
        equipment_id = equipment_id,
        equipment_level_id = equipment_level_id,
        grade_type = grade_type,
        star_count = star_count,
        grow_level = grow_level,
        status_min = status_min,
        status_max = status_max,
        strength = strength,
        agility = agility,
        intelligence = intelligence,
        vitality = vitality,
        ace_aura_point = ace_aura_point,
        legend_aura_point = legend_aura_point,
    };

    public override string ToString() => RecordJson.Wire.Write(this);

    static T? Missing<T>(string message) where T : class
    {
        Log.ErrorOnce(message);
        return null;
    }
}
