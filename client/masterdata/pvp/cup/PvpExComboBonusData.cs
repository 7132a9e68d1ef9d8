/*
 * Pairs a WinCount with its bonus Point; reordering the columns changes the trailer, so older
 * packs no longer load.
 */
namespace MasterData;

public sealed partial class PvpExComboBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#コンボボーナス";

    public int Id { get; } = row.Int();
    public int WinCount { get; } = row.Int();
    public int Point { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
