namespace Korvane;

public sealed class ShopTopProperties : Properties
{
    public ShopMenuType[] MenuTypes
    {
        get => [.. Get<int[]>("MenuTypeKey", []).Select(type => (ShopMenuType)type)];
        set => Set("MenuTypeKey", Array.ConvertAll(value, type => (int)type));
    }

    public int FirstSelectMenuId { get => Get<int>("FirstSelectMenuIdKey"); set => Set("FirstSelectMenuIdKey", value); }
}
