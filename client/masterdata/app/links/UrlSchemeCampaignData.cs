/*
 * Reads one campaign row, columns in order of declaration. Title keeps the text key from the table
 * and looks its text up in the row's own table set on each access.
 */
namespace MasterData;

public sealed partial class UrlSchemeCampaignData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///url_scheme/*url_scheme.xlsx#キャンペーン";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
