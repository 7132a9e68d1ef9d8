namespace Korvane.Common.Item;

/// <summary>A consumable item, the parts of a prop, or a medal.</summary>
public sealed class CommonItemDialogProperties : Properties
{
    public int ItemId { get => Get<int>("ItemId"); set => Set("ItemId", value); }
    public ItemType ItemType { get => Get<ItemType>("ItemType"); set => Set("ItemType", value); }
}

public sealed class CommonItemDialogSliderProperties : Properties
{
    public int ItemId { get => Get<int>("KeyItemId"); set => Set("KeyItemId", value); }
}
