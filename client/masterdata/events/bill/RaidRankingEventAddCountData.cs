/*
 * Gives the coin quantity required for a range from RangeStart to RangeEnd. The row has no event
 * ID, so it names no particular event.
 */
namespace MasterData;

public sealed partial class RaidRankingEventAddCountData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#挑戦回数購入に必要なコイン設定（ソロモード限定）";

    public int Id { get; } = row.Int();
    public int RangeStart { get; } = row.Int();
    public int RangeEnd { get; } = row.Int();
    public int RequiredCoinQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
