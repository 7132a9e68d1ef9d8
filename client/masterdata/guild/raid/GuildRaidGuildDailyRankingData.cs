/*
 * Binds the daily guild ranking sheet to the columns that GuildRaidRankingRow reads.
 */
namespace MasterData;

public sealed class GuildRaidGuildDailyRankingData(ColumnReader row) : GuildRaidRankingRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid_ranking.xlsx#グループランキング_デイリー";

    string IMasterData.TableName => TableName;
}
