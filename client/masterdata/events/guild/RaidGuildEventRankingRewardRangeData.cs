/*
 * Holds the places from FromRanking to ToRanking that earn the same reward in one guild event; the
 * items themselves are joined by this row's Id.
 */
namespace MasterData;

/// <summary>One rank range of the guild ranking of an event.</summary>
public sealed partial class RaidGuildEventRankingRewardRangeData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#ランキング報酬順位帯";

    public int Id { get; } = row.Int();
    public int GuildEventId { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public bool VisibleRankingBorder { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
