/*
 * Binds the inherited price-step columns to the PvP sheet, adding no column.
 */
namespace MasterData;

public sealed class PvpRecoverChallengeCountData(ColumnReader row) : RecoverChallengeCountRow(row), IMasterData
{
    public const string TableName = "xls:///pvp.xlsx#挑戦回数";

    string IMasterData.TableName => TableName;
}
