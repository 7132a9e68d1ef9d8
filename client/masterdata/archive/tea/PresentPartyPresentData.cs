/*
 * Reads one present of a party. Point is the amount without bonus, which PointUnit raises by a
 * percentage; UnitType orders the party's presents.
 */
namespace MasterData;

public sealed partial class PresentPartyPresentData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#プレゼント";

    public int Id { get; } = row.Int();
    public int PresentPartyId { get; } = row.Int();
    public int MedalId { get; } = row.Int();
    public int Point { get; } = row.Int();
    public UnitType UnitType { get; } = row.Enum<UnitType>();

    string IMasterData.TableName => TableName;
}
