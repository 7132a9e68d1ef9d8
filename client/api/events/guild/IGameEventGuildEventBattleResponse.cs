namespace Korvane.Network.Apis;

public interface IGameEventGuildEventBattleResponse : IGameEventBattleResponse
{
    int HpMaxRate { get; }
    int DamageRate { get; }
    int EventPoint { get; }
}

public partial class GameEventGuildEventStartResponse : IGameEventGuildEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int EventPoint => event_point;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GameEventGuildEventMemberBattleResponse : IGameEventGuildEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int EventPoint => event_point;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        battle_result.drop_items.ToItemsUpdateEntity();
        battle_result.ApplyExp();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
    }
}
