/*
 * Supplies the name, tooltip and thumbnail for item types shown from this sheet.
 */
namespace MasterData;

public sealed partial class ViewOtherData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item_view.xlsx#表示用その他アイテム";

    public int Id { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    /// <summary>
    /// The backing field keeps the text key; each read resolves it, so no resolved text is stored
    /// here.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Tooltip { get => Tables.ObjectText(field); } = row.TextKey();
    public string ThumbnailId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
