/*
 * Gives an avatar a memoria skill as a bonus; ScheduleId refers to the AvatarBonusScheduleData row
 * that sets the period.
 */
namespace MasterData;

/// <summary>A limited-time bonus skill of an avatar.</summary>
public sealed partial class AvatarBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///avatar_bonus/*avatar_bonus.xlsx#期間限定アバターボーナス";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int SubUnitAvatarId { get; } = row.Int();
    public int MemoriaSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
