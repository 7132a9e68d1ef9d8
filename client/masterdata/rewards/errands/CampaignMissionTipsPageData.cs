/*
 * Master row for one page of a tips set; Page both orders the pages and forms part of the image
 * path.
 */
namespace MasterData;

public sealed partial class CampaignMissionTipsPageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#Tipsページ";

    public int Id { get; } = row.Int();
    public int TipsId { get; } = row.Int();
    public int Page { get; } = row.Int();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
