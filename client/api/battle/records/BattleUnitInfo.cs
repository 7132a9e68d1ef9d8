/*
 * Describes one unit in a battle: its starting and maximum hp and sp, skills, states and owner.
 * The other half of the class reads these fields through typed properties.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleUnitInfo
{
    public int avatar_id;
    public BattleSkillUnitBattleSkill[] battle_skills = [];
    public int breakthrough_count;
    public BattleEffectiveMemoriaSkill[] effective_memoria_skills = [];
    public long hp_at_start;
    public bool is_lite_awakened;
    public long max_hp;
    public int max_sp;
    /// <summary>
    /// May be a bare player id or one with a world id appended; IsSameUser must be told which.
    /// </summary>
    public string owner_id = "";
    public string owner_name = "";
    public int sp_at_start;
    public BattleStateEntity[] state_entities = [];
    public int sub_unit_memoria_id;
    public int talent_type;
    public long token_id;
    public int total_battle_point;
    public int unit_id;
    public int unit_level;
    public int unit_type;
    public string uuid = "";
}
