/*
 * Pairs a link-slot count with the unit count that it requires, as one step of the link skill
 * formation sheet.
 */
namespace MasterData;

/// <summary>One step of the link-slot count.</summary>
public sealed partial class LinkSkillDeckCountData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///link_skill/*link_skill.xlsx#リンクスキル編成枠数";

    public int Id { get; } = row.Int();
    public int DeckCount { get; } = row.Int();
    public int UnitCountCondition { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
