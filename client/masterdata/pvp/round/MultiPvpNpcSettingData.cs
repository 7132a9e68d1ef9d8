/*
 * Pairs an NPC name with a rank. NpcName keeps a text key and resolves it at each read.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#NPC設定";

    public int Id { get; } = row.Int();
    public string NpcName { get => Tables.ObjectText(field); } = row.TextKey();
    public int NpcRank { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
