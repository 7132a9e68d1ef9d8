namespace MasterData;

/// <summary>One skill characteristic, a label shown with a skill.</summary>
public sealed partial class SkillCharacteristicData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_skill/*battle_skill.xlsx#スキル特性";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
