/*
 * Turns a box item into the lines that a detail view lists, from the select and lottery tables of
 * the game data. CreateModels chooses by effect type: select and fixed boxes go through
 * GetFixedItems, lottery boxes through GetLotteryItems, and a hybrid box puts its fixed lines
 * before its lottery lines. Only the first line of a section carries a title; the others hold an
 * empty string, which the cell takes as no heading.
 */
namespace Korvane.Common.Shop;

/// <summary>One line of what a box holds.</summary>
public sealed record BoxItem(int ItemId, ItemType ItemType, long Quantity, string Name, string SectionHeaderTitle, float Probability)
    : IConfirmItem;

/// <summary>What is in a box, from the game data.</summary>
public static class BoxItemUtility
{
    public const string FixedBoxLocalization = "CommonPackItemDetailDialogLayer-FixedBox";
    public const string LotteryBoxLocalization = "CommonPackItemDetailDialogLayer-LotteryBox";
    public const string SelectBoxLocalization = "CommonPackItemDetailDialogLayer-SelectBox";
    public const string LotteryBoxDescriptionLocalization = "CommonPackItemDetailDialogLayer-LotteryBoxDescription";

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>Empty for what is no box.</summary>
    public static BoxItem[] CreateModels(ConsumableItemData item) => item.EffectType switch
    {
        ConsumableItemEffectType.select_box => GetFixedItems(item.Id, LocalizationText.Get(SelectBoxLocalization)),
        ConsumableItemEffectType.fixed_box => GetFixedItems(item.Id, LocalizationText.Get(FixedBoxLocalization)),
        ConsumableItemEffectType.lottery_box => GetLotteryItems(item.Id),
        ConsumableItemEffectType.hybrid_box =>
            [.. GetFixedItems(item.Id, LocalizationText.Get(FixedBoxLocalization)), .. GetLotteryItems(item.Id)],
        _ => [],
    };

    /// <summary>
    /// The index counts the rows left after filtering, so the first match gets the title wherever
    /// it stands in the table. The probability of 0 makes the cell hide its chance.
    /// </summary>
    public static BoxItem[] GetFixedItems(int boxItemId, string sectionTitle) =>
    [
        .. Tables.TreasureBoxSelect.Where(row => row.BoxItemId == boxItemId).Select((row, index) =>
            new BoxItem(row.ItemId, row.ItemType, row.Quantity, row.ItemType.ToName(row.ItemId), index == 0 ? sectionTitle : "", 0)),
    ];

    /// <summary>One thing is drawn from each group, so each is a section whose chances add up to 100.</summary>
    public static BoxItem[] GetLotteryItems(int boxItemId) =>
        [.. Tables.TreasureBoxLottery.Where(row => row.BoxItemId == boxItemId).GroupBy(row => row.GroupNumber).SelectMany(LinesOfGroup)];

    /// <summary>
    /// Meant to be appended to the box's description, so a box without a lottery part adds nothing.
    /// </summary>
    public static string GetPackAddDescription(ConsumableItemData item) =>
        item.EffectType is ConsumableItemEffectType.lottery_box or ConsumableItemEffectType.hybrid_box
            ? LocalizationText.Get(LotteryBoxDescriptionLocalization)
            : "";

    static IEnumerable<BoxItem> LinesOfGroup(IEnumerable<TreasureBoxLotteryData> group)
    {
        // Weights of 1 and 3 total 4 and become 25 and 75. A group whose weights are all 0 is
        // divided by 1 and yields 0 for each line.
        var (title, total) = (LocalizationText.Get(LotteryBoxLocalization), Math.Max(1, group.Sum(row => row.Weight)));
        return group.Select((row, index) => new BoxItem(
            row.ItemId, row.ItemType, row.Quantity, row.ItemType.ToName(row.ItemId), index == 0 ? title : "", row.Weight * 100f / total));
    }
}
