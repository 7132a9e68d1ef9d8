/*
 * Binds the bulk battle coin table to the columns that RequiredCoinRow reads.
 */
namespace MasterData;

public sealed class ProduceBulkBattleRequiredCoinData(ColumnReader row) : RequiredCoinRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#一括戦闘必要コイン";

    string IMasterData.TableName => TableName;
}
