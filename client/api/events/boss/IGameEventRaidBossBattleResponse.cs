namespace Korvane.Network.Apis;

public interface IGameEventRaidBossBattleResponse : IGameEventBattleResponse
{
    /// <summary>The answer does not carry it; see <see cref="BookFor"/>.</summary>
    int RaidBossId { get; }

    int HpMaxRate { get; }
    int DamageRate { get; }
    int RaidPoint { get; }
    int CoopPoint { get; }
    ItemUpdatedItem[] PointRewards { get; }
    GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers { get; }
    GameEventRaidBossJackpot Jackpot { get; }
    bool IsRelieved { get; }
    SingleModeModel? SingleModeModel { get; }
    bool IsSingleMode => SingleModeModel is not null;

    // A boss is listed once, as an event for rooms, even where it can be fought alone.
    int IGameEventResponse.RaidId => RaidBossId;
    RaidType IGameEventResponse.RaidType => RaidType.raid_boss;
    RaidMode IGameEventResponse.RaidMode => RaidMode.multi;

    /// <summary>Names the event, and writes the tries, points and records into its model.</summary>
    void BookFor(int raidBossId);
}

/// <summary>The damage of a boss fought alone, and what it earned.</summary>
public sealed record SingleModeModel(
    long Damage, long MaxDamage, int DamageRank, int DamageRewardReceivedBorderline,
    ItemUpdatedItem[] DamageUpdatedItems, ItemConvertedItem[] DamageConvertedItems);

public partial class GameEventRaidBossDamageRankingPlayer : IOtherPlayerProfile
{
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;
    public int Rank => player_rank;
    public DateTimeOffset LastLoginAt => ServerDateTime.Now;
}
