/*
 * One passive skill's table row, whose int id is also offered as a long through ILongMasterData.
 */
namespace MasterData;

public sealed partial class PassiveSkillData(ColumnReader row) : MasterRow(row), IMasterData, ILongMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキル";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The initializer stores only the key; the text is looked up at each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();
    public int SortOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
    string ILongMasterData.TableName => TableName;
    long ILongMasterData.Id => Id;
}
