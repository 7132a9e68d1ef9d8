/*
 * Holds one top-level help menu. Its entries are not stored here but point back to it through
 * their PrimaryMenuId.
 */
namespace MasterData;

/// <summary>One primary help menu.</summary>
public sealed partial class HelpPrimaryMenuData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///help.xlsx#PrimaryMenu";

    public int Id { get; } = row.Int();
    public string TitleName { get => Tables.ObjectText(field); } = row.TextKey();
    public string ViewName { get; } = row.String();

    string IMasterData.TableName => TableName;
}
