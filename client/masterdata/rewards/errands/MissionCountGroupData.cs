/*
 * Master row that sets which mission type a count group counts; conditions narrow it through their
 * CountGroupId.
 */
namespace MasterData;

public sealed partial class MissionCountGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#カウントグループ";

    public int Id { get; } = row.Int();
    public MissionType MissionType { get; } = row.Enum<MissionType>();

    string IMasterData.TableName => TableName;
}
