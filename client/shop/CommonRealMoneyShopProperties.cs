/*
 * Carries the item type to select first, with one key shared by getter and setter.
 */
namespace Korvane;

public sealed class CommonRealMoneyShopProperties : Properties
{
    const string Key = "FirstSelectMenuItemType";

    public ItemType FirstSelectMenuItemType { get => Get<ItemType>(Key); set => Set(Key, value); }
}
