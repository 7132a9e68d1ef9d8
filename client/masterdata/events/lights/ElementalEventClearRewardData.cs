/*
 * Holds one item of a clear-reward group, with flags that say whether its quantity follows the
 * level correction and whether it is featured.
 */
namespace MasterData;

/// <summary>One line of a quest's clear rewards.</summary>
public sealed partial class ElementalEventClearRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#クリア報酬";

    /// <summary>
    /// Reads go by position, so both flags must stay last.
    /// </summary>
    public int Id { get; } = row.Int();
    public int ClearRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsAppliedLevelCorrect { get; } = row.Bool();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
