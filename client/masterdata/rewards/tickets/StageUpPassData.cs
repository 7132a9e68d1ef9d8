/*
 * Holds the texts of a pass and the effect group that leads to its buffs; passes with the same
 * EffectGroupId share the same buff rows.
 */
namespace MasterData;

public sealed partial class StageUpPassData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///stage_up_pass/*stage_up_pass.xlsx#パス";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The backing field holds a text key, which is looked up again on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public int EffectGroupId { get; } = row.Int();
    public string CautionMessage { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
