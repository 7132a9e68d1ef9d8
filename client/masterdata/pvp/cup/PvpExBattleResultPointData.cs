/*
 * Maps a battle outcome to its points; attack and defense outcomes are separate members, so the
 * same result can score differently by side.
 */
namespace MasterData;

public sealed partial class PvpExBattleResultPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#勝敗ポイント";

    public int Id { get; } = row.Int();
    public PvpExBattleResultType BattleResultType { get; } = row.Enum<PvpExBattleResultType>();
    public int Point { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
