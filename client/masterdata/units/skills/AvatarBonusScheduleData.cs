/*
 * Sets the start and end of a bonus period, which several AvatarBonusData rows can share through
 * ScheduleId.
 */
namespace MasterData;

/// <summary>The period of avatar bonuses.</summary>
public sealed partial class AvatarBonusScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///avatar_bonus/*avatar_bonus.xlsx#スケジュール";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
