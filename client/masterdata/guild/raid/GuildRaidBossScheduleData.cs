/*
 * Links a raid period to its boss. GuildRaidScheduleData finds this row by ScheduleId, not by Id.
 */
namespace MasterData;

/// <summary>The boss of a schedule.</summary>
public sealed partial class GuildRaidBossScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#ギルドレイドボス期間設定";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int GuildRaidBossId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
