/*
 * Resolves a stage's opponent and drops from the ids that a subclass supplies through the Load
 * properties. Drops are followed from drop id to setting groups, then to settings of one type, and
 * for items on to the item rows. Results are kept in backing fields after the first successful
 * read, so those ids must be stable by then.
 */
namespace MasterData;

/// <summary>A stage as the stage screens hold it. Its opponent and drops are those of the boss battle.</summary>
public abstract class ProduceStageBase(ColumnReader row) : MasterRow(row)
{
    public const int EmptyStageId = 0;
    public const int EmptyDropId = 0;

    /// <summary>One kind of drop that is shown for a stage.</summary>
    public sealed record ItemInfo(ItemType ItemType, int ItemId, ProduceDropRarityType RarityType);

    public abstract bool IsCleared { get; }
    public abstract bool IsUnlocked { get; }
    public abstract bool IsStarted { get; }
    public abstract int StageNumber { get; }
    public abstract int LoadNpcDeckId { get; }
    public abstract int LoadEquipmentThumbnailSettingId { get; }
    public abstract int LoadDropId { get; }

    public bool IsOpened => IsStarted && IsUnlocked;

    /// <summary>The opponent that stands for the boss's deck.</summary>
    public ProduceNpcData? TopNpcData =>
        field ??= Tables.ProduceNpcUnit.OrderBy(unit => unit.Id).RequiredWith(unit => unit.NpcDeckId, LoadNpcDeckId) is { } first
            ? Tables.ProduceNpc.FirstOrDefaultWithErrorLog(first.NpcId)
            : null;

    /// <summary>
    /// A null result is not kept by ??=, so a stage without this row repeats the lookup on each
    /// read.
    /// </summary>
    public ProduceEquipmentThumbnailSettingData? EquipmentThumbnailSettingData =>
        field ??= Tables.ProduceEquipmentThumbnailSetting.FirstOrDefault(LoadEquipmentThumbnailSettingId);

    public int[] DropSettingGroupIds => field ??= GroupIdsOf(LoadDropId);

    public IReadOnlyList<ItemInfo> DropItems => field ??= ItemsOf(LoadDropId);

    public bool IsClearRewardEquipment => DropsEquipment(DropSettingGroupIds);

    protected int[] GroupIdsOf(int dropId) =>
        [.. Tables.ProduceDropSettingGroup.Where(group => group.DropId == dropId).Select(group => group.Id)];

    /// <summary>
    /// Lists what a drop can bring, not how often: weights and quantities are left out.
    /// </summary>
    protected ItemInfo[] ItemsOf(int dropId)
    {
        // Id 0 means no drop, so the tables are not searched.
        if (dropId == EmptyDropId)
            return [];
        var settingIds = SettingsOf(GroupIdsOf(dropId), ProduceDropType.item).Select(setting => setting.Id).ToHashSet();
        var items = Tables.ProduceDropItem.Where(item => settingIds.Contains(item.DropSettingId)).OrderBy(item => item.Order);
        // Records compare by value, so two rows with the same type, id and rarity appear once, at
        // the place of the first; a different rarity keeps both.
        return [.. items.Select(item => new ItemInfo(item.ItemType, item.ItemId, item.RarityType)).Distinct()];
    }

    /// <summary>
    /// Settings alone are not enough: without a thumbnail row there is nothing to show, and the
    /// answer is false.
    /// </summary>
    protected bool DropsEquipment(int[] groupIds) =>
        EquipmentThumbnailSettingData is not null && SettingsOf(groupIds, ProduceDropType.equipment).Any();

    IEnumerable<ProduceDropSettingData> SettingsOf(int[] groupIds, ProduceDropType type) =>
        Tables.ProduceDropSetting.Where(setting => setting.DropType == type && groupIds.Contains(setting.DropSettingGroupId));
}
