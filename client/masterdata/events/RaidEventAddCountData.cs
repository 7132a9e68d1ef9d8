/*
 * Holds one coin price for a range of added challenges, read in column order from the same sheet
 * as RaidEventChallengeCountBuySettingData.
 */
namespace MasterData;

public sealed partial class RaidEventAddCountData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#挑戦回数購入に必要なコイン設定（ソロモード限定）";

    public int Id { get; } = row.Int();
    public int RangeStart { get; } = row.Int();
    public int RangeEnd { get; } = row.Int();
    public int RequiredCoinQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
