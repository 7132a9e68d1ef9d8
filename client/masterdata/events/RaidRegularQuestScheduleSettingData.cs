/*
 * Holds a background for a regular raid from a start date on. There is no end date: a row applies
 * until one with a later start takes over.
 */
namespace MasterData;

/// <summary>One dated setting of a regular raid's quest list.</summary>
public sealed partial class RaidRegularQuestScheduleSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/regular_raid.xlsx#クエスト期間設定";

    public int Id { get; } = row.Int();
    public int RegularRaidId { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public string BgResourceId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
