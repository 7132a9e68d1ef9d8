/*
 * Builds one period row by reading its columns in declaration order. WeekdaySetId ties the period
 * to a weekday set, and StartAt and EndAt bound the time in which IsValid holds.
 */
namespace MasterData;

/// <summary>A period during which a weekday set applies.</summary>
public sealed partial class ProduceCampaignWeekdayPeriodData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///campaign/*campaign.xlsx#ウィークデイ期間";

    public int Id { get; } = row.Int();
    public int WeekdaySetId { get; } = row.Int();
    public string ResourceId { get; } = row.String();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
