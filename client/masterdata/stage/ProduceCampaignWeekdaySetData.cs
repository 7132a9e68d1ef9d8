/*
 * Builds one weekday set row from two columns, its Id and a default flag, read in declaration
 * order.
 */
namespace MasterData;

/// <summary>A weekday set.</summary>
public sealed partial class ProduceCampaignWeekdaySetData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///campaign/*campaign.xlsx#ウィークデイセット";

    public int Id { get; } = row.Int();
    public bool IsDefault { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
