/*
 * Describes one battle skill of a unit: level, sp and additional skill ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleSkillUnitBattleSkill
{
    public long[] additional_skill_ids = [];
    public long battle_skill_id;
    public int skill_level;
    public int sp;
}
