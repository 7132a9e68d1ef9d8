/*
 * Reads one trust rank of a party. TotalPoint is the total that reaches it, which
 * PresentPartyData.PointToRank compares with the points given.
 */
namespace MasterData;

public sealed partial class PresentPartyRankData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#信頼Rank";

    public int Id { get; } = row.Int();
    public int PresentPartyId { get; } = row.Int();
    public int Rank { get; } = row.Int();
    public int TotalPoint { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
