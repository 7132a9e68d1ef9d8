/*
 * Reads the columns shared by the guild raid ranking sheets and exposes them as IGuildRaidRanking.
 * A column property added to a subclass would be read before these, because derived initialisers
 * run first.
 */
namespace MasterData;

/// <summary>A tier of any of the four guild-raid rankings.</summary>
public abstract class GuildRaidRankingRow(ColumnReader row) : MasterRow(row), IGuildRaidRanking
{
    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int FromRank { get; } = row.Int();
    public int ToRank { get; } = row.Int();
    public int PlayerRewardGroupId { get; } = row.Int();

    int IGuildRaidRanking.GuildRaidScheduleId => ScheduleId;
    int IGuildRaidRanking.GuildRaidFromRank => FromRank;
    int IGuildRaidRanking.GuildRaidToRank => ToRank;
    int IGuildRaidRanking.GuildRaidPlayerGroupId => PlayerRewardGroupId;
}
