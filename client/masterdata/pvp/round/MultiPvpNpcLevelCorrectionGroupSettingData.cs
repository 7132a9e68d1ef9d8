/*
 * Links a league to a LevelCorrectionGroupId, the number shared by MultiPvpNpcLevelCorrectionData
 * rows, so leagues can use the same group.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcLevelCorrectionGroupSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_npc.xlsx#レベル補正割り当て";

    public int Id { get; } = row.Int();
    public MultiPvpLeagueType MultiPvpLeague { get; } = row.Enum<MultiPvpLeagueType>();
    public int LevelCorrectionGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
