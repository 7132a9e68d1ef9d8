/*
 * Master row for a set of tips attached to a campaign schedule; its pages refer back to Id through
 * TipsId.
 */
namespace MasterData;

public sealed partial class CampaignMissionTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#Tips";

    public int Id { get; } = row.Int();
    public int CampaignScheduleId { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
