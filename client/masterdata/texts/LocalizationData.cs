/*
 * Holds one client text in both languages; LocalizationText.Find passes both columns to
 * InCurrentLanguage, which picks one.
 */
namespace MasterData;

public sealed partial class LocalizationData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///localization/*localization.xlsx#client";

    public bool IsCommonKey { get; } = row.Bool();
    public string japanese { get; } = row.String();
    public string english { get; } = row.String();
}
