/*
 * Applies cup responses to client state once they finish, through OnFinishResponse. Ladder state
 * goes to PvpExEntity, while item and mission changes go through their own extension calls.
 */
namespace Korvane.Network.Apis;

public partial class PvpExResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PvpExEntity>()?.Update(this);
}

public partial class PvpExDeckSyncResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PvpExEntity>()?.Update(this);
}

public partial class PvpExChallengeCountRecoverResponse
{
    public override void OnFinishResponse()
    {
        // If no PvpExEntity is held, only this step is skipped; the item, message and mission
        // steps still run.
        EntityRepository.Get<PvpExEntity>()?.UpdateChallenge(pvp_ex_challenge);
        updated_items.ToItemsUpdateEntity();
        // Published after the challenge and item updates, so those calls have already been made
        // when subscribers are notified.
        Broker.Default.Publish(new AddChallengeCountMessage());
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PvpExHistoryResponse
{
    public override void OnFinishResponse()
    {
        // Fetched once, so all three values go to the same entity.
        var ladder = EntityRepository.Get<PvpExEntity>();
        ladder?.UpdateRanking(my_ranking);
        ladder?.UpdatePoint(my_point);
        ladder?.UpdateComboCount(my_combo_count);
    }
}

public partial class PvpExBattleResponse : IPvpBattleResponse, IBattleResult
{
    public BattleBattleResult BattleResult => battle_result.realtime_battle_result;
    public BattleBattleResult RealtimeBattleResult => BattleResult;
    public BattleBattleResource BattleResource => battle_result.realtime_battle_resource;
    public GameMode GameMode => GameMode.pvp_ex_attack;
    public PvpRankingChange? RankingChange => null;
    public PvpOverview? ChallengeOverview => null;
    /// <summary>
    /// The new opponents are in opponent_players as PvpExRankingPlayer rows, which don't fit this
    /// member's type.
    /// </summary>
    public PvpRankingPlayer[]? OpponentPlayers => null;
    public ItemUpdatedItem[] UpdatedItems => updated_items;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<PvpExEntity>()?.Update(this);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PvpExHistoryPlaybackResponse : IBattleResult
{
    /// <summary>
    /// Replay data sits directly on the response, not inside a battle_result as for a fresh battle.
    /// </summary>
    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.pvp_ex_attack;
}
