/*
 * Copies encore event replies into the shared GameEventEntity once they have arrived. The main
 * event reply creates EncoreEvent when it is missing, while the unit list and battle replies
 * update it just if it exists, so the main reply has to be handled first or their run data is
 * dropped. The battle reply also feeds experience, items, hot deals and missions into their own
 * stores.
 */
namespace Korvane.Network.Apis;

public partial class GameEventEncoreEventResponse
{
    /// <summary>
    /// Without a GameEventEntity nothing is stored. The bonus is copied just when above zero, so a
    /// reply with 0 keeps the earlier bonus.
    /// </summary>
    public override void OnFinishResponse()
    {
        if (EntityRepository.Get<GameEventEntity>() is not { } events)
            return;
        var run = events.EncoreEvent ??= new();
        run.UpdateClearedQuests(cleared_quest_ids);
        // An empty string clears the reset flag; text that parses to the default date changes
        // neither the flag nor the stored time.
        if (resetable_at == "")
            run.HasResettableAt = false;
        else if (ServerDateTime.ParseOrDefault(resetable_at) is var resettableAt && !resettableAt.IsDefault())
            run.UpdateResettableAt(resettableAt);
        run.UpdateDifficulty((RaidEncoreEventDifficulty)difficulty);
        run.UpdateTotalPoint(total_point);
        if (costume_attack_bonus > 0)
            run.UpdateBonusInfo(costume_attack_bonus);
    }
}

public partial class GameEventEncoreEventUnitListResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GameEventEntity>()?.EncoreEvent?.UpdateUnits(units);
}

public partial class GameEventEncoreEventBattleResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_result.battle_log;
    public BattleBattleResource BattleResource => battle_result.battle_resource;
    public GameMode GameMode => GameMode.raid;

    /// <summary>
    /// The null checks cover just the run update: experience, items, hot deals and missions are
    /// still applied when no encore run is loaded.
    /// </summary>
    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.EncoreEvent?.UpdateBattleResponse(this);
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        total_point_rewards.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}
