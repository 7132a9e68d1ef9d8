/*
 * Holds one object text in both languages under an explicit Key, without choosing between them
 * itself.
 */
namespace MasterData;

public sealed partial class LocalizationObjectsData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///localization/*localization.xlsx#objects";

    public string Key { get; } = row.String();
    public string Japanese { get; } = row.String();
    public string English { get; } = row.String();
}
