namespace Korvane.Town.Member.Lesson;

/// <summary>One line of what a breakthrough costs.</summary>
public sealed record LessonBreakthroughItemModel(ItemType ItemType, int ItemId, long Possession, int Consumption)
{
    public bool IsSufficient => Possession >= Consumption;
}

/// <summary>Needs nothing but the game data, so the local services ask it too.</summary>
public static class BreakthroughCost
{
    /// <summary>Money first, then the items; a unit's own item is spent before the one it stands in for. Empty without a price.</summary>
    /// <param name="breakthrough">The count that is to be reached.</param>
    public static List<LessonBreakthroughItemModel> Of(SubUnitData unit, int breakthrough, Func<ItemType, int, long> possessionOf)
    {
        var rows = MasterDataManager.Current.BreakthroughResource
            .AllWith(row => (row.ResourceGroupId, row.Breakthrough), (unit.ResourceGroupId, breakthrough));
        if (rows.FirstWith(row => row.ResourceItemType, ItemType.money) is not { } money)
        {
            Log.ErrorOnce($"$lesson.xlsx「覚醒リソース」に存在しない組み合わせ:覚醒素材item_type({ItemType.money})"
                + $"素材グループID({unit.ResourceGroupId}), 覚醒数({breakthrough})");
            return [];
        }

        List<LessonBreakthroughItemModel> lines = [Line(ItemType.money, money.ResourceItemId, money.ResourceItemQuantity)];
        foreach (var row in rows.Where(row => row.ResourceItemType == ItemType.consumable_item))
        {
            var own = row.ResourceItemId == unit.PriorTargetBreakthroughItemId
                ? (int)Math.Min(row.ResourceItemQuantity, possessionOf(ItemType.consumable_item, unit.PriorBreakthroughItemId))
                : 0;
            if (own == 0 || own < row.ResourceItemQuantity)
                lines.Add(Line(ItemType.consumable_item, row.ResourceItemId, row.ResourceItemQuantity - own));
            if (own > 0)
                lines.Add(Line(ItemType.consumable_item, unit.PriorBreakthroughItemId, own));
        }
        return lines;

        LessonBreakthroughItemModel Line(ItemType type, int id, int quantity) => new(type, id, possessionOf(type, id), quantity);
    }

    public static ItemEntity[] ToUseItems(this IEnumerable<LessonBreakthroughItemModel> lines) => [..
        from line in lines
        where line.Consumption > 0
        select new ItemEntity { type = (int)line.ItemType, id = line.ItemId, quantity = line.Consumption }];
}
