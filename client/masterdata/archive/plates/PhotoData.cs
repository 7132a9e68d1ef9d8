/*
 * Reads one photo, columns in order of declaration. Name and Description store text keys and
 * resolve them on each access. There is a start but no end, so IsValid tests StartAt alone.
 */
namespace MasterData;

public sealed partial class PhotoData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///photo/*photo.xlsx#photo";

    public int Id { get; } = row.Int();
    public PhotoType PhotoType { get; } = row.Enum<PhotoType>();
    public string ResourceId { get; } = row.String();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsUnsettableToHome { get; } = row.Bool();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
