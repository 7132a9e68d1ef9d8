/*
 * Gives the three battle answers of a raid boss, from starting a room, joining in as a member and
 * fighting alone, one shape for whoever shows the result. The interface makes up the event's
 * identity from RaidBossId and a fixed type and mode, so RaidBossId must be set before RaidId is
 * read. The classes pass their own fields on. A single battle is known by a SingleModeModel that
 * is not null; the room answers leave it at the interface's default.
 */
namespace Korvane.Network.Apis;

/// <summary>
/// Members with a default body, such as IsSingleMode, are reached through the interface type, not
/// through a variable typed as an implementing class that does not declare them.
/// </summary>
public interface IGameEventRaidBossBattleResponse : IGameEventBattleResponse
{
    /// <summary>The answer does not carry it; whoever sent the request sets it.</summary>
    int RaidBossId { get; set; }

    int HpMaxRate { get; }
    int DamageRate { get; }
    int RaidPoint { get; }
    int CoopPoint { get; }
    ItemUpdatedItem[] PointRewards { get; }
    GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers { get; }
    GameEventRaidBossJackpot Jackpot { get; }
    bool IsRelieved => false;
    SingleModeModel? SingleModeModel => null;
    bool IsSingleMode => SingleModeModel is not null;

    // A boss is listed once, as an event for rooms, even where it can be fought alone.
    int IGameEventResponse.RaidId => RaidBossId;
    /// <summary>
    /// Type and mode do not depend on how the battle was fought: with RaidBossId 7, a single battle
    /// also reads as 7, raid_boss, multi.
    /// </summary>
    RaidType IGameEventResponse.RaidType => RaidType.raid_boss;
    RaidMode IGameEventResponse.RaidMode => RaidMode.multi;
}

/// <summary>The damage of a boss fought alone, and what it earned.</summary>
public sealed record SingleModeModel(
    long Damage, long MaxDamage, int DamageRank, int DamageRewardReceivedBorderline,
    ItemUpdatedItem[] DamageUpdatedItems, ItemConvertedItem[] DamageConvertedItems);

public partial class GameEventRaidBossRoomStartResponse : IGameEventRaidBossBattleResponse
{
    /// <summary>
    /// 0 until GameEventRaidBossRoomProxy sets it in Start, ahead of the booking.
    /// </summary>
    public int RaidBossId { get; set; }
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    /// <summary>
    /// What this battle added; the running total is total_raid_point, which goes to the event's
    /// model instead.
    /// </summary>
    public int RaidPoint => add_raid_point;
    public int CoopPoint => add_coop_point;
    /// <summary>
    /// OnFinishResponse books this same array as items, so a view should show it and not add it
    /// again.
    /// </summary>
    public ItemUpdatedItem[] PointRewards => point_updated_items;
    public GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers => damage_ranking_players;
    public GameEventRaidBossJackpot Jackpot => jackpot;
}

public partial class GameEventRaidBossRoomMemberBattleResponse : IGameEventRaidBossBattleResponse
{
    /// <summary>
    /// Set in StartAsMember, and 0 before that.
    /// </summary>
    public int RaidBossId { get; set; }
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int RaidPoint => add_raid_point;
    public int CoopPoint => add_coop_point;
    public ItemUpdatedItem[] PointRewards => point_updated_items;
    public GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers => damage_ranking_players;
    public GameEventRaidBossJackpot Jackpot => jackpot;
}

public partial class GameEventRaidBossRoomSingleStartResponse : IGameEventRaidBossBattleResponse
{
    /// <summary>
    /// GameEventRaidBossRoomProxy does not send the single start, so whoever does has to set this
    /// before RaidId is read.
    /// </summary>
    public int RaidBossId { get; set; }
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int RaidPoint => add_raid_point;
    public int CoopPoint => add_coop_point;
    public ItemUpdatedItem[] PointRewards => point_updated_items;
    /// <summary>
    /// The first row also supplies SingleModeModel.Damage, so its place in the array matters.
    /// </summary>
    public GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers => damage_ranking_players;
    public GameEventRaidBossJackpot Jackpot => jackpot;
}

public partial class GameEventRaidBossDamageRankingPlayer : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => player_name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int EmblemId => emblem_id;
    public int Rank => player_rank;
    /// <summary>
    /// Gives the server's time at the moment of reading; the row has no login time of its own.
    /// </summary>
    public DateTimeOffset LastLoginAt => ServerDateTime.Now;
}
