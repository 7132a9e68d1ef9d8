/*
 * Holds a link skill's id, display order, texts and thumbnail.
 */
namespace MasterData;

/// <summary>One link skill.</summary>
public sealed partial class LinkSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///link_skill/*link_skill.xlsx#リンクスキル";

    public int Id { get; } = row.Int();
    public int Order { get; } = row.Int();
    /// <summary>
    /// The backing field keeps the text key, and each read resolves it through Tables.ObjectText.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
