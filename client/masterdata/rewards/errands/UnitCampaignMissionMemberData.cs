/*
 * Master row that lists one avatar as a member of the unit campaign; it carries no schedule.
 */
namespace MasterData;

public sealed partial class UnitCampaignMissionMemberData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#育成キャンペーンメンバー";

    public int Id { get; } = row.Int();
    public int AvatarId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
