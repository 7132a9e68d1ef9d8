/*
 * Binds the boss challenge coin table to the columns that RequiredCoinRow reads.
 */
namespace MasterData;

public sealed class ProduceBossChallengeRequiredCoinData(ColumnReader row) : RequiredCoinRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ボス挑戦購入必要コイン";

    string IMasterData.TableName => TableName;
}
