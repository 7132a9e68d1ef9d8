/*
 * Loads the start and end of one raid period. Boss and weapon bonus rows point to this Id through
 * ScheduleId.
 */
namespace MasterData;

/// <summary>One guild-raid period.</summary>
public sealed partial class GuildRaidScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#期間設定";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
