/*
 * Applies the outcome of a boss battle to the stored entities and exposes the battle through
 * IBattleResult. OnFinishResponse hands over the reward first, then compares the played stage with
 * the stored maximum before raising it.
 */
namespace Korvane.Network.Apis;

public partial class ProduceBossStartResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => realtime_battle_result;
    public BattleBattleResource BattleResource => realtime_battle_resource;
    public GameMode GameMode => GameMode.boss;
    /// <summary>
    /// Found once and cached; a miss stays null, so the next read searches again.
    /// </summary>
    public ProduceStageData? Stage =>
        field ??= MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(started_boss_battle_stage_id);

    /// <summary>This win took the player further than ever before.</summary>
    public bool IsFirstClear { get; set; }

    public override void OnFinishResponse()
    {
        reward.UpdateEntity();
        var produce = EntityRepository.Get<ProduceEntity>();
        // A null stage or entity makes the comparison false, so produce is not null inside. Equal
        // numbers don't count: 10 over a stored 10 is no first clear.
        if (realtime_battle_result.IsWin && Stage?.Number > produce?.ClearedMaxStageNumber)
        {
            produce!.SetClearedMaxStageId(started_boss_battle_stage_id);
            IsFirstClear = true;
        }
        produce?.Boss?.SetClearCount(today_clear_count);
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
    }
}
