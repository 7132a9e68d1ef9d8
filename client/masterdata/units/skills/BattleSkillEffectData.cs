/*
 * Holds one effect of a battle skill level, as a type and one parameter. BattleSkillLevelId refers
 * to the level row, not to the skill.
 */
namespace MasterData;

/// <summary>One effect step of a skill level.</summary>
public sealed partial class BattleSkillEffectData(ColumnReader row) : MasterRow(row), ILongMasterData
{
    public const string TableName = "xls:///battle_skill/*battle_skill.xlsx#バトルスキル効果";

    public long Id { get; } = row.Long();
    public long BattleSkillLevelId { get; } = row.Long();
    public BattleSkillEffectType EffectType { get; } = row.Enum<BattleSkillEffectType>();
    public int EffectTypeParam1 { get; } = row.Int();

    string ILongMasterData.TableName => TableName;
}
