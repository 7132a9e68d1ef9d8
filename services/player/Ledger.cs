namespace Korvane.Services;

/// <summary>The one place where a player's holdings change. It remembers what changed, for the answer's updated items.</summary>
public sealed class Ledger(Player player, DateTimeOffset now)
{
    const int CoinsForADouble = 500;
    const int SeaGlassPerPatronPoint = 20;

    readonly OrderedDictionary<Holding, long> quantitiesBefore = [];

    public Player Player => player;
    public DateTimeOffset Now => now;

    /// <summary>What was given and became something else.</summary>
    public List<ItemConvertedItem> Conversions { get; } = [];

    public void Give(params IEnumerable<Goods> gifts)
    {
        foreach (var gift in gifts.Where(gift => gift.Quantity > 0))
        {
            var instead = Becomes(gift);
            if (instead != gift)
            {
                Conversions.Add(new() { before_item_entity = gift.ToRecord(), after_item_entity = instead.ToRecord() });
                Give(instead);
            }
            else
                Change(PursesOf(gift.Type)[0], gift.Id, IsOneOfAKind(gift.Type) ? 1 : gift.Quantity);
        }
    }

    /// <summary>What the player really gets: Coins, in place of a second one of what there is only one of.</summary>
    public Goods Becomes(Goods gift) => player.HasTheOnly(gift) ? Goods.Coins(CoinsForADouble) : gift;

    /// <summary>All that could be paid with: every kind of a currency that has several.</summary>
    public long Spendable(ItemType type, int id) => PursesOf(type).Sum(purse => player.Quantity(purse, id));

    /// <summary>Whether the screen that asked for a price showed a purse that the player has. More may have come in since.</summary>
    public bool HoldsAsShown(Goods price, ItemEntity shown) =>
        (shown.type, shown.id) == ((int)price.Type, price.Id) && shown.quantity <= Spendable(price.Type, price.Id);

    /// <summary>Refuses the call unless each price was asked for beside a purse that the player has.</summary>
    public void RequireAsShown(Goods[] prices, params ItemEntity[] shown)
    {
        if (!prices.All(price => shown.Any(purse => HoldsAsShown(price, purse))))
            throw new Refusal(ErrorCodes.NotEnough, "The player has less than they were shown.");
    }

    /// <summary>Refuses the call if the player has too little.</summary>
    public void Pay(params IEnumerable<Goods> prices)
    {
        foreach (var price in prices)
        {
            if (price.Quantity < 0)
                throw Refusal.Impossible($"{price} is no price.");
            if (Spendable(price.Type, price.Id) < price.Quantity)
                throw new Refusal(ErrorCodes.NotEnough, $"The player cannot pay {price}.");
            var left = price.Quantity;
            foreach (var purse in PursesOf(price.Type))
            {
                var part = Math.Min(left, player.Quantity(purse, price.Id));
                Change(purse, price.Id, -part);
                left -= part;
            }
            if (price.Type is ItemType.hime or ItemType.free_hime or ItemType.common_hime or ItemType.paid_hime)
                CountSeaGlass((int)price.Quantity);
        }
    }

    /// <summary>One row for each holding that has changed since the last time of asking.</summary>
    public ItemUpdatedItem[] TakeChanges()
    {
        ItemUpdatedItem[] rows = [..
            from change in quantitiesBefore
            let holding = change.Key
            where holding.Quantity != change.Value
            select new ItemUpdatedItem
            {
                type = (int)holding.Type,
                id = holding.Id,
                before_quantity = change.Value,
                after_quantity = holding.Quantity,
                inserted_at = holding.Since.ToISOString(),
            }];
        quantitiesBefore.Clear();
        return rows;
    }

    /// <summary>In the order in which they are spent: what was bought goes last.</summary>
    static ItemType[] PursesOf(ItemType type) => type switch
    {
        ItemType.hime => [ItemType.free_hime, ItemType.common_hime, ItemType.paid_hime],
        ItemType.oshi => [ItemType.free_oshi, ItemType.common_oshi, ItemType.paid_oshi],
        _ => [type],
    };

    public static bool IsOneOfAKind(ItemType type) => type is ItemType.profile_icon or ItemType.profile_icon_frame or ItemType.profile_frame
        or ItemType.emblem or ItemType.movie or ItemType.voice or ItemType.still or ItemType.stamp;

    void CountSeaGlass(int spent)
    {
        var before = player.Ever[Goal.SeaGlassSpent];
        player.Count(Goal.SeaGlassSpent, spent);
        Change(ItemType.vip_point, 0, (before + spent) / SeaGlassPerPatronPoint - before / SeaGlassPerPatronPoint);
    }

    void Change(ItemType type, int id, long by)
    {
        if (by == 0)
            return;
        if (player.HoldingOf(type, id) is not { } holding)
            player.Holdings.Add(holding = new() { Type = type, Id = id, Since = now });
        quantitiesBefore.TryAdd(holding, holding.Quantity);
        holding.Quantity += by;
        if (type is ItemType.paid_hime or ItemType.paid_oshi)
            player.TillOf(now).Book(now.GameDate.Day, (int)by, isAmber: type == ItemType.paid_oshi);
    }
}
