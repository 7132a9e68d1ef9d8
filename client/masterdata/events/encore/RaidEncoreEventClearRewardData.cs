/*
 * Holds one clear-reward item; quests find their items by ClearRewardGroupId, so several quests
 * can share one group.
 */
namespace MasterData;

/// <summary>One item of a quest's clear rewards (no level correction).</summary>
public sealed partial class RaidEncoreEventClearRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#クリア報酬";

    /// <summary>
    /// Moving a property changes which column it is filled from.
    /// </summary>
    public int Id { get; } = row.Int();
    public int ClearRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
