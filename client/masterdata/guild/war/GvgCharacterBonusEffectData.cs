/*
 * Describes one stat change: the parameter, how the value is added and the value itself. Rows
 * sharing a CharacterBonusGroupId can together form the bonus of one favourite character.
 */
namespace MasterData;

/// <summary>One stat effect of a favourite-character bonus.</summary>
public sealed partial class GvgCharacterBonusEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ベストキャラ効果";

    public int Id { get; } = row.Int();
    public int CharacterBonusGroupId { get; } = row.Int();
    public UnitParameterType ParameterType { get; } = row.Enum<UnitParameterType>();
    public AddType AddType { get; } = row.Enum<AddType>();
    public float Value { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
