namespace MasterData;

/// <summary>One skill of a non-player unit, in order of use.</summary>
public sealed partial class NpcUnitSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_skill/*battle_skill.xlsx#NPCユニットスキル";

    public int Id { get; } = row.Int();
    public int NpcId { get; } = row.Int();
    public int ExecuteOrder { get; } = row.Int();
    public long BattleSkillId { get; } = row.Long();

    string IMasterData.TableName => TableName;
}
