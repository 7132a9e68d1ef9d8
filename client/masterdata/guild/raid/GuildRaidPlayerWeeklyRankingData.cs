/*
 * Binds the weekly player ranking sheet to the columns that GuildRaidRankingRow reads.
 */
namespace MasterData;

public sealed class GuildRaidPlayerWeeklyRankingData(ColumnReader row) : GuildRaidRankingRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid_ranking.xlsx#個人ランキング_ウィークリー";

    string IMasterData.TableName => TableName;
}
