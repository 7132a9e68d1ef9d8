/*
 * Builds one stamp category. Name keeps the words as read and translates them on each access, so
 * the getter's result can differ from the stored value.
 */
namespace MasterData;

public sealed partial class ChatStampCategoryData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///stamp/*stamp.xlsx#スタンプカテゴリー";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int CategoryResourceId { get; } = row.Int();
    public int Priority { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
