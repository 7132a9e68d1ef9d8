/*
 * Sets how far one unit parameter can be lowered by consecutive wins, separately for attacker and
 * defender and for the favourite flag. Several rows can be needed to cover one side's parameters.
 */
namespace MasterData;

/// <summary>The consecutive-win debuff.</summary>
public sealed partial class GvgDebuffData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#連勝デバフマスタ";

    public int Id { get; } = row.Int();
    public bool FavoriteFlag { get; } = row.Bool();
    public GvgAttackerOrDefenderType AttackerOrDefenderType { get; } = row.Enum<GvgAttackerOrDefenderType>();
    public int ConsecutiveWinsLimit { get; } = row.Int();
    public UnitParameterType ParameterType { get; } = row.Enum<UnitParameterType>();
    public float MaximumDebuffRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
