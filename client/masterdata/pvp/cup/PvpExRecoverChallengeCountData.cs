/*
 * Binds the inherited price-step columns to the PvP-EX sheet, adding no column.
 */
namespace MasterData;

public sealed class PvpExRecoverChallengeCountData(ColumnReader row) : RecoverChallengeCountRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#挑戦回数回復";

    string IMasterData.TableName => TableName;
}
