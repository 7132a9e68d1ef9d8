namespace MasterData;

/// <summary>One bonus of a set, reached when EquipmentSetCount pieces of the set are worn.</summary>
public sealed partial class EquipmentSetEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment_set_and_aura.xlsx#装備セット効果";

    public int Id { get; } = row.Int();
    public int EquipmentSetId { get; } = row.Int();
    public int EquipmentSetCount { get; } = row.Int();
    public EquipmentEffectLogicType LogicType { get; } = row.Enum<EquipmentEffectLogicType>();
    public string Param1 { get; } = row.String();
    public string Param2 { get; } = row.String();
    public string Param3 { get; } = row.String();

    string IMasterData.TableName => TableName;
}
