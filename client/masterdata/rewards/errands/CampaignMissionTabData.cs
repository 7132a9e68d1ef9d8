/*
 * Master row naming a campaign mission tab; the name is resolved from a text key on each read.
 */
namespace MasterData;

public sealed partial class CampaignMissionTabData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#キャンペーンミッションタブ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
