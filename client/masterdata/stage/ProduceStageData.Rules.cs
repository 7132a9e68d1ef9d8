/*
 * Supplies the base class with the boss battle's deck and drop, and adds the normal battle's
 * drops, which start from the stage's own DropId. Progress is judged by comparing Number with the
 * highest cleared stage in ProduceEntity, and the start by the server's time. The averages and the
 * expected equipment count are estimates computed from the row and the drop tables.
 */
namespace MasterData;

public sealed partial class ProduceStageData
{
    /// <summary>
    /// Integer division drops the half: 5 and 2 give 3.
    /// </summary>
    public int AverageExp => (MaxExp + MinExp) / 2;

    public int AverageMoney => (MaxMoney + MinMoney) / 2;

    /// <summary>The shortest battle together with its opening, its ending and the pause after it.</summary>
    public int TargetBattleSeconds => MinBattleSeconds
        + Tables.ValueOf(CommonSettingType.stage_opening_seconds)
        + Tables.ValueOf(CommonSettingType.stage_ending_seconds)
        + Tables.ValueOf(CommonSettingType.stage_cooldown_seconds);

    public ProduceBossSettingData? BossSettingData => field ??= Tables.ProduceBossSetting.FirstOrDefaultWithErrorLog(BossSettingId);

    /// <summary>
    /// Ids below 1 mean no reward and skip the lookup.
    /// </summary>
    public MissionRewardData? MissionReward => field ??= MissionRewardId < 1 ? null : Tables.MissionReward.FirstOrDefault(MissionRewardId);

    /// <summary>
    /// Without a ProduceEntity the highest cleared stage counts as 0, so stages from 1 up are not
    /// cleared.
    /// </summary>
    public override bool IsCleared => Number <= (EntityRepository.GetOrNull<ProduceEntity>()?.ClearedMaxStageNumber ?? 0);

    /// <summary>
    /// One stage past the highest cleared is open: with 4 cleared, stage 5 is unlocked and 6 is
    /// not. Without an entity the comparison is with null and gives false, even for stage 1.
    /// </summary>
    public override bool IsUnlocked => Number <= EntityRepository.GetOrNull<ProduceEntity>()?.ClearedMaxStageNumber + 1;

    public override bool IsStarted => ServerDateTime.IsValidStartAt(StartAt);

    public override int StageNumber => Number;

    public override int LoadEquipmentThumbnailSettingId => EquipmentThumbnailSettingId;

    public override int LoadNpcDeckId => BossSettingData?.NpcDeckId ?? 0;

    /// <summary>
    /// A missing boss setting becomes the empty drop id, for which ItemsOf returns no items.
    /// </summary>
    public override int LoadDropId => BossSettingData?.DropId ?? EmptyDropId;

    public int[] NormalDropSettingGroupIds => field ??= GroupIdsOf(DropId);

    public IReadOnlyList<ItemInfo> NormalDropItems => field ??= ItemsOf(DropId);

    public bool IsNormalClearRewardEquipment => DropsEquipment(NormalDropSettingGroupIds);

    /// <summary>How many pieces of equipment a won normal battle brings on average, without the grades that are sold at once.</summary>
    public float CalcEquipmentDropExpectedValue(Func<EquipmentGradeType, bool> isAutoSale)
    {
        if (Tables.ProduceDropSettingGroup.RequiredWith(row => row.DropId, DropId) is not { } group)
            return 0;
        var settings = Tables.ProduceDropSetting.AllWith(row => row.DropSettingGroupId, group.Id);
        if (settings.Length == 0)
            return DataFault.Report<float>($"ProduceDropSettingGroup[{group.Id}]に紐づくProduceDropSettingが存在しません!!");

        // Only equipment settings enter the grade pool, but blank and item settings still count in
        // the divisor below.
        var ofEquipment = settings.AllWith(setting => setting.DropType, ProduceDropType.equipment);
        var grades =
            from setting in ofEquipment
            join drop in Tables.ProduceDropEquipment on setting.Id equals drop.DropSettingId
            join detail in Tables.ProduceDropEquipmentGroupDetail on drop.DropEquipmentGroupId equals detail.DropEquipmentGroupId
            select (detail.Grade, Weight: detail.Weight * drop.WeightCoefficient);
        float total = 0, kept = 0;
        foreach (var (grade, weight) in grades)
        {
            total += weight;
            kept += isAutoSale(grade) ? 0 : weight;
        }
        // For example, equipment weight 30 of 100, grade weights of 40 with 30 kept, and a
        // quantity of 2 give 0.3 * 0.75 * 2 = 0.45. The zero checks avoid dividing by zero, and
        // the float cast keeps 30 / 100 from becoming 0.
        var equipmentWeight = ofEquipment.Sum(setting => setting.Weight);
        return total == 0 || equipmentWeight == 0
            ? 0
            : (float)equipmentWeight / settings.Sum(setting => setting.Weight) * (kept / total) * group.MaxDropQuantity;
    }
}
