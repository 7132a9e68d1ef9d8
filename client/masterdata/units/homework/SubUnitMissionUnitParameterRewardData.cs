/*
 * Holds a passive skill given as a mission's parameter reward; missions find it by RewardGroupId
 * and list it by ascending Order.
 */
namespace MasterData;

public sealed partial class SubUnitMissionUnitParameterRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit_mission.xlsx#パラメータ報酬";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();
    public int Order { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
