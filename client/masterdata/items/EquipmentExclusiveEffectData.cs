namespace MasterData;

/// <summary>One effect of a piece of exclusive equipment.</summary>
public sealed partial class EquipmentExclusiveEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#専属武器効果";

    public int Id { get; } = row.Int();
    public int EquipmentId { get; } = row.Int();
    public int TargetMainUnitId { get; } = row.Int();

    /// <summary>Unit type that profits; 0 when the effect targets a sub unit.</summary>
    public UnitType TargetMainUnitType { get; } = row.Enum<UnitType>();

    public int TargetSubUnitId { get; } = row.Int();
    public UnitParameterType TargetParameter { get; } = row.Enum<UnitParameterType>();
    public AddType AddType { get; } = row.Enum<AddType>();
    public float Value { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
