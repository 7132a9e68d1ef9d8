/*
 * Binds the weekly guild ranking sheet to the columns that GuildRaidRankingRow reads.
 */
namespace MasterData;

public sealed class GuildRaidGuildWeeklyRankingData(ColumnReader row) : GuildRaidRankingRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid_ranking.xlsx#グループランキング_ウィークリー";

    string IMasterData.TableName => TableName;
}
