/*
 * Wraps a talent item's master data with the amount held and the marks that the selection layer
 * sets for its cells.
 */
namespace Korvane.Town.Breed;

/// <summary>An item that, spent in a breeding, favours one talent type.</summary>
public sealed class BreedTalentTypeItemModel(ConsumableItemData item)
{
    public int ItemId => item.Id;
    public string Name => item.Name;
    /// <summary>
    /// Read once, when the model is made; call Held again to see a changed amount.
    /// </summary>
    public long Quantity { get; } = ItemType.consumable_item.ToPossession(item.Id);
    /// <summary>
    /// For these items the effect value is the number of the talent type.
    /// </summary>
    public UnitTalentType BonusTalentType => (UnitTalentType)item.EffectValue;
    public bool IsSelect { get; set; }
    public bool IsGrayOut { get; set; }

    /// <summary>Those that the player holds.</summary>
    public static BreedTalentTypeItemModel[] Held() => [..
        from item in MasterDataManager.Current.ConsumableItem
        where item.EffectType == ConsumableItemEffectType.breed_talent_type_bonus_item
        orderby item.Order
        let model = new BreedTalentTypeItemModel(item)
        where model.Quantity > 0
        select model];
}

/// <summary>
/// Sent by a clicked cell and received by the talent item selection layer.
/// </summary>
public readonly record struct ClickBreedTalentTypeItemCellMessage(BreedTalentTypeItemModel Model);
