/*
 * Records one effect within an action, with health and skill points before and after it.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleEffectLog
{
    public long after_hp;
    public int after_sp;
    public long before_hp;
    public int before_sp;
    public long damage;
    public string dead_unit_uuid = "";
    /// <summary>
    /// Relative to BattleStartMilliseconds: with an opening of 3 seconds, a value of 500 falls at
    /// 3500 milliseconds.
    /// </summary>
    public int effect_start_milliseconds;
    public int effect_type;
    public bool is_additional_skill;
    public bool is_critical;
    public bool is_resistance;
    public string move_unit_uuid = "";
    public long recovery_point;
    public int remaining_action_count;
    public long skill_id;
    public int state_entity_id;
    public int state_id;
    public string state_source_unit_uuid = "";
    public int state_uuid;
    public string unit_uuid = "";
}
