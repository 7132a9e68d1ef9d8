/*
 * Builds one chat stamp from its columns in declaration order. CategoryId and CharacterId refer to
 * other rows, Name and Description resolve their stored text keys on each read, and StartAt and
 * EndAt feed IsValid.
 */
namespace MasterData;

public sealed partial class ChatStampData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///stamp/*stamp.xlsx#スタンプ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int CategoryId { get; } = row.Int();
    public int CharacterId { get; } = row.Int();
    public bool IsInitialUnlocked { get; } = row.Bool();
    public int ResourceId { get; } = row.Int();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
