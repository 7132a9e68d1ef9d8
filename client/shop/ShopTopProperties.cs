/*
 * Carries the menu types a shop opens with and the selected menu ids. The types are stored as
 * ints, so MenuTypes casts them on each read.
 */
namespace Korvane;

public sealed class ShopTopProperties : Properties
{
    public ShopMenuType[] MenuTypes
    {
        get => [.. MenuTypesToIntArray.Select(type => (ShopMenuType)type)];
        set => Set("MenuTypeKey", Array.ConvertAll(value, type => (int)type));
    }

    public int FirstSelectMenuId { get => Get<int>("FirstSelectMenuIdKey"); set => Set("FirstSelectMenuIdKey", value); }

    /// <summary>
    /// An unset key reads as an empty array, so MenuTypes is then empty too.
    /// </summary>
    public int[] MenuTypesToIntArray => Get<int[]>("MenuTypeKey", []);
    public int CurrentSelectMenuId { get => Get<int>("CurrentSelectMenuIdKey"); set => Set("CurrentSelectMenuIdKey", value); }
}
