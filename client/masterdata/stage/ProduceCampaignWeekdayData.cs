namespace MasterData;

/// <summary>A weekday bonus of one kind within a weekday set.</summary>
public sealed partial class ProduceCampaignWeekdayData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///campaign/*campaign.xlsx#ウィークデイ";

    public int Id { get; } = row.Int();
    public int DayOfWeek { get; } = row.Int();
    public ProduceCampaignType BonusType { get; } = row.Enum<ProduceCampaignType>();

    /// <summary>Raise in percent: the gain is multiplied by 1 + BonusValue/100.</summary>
    public int BonusValue { get; } = row.Int();

    public int WeekdaySetId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
