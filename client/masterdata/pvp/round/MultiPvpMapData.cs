/*
 * Describes a map with its resources and music cue. Name keeps a text key and resolves it through
 * the tables on access, so it is not for use while rows are still being read.
 */
namespace MasterData;

public sealed partial class MultiPvpMapData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#マップ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ResourceId { get; } = row.Int();
    public int BattleResourceId { get; } = row.Int();
    public string BattleBgmCue { get; } = row.String();

    string IMasterData.TableName => TableName;
}
