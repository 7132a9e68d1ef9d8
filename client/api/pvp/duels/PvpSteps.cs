/*
 * Applies finished duel responses to client state and adapts the fight responses for playback.
 * Each OnFinishResponse hands its data to PvpEntity, and the null-conditional calls skip that step
 * when no such entity is found. Recovery and battle replies also pass on updated items and
 * achieved missions.
 */
namespace Korvane.Network.Apis;

public partial class PvpResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PvpEntity>()?.Update(this);
}

public partial class PvpDeckSyncResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PvpEntity>()?.Update(this);
}

public partial class PvpChallengeCountRecoverResponse
{
    public override void OnFinishResponse()
    {
        // The entity takes the new counts before the message goes out, so a handler that reads
        // PvpEntity during Publish finds them already in place.
        EntityRepository.Get<PvpEntity>()?.UpdateChallengeOverview(pvp_challenge);
        updated_items.ToItemsUpdateEntity();
        Broker.Default.Publish(new AddChallengeCountMessage());
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PvpBattleResponse : IPvpBattleResponse, IBattleResult
{
    public BattleBattleResult BattleResult => battle_result.realtime_battle_result;
    public BattleBattleResult RealtimeBattleResult => BattleResult;
    public BattleBattleResource BattleResource => battle_result.realtime_battle_resource;
    public GameMode GameMode => GameMode.pvp_attack;
    public PvpRankingChange RankingChange => ranking_change;
    public PvpOverview ChallengeOverview => pvp_challenge;
    public PvpRankingPlayer[] OpponentPlayers => opponent_players;
    public ItemUpdatedItem[] UpdatedItems => updated_items;

    public override void OnFinishResponse()
    {
        // The opponent list is passed on even when no fight took place, so this comes before the
        // early return.
        EntityRepository.Get<PvpEntity>()?.UpdateOpponentPlayers(opponent_players);
        // When this is false the rest of the reply is ignored: no battle update, no items and no
        // missions.
        if (!is_battle_executed)
            return;
        EntityRepository.Get<PvpEntity>()?.Update(this);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PvpHistoryPlaybackResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => battle_result.realtime_battle_result;
    public BattleBattleResource BattleResource => battle_result.realtime_battle_resource;
    public GameMode GameMode => GameMode.pvp_attack;
}
