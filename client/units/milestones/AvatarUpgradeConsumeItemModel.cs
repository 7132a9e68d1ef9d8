/*
 * Splits the cost of one costume step between stubs and vouchers. The constructor does the
 * reckoning from what the player holds at that moment, and the other members only report on it, so
 * a change in the holdings or in the use of vouchers needs a new model.
 */
namespace Korvane.Town.Member;

/// <summary>What one step of costume takes: stubs first, and vouchers for what is missing if the player wishes.</summary>
public sealed class AvatarUpgradeConsumeItemModel
{
    readonly int fragmentSubUnitId;
    readonly int requiredCount;
    readonly ConsumableItemData? item;

    /// <param name="item">The voucher; none if it is not to be used.</param>
    public AvatarUpgradeConsumeItemModel(int fragmentSubUnitId, int requiredCount, ConsumableItemData? item)
    {
        (this.fragmentSubUnitId, this.requiredCount, this.item) = (fragmentSubUnitId, requiredCount, item);
        FragmentPossession = ItemType.sub_unit_fragment.ToPossession(fragmentSubUnitId);
        // With 30 required, 20 stubs and 50 vouchers held, this gives 20 and the vouchers cover
        // min(50, 10) = 10. The minimum is taken before the cast, so a large possession does not
        // overflow.
        UseFragmentCount = (int)Math.Min(FragmentPossession, requiredCount);
        if (item is not null)
            UseAvatarUpgradeItemCount = (int)Math.Min(ItemType.consumable_item.ToPossession(item.Id), requiredCount - UseFragmentCount);
    }

    public long FragmentPossession { get; }
    public int UseFragmentCount { get; }
    public int UseAvatarUpgradeItemCount { get; }
    public bool IsFragmentSufficient => UseFragmentCount >= requiredCount;
    public bool CanUpgrade => UseFragmentCount + UseAvatarUpgradeItemCount >= requiredCount;

    public IEnumerable<ItemEntity> ToConsumeItemEntities()
    {
        if (UseFragmentCount > 0)
            yield return new() { type = (int)ItemType.sub_unit_fragment, id = fragmentSubUnitId, quantity = UseFragmentCount };
        // The count stays 0 without a voucher, so item is not null here.
        if (UseAvatarUpgradeItemCount > 0)
            yield return new() { type = (int)ItemType.consumable_item, id = item!.Id, quantity = UseAvatarUpgradeItemCount };
    }
}
