/*
 * Holds one tips row. The argumentless reader calls run from top to bottom, so the properties must
 * stay in column order.
 */
namespace MasterData;

public sealed partial class PresentPartyTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#TIPS";

    public int Id { get; } = row.Int();
    public int PresentPartyId { get; } = row.Int();
    public int ResourceId { get; } = row.Int();
    public int Page { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
