/*
 * Master row linking one avatar to a mission group and a reward group; title and goal are stored
 * in the group.
 */
namespace MasterData;

public sealed partial class UnitCampaignMissionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#育成キャンペーンミッション";

    public int Id { get; } = row.Int();
    public int MissionGroupId { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public int AvatarId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
