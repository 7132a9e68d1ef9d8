namespace MasterData;

/// <summary>A tier of any of the four guild-raid rankings.</summary>
public interface IGuildRaidRanking
{
    int GuildRaidScheduleId { get; }
    int GuildRaidFromRank { get; }
    int GuildRaidToRank { get; }
    int GuildRaidPlayerGroupId { get; }
}
