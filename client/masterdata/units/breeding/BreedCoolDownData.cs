/*
 * Maps a breeding count to the hime quantity required for gauge recovery, as one row of the
 * breeding cooldown sheet.
 */
namespace MasterData;

public sealed partial class BreedCoolDownData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#感応クールタイム設定";

    public int Id { get; } = row.Int();
    public int BreededCount { get; } = row.Int();
    public int RequiredGaugeRecoveryHimeQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
