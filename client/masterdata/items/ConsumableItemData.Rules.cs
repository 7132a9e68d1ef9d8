/*
 * Answers questions about a consumable item: its time limits, its growth category and whether it
 * can be redeemed. Categories depend on EffectType alone, and redeeming depends on a RedeemItem
 * row existing for the item.
 */
namespace MasterData;

public sealed partial class ConsumableItemData
{
    public static IReadOnlyList<ConsumableItemEffectType> MemberGrowItemList { get; } =
    [
        ConsumableItemEffectType.enhance_sub_unit, ConsumableItemEffectType.train_sub_unit, ConsumableItemEffectType.breakthrough_sub_unit,
    ];

    public static IReadOnlyList<ConsumableItemEffectType> CostumeGrowItemList { get; } =
    [
        ConsumableItemEffectType.enhance_equipment, ConsumableItemEffectType.legend_aura_point, ConsumableItemEffectType.ace_aura_point,
        ConsumableItemEffectType.make_ace_aura, ConsumableItemEffectType.evolution_equipment,
    ];

    /// <summary>
    /// A default date stands for no limit on that side.
    /// </summary>
    public bool HasStartTime => !StartAt.IsDefault();

    public bool HasEndTime => !EndAt.IsDefault();

    public bool HasTimeLimit => HasEndTime || HasStartTime;

    public bool IsStarted => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>
    /// The end moment itself already counts as expired, and an item without an end date never
    /// expires.
    /// </summary>
    public bool IsExpired => HasEndTime && EndAt <= ServerDateTime.Now;

    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);

    public bool IsMemberGrowItem => MemberGrowItemList.Contains(EffectType);

    public bool IsCostumeGrowItem => CostumeGrowItemList.Contains(EffectType);

    /// <summary>What the item is exchanged for once it has expired.</summary>
    public RedeemItemData? RedeemItemData => field ??= GetRedeemItem(Id);

    /// <summary>
    /// Ignores the date; IsExpiredAndSalable adds the condition that the item has run out.
    /// </summary>
    public bool IsSalable => RedeemItemData is not null;

    public bool IsExpiredAndSalable => IsExpired && IsSalable;

    public RedeemItemData? GetRedeemItem(int consumableItemId) =>
        Tables.RedeemItem.FirstWith(row => row.ConsumableItemId, consumableItemId);
}
