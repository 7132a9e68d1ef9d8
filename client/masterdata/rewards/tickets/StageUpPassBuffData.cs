/*
 * Holds one buff of an effect group; StageUpPassData gathers the rows with its own EffectGroupId
 * and adds up those of the same type.
 */
namespace MasterData;

public sealed partial class StageUpPassBuffData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///stage_up_pass/*stage_up_pass.xlsx#発揮バフ";

    public int Id { get; } = row.Int();
    public int EffectGroupId { get; } = row.Int();
    public StageUpPassBuffType BuffType { get; } = row.Enum<StageUpPassBuffType>();
    /// <summary>
    /// A whole number whose meaning depends on BuffType.
    /// </summary>
    public int BuffValue { get; } = row.Int();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
