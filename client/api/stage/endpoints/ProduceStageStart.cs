/*
 * Starts a stage, optionally a different one. The response groups the battle data in start_result
 * and the player's progress in status; OnFinishResponse then passes its parts to the entities.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageStartRequest : ApiRequest<ProduceStageStartRequest, ProduceStageStartResponse>
{
    /// <summary>
    /// Goes together with is_stage_changed: setting the id alone leaves that flag false.
    /// </summary>
    public int changed_stage_id;
    public bool is_stage_changed;

    public override string GetPath => "/api/produce/stage/start";
}

public sealed partial class ProduceStageStartResponse : ApiResponse<ProduceStageStartRequest, ProduceStageStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] campaign_weekday_ids = [];
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public int earn_total_seconds;
    public int[] effective_link_skill_level_ids = [];
    public int genesis_count;
    public HotdealHotdealProduct[] hotdeals = [];
    public PassiveSkillEffectivePassiveSkill[] produce_passive_skills = [];
    /// <summary>
    /// Source of the slot times, the stage id and the battle that the interface properties expose.
    /// </summary>
    public ProduceStageStartResponseStartResult start_result = new();
    public ProduceStageStartResponseStatus status = new();
}
