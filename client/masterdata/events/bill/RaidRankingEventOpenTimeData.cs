/*
 * Attaches an opening window to a term, and hands the row's ID and table name to the base class
 * through overrides.
 */
namespace MasterData;

/// <summary>One opening window of a term.</summary>
public sealed partial class RaidRankingEventOpenTimeData(ColumnReader row) : BaseGameEventOpenTimeData(row)
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#公演日時";

    public override int Id { get; } = row.Int();
    public int RankingEventTermId { get; } = row.Int();

    protected override string GetTableName() => TableName;
}
