namespace Korvane.Services;

/// <summary>So many of anything that is counted: a currency, an item, stubs, a profile icon. Currencies have the id 0.</summary>
public readonly record struct Goods(ItemType Type, int Id, long Quantity)
{
    public static Goods Coins(long quantity) => new(ItemType.money, 0, quantity);

    /// <summary>As a price, any kind of Sea Glass will do; as a gift, it is the free kind.</summary>
    public static Goods SeaGlass(long quantity) => new(ItemType.hime, 0, quantity);

    public static Goods Item(int id, long quantity) => new(ItemType.consumable_item, id, quantity);

    public static Goods Stubs(int unitId, long quantity) => new(ItemType.sub_unit_fragment, unitId, quantity);

    public Goods Times(long count) => this with { Quantity = checked(Quantity * count) };

    public ItemEntity ToRecord() => new() { type = (int)Type, id = Id, quantity = Quantity };
}
