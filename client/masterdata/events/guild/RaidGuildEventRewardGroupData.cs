/*
 * Ties a point border to a guild event; its items are separate rows that refer to the group by
 * RewardGroupId.
 */
namespace MasterData;

/// <summary>One point-border reward group of an event.</summary>
public sealed partial class RaidGuildEventRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#報酬グループ";

    public int Id { get; } = row.Int();
    public int GuildEventId { get; } = row.Int();
    public int Borderline { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
