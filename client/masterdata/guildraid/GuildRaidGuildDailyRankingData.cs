/*
 * Maps a rank range of the daily guild ranking to a player reward group for one raid schedule. The
 * explicit IGuildRaidRanking members only forward to the columns, so shared ranking code can read
 * it without knowing this table.
 */
namespace MasterData;

public sealed partial class GuildRaidGuildDailyRankingData(ColumnReader row) : MasterRow(row), IMasterData, IGuildRaidRanking
{
    public const string TableName = "xls:///guild_raid/*guild_raid_ranking.xlsx#グループランキング_デイリー";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int FromRank { get; } = row.Int();
    public int ToRank { get; } = row.Int();
    public int PlayerRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IGuildRaidRanking.GuildRaidScheduleId => ScheduleId;
    int IGuildRaidRanking.GuildRaidFromRank => FromRank;
    int IGuildRaidRanking.GuildRaidToRank => ToRank;
    int IGuildRaidRanking.GuildRaidPlayerGroupId => PlayerRewardGroupId;
}
