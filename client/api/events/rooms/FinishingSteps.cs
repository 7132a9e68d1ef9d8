namespace Korvane.Network.Apis;

public partial class GameEventRoomStartResponse : IGameEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        EntityRepository.Get<GameEventEntity>()?.UpdateRankingFromBattleResponse(this);
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class GameEventRoomMemberBattleResponse : IGameEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        EntityRepository.Get<GameEventEntity>()?.UpdateRankingFromBattleResponse(this);
        battle_result.drop_items.ToItemsUpdateEntity();
        battle_result.ApplyExp();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}
