using Korvane.Common.Shop;

namespace Korvane.Town;

/// <summary>A pass, as the purchase confirmation reads it: no count limits it, only its own period.</summary>
public abstract class UnlimitedPack : IHasLimitArticle
{
    public int PurchasedDailyQuantity => 0;
    public int MaxDailyLimitQuantity => 0;
    public int PurchasedWeeklyQuantity => 0;
    public int MaxWeeklyLimitQuantity => 0;
    public int PurchasedMonthlyQuantity => 0;
    public int MaxMonthlyLimitQuantity => 0;
    public int PurchasedTotalQuantity => 0;
    public int MaxTotalLimitQuantity => 0;
    public bool IsSoldOutBecauseAlreadyPossession => false;

    /// <summary>The first of the lines gets the section's title.</summary>
    protected static IEnumerable<PassPackItem> Section(string titleKey, IEnumerable<PassPackItem> lines) =>
        lines.Select((line, index) => index == 0 ? line with { SectionHeaderTitle = LocalizationText.Get(titleKey) } : line);
}

/// <summary>One line of what a pass brings.</summary>
public sealed record PassPackItem(ItemType ItemType, int ItemId, long Quantity, string Name) : IConfirmItem
{
    public PassPackItem(ItemType itemType, int itemId, long quantity) : this(itemType, itemId, quantity, itemType.ToName(itemId)) { }

    public string SectionHeaderTitle { get; init; } = "";
}
