/*
 * Holds one help entry, the middle level of the menus: PrimaryMenuId points up to its parent and
 * TertiaryMenuId may point down to a further page.
 */
namespace MasterData;

/// <summary>One help entry.</summary>
public sealed partial class HelpSecondaryMenuData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///help.xlsx#SecondaryMenu";

    public int Id { get; } = row.Int();
    public int PrimaryMenuId { get; } = row.Int();

    /// <summary>Tertiary page opened from the entry; 0 or less = none.</summary>
    public int TertiaryMenuId { get; } = row.Int();

    public string TitleName { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// The sheet gives a text key; the words are looked up on each read.
    /// </summary>
    public string Sentence { get => Tables.ObjectText(field); } = row.TextKey();
    public DateTimeOffset LastAt { get; } = row.Date();
    public HelpFocusType FocusType { get; } = row.Enum<HelpFocusType>();

    string IMasterData.TableName => TableName;
}
