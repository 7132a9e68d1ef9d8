/*
 * Holds the title and body of a deepest-level help page. It has no link upward; a secondary entry
 * points to it by Id.
 */
namespace MasterData;

/// <summary>One tertiary help page.</summary>
public sealed partial class HelpTertiaryMenuData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///help.xlsx#TertiaryMenu";

    public int Id { get; } = row.Int();
    public string TitleName { get => Tables.ObjectText(field); } = row.TextKey();
    public string Sentence { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
