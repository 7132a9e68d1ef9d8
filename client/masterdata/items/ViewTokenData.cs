/*
 * Supplies the name, tooltip and thumbnail with which a token kind is displayed.
 */
namespace MasterData;

/// <summary>The display of one token kind.</summary>
public sealed partial class ViewTokenData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item_view.xlsx#表示用Token";

    public int Id { get; } = row.Int();
    public ItemViewTokenType ItemViewTokenType { get; } = row.Enum<ItemViewTokenType>();
    /// <summary>
    /// Only the key is read from the row. The getter looks the text up on each read, which needs
    /// the text tables by then.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Tooltip { get => Tables.ObjectText(field); } = row.TextKey();
    public string ThumbnailId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
