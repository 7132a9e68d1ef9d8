/*
 * Draws one talent item in the grid and reports a click on it as a message; the selection layer
 * decides what the click means.
 */
namespace Korvane.Town.Breed;

public sealed class BreedTalentTypeItemCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public CommonItemTypeThumbnail thumbnail = null!;
    public UnitTalentIcon talentIcon = null!;
    public Text nameText = null!;
    public Text quantityText = null!;

    BreedTalentTypeItemModel? model;

    public void Setup(BreedTalentTypeItemModel item)
    {
        model = item;
        thumbnail.Setup(ItemType.consumable_item, item.ItemId, 0);
        talentIcon.Setup(item.BonusTalentType);
        nameText.Set(item.Name);
        quantityText.Set(item.Quantity);
        button.IsOn = item.IsSelect;
        button.SetColor(!item.IsGrayOut);
    }

    /// <summary>
    /// The model is read at the time of the click, not when subscribing, so a cell that was set up
    /// again reports its present item. Clicks before the first Setup are dropped.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.Where(_ => model is not null)
        .Subscribe(_ => TownBroker.Current.Publish(new ClickBreedTalentTypeItemCellMessage(model!))).AddTo(this);
}
