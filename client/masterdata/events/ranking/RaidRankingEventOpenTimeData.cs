/*
 * Loads one opening window of a ranking event term and supplies its dates and times to
 * BaseGameEventOpenTimeData through overrides. The columns match those of RaidEventOpenTimeData
 * except for the second, which here links to a term. Reordering the properties would assign values
 * to the wrong date part.
 */
namespace MasterData;

/// <summary>One opening window of a term.</summary>
public sealed partial class RaidRankingEventOpenTimeData(ColumnReader row) : BaseGameEventOpenTimeData(row)
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#公演日時";

    public override int Id { get; } = row.Int();
    public int RankingEventTermId { get; } = row.Int();
    public override int OpenYear { get; } = row.Int();
    public override int OpenMonth { get; } = row.Int();
    public override int OpenDay { get; } = row.Int();
    public override int EndYear { get; } = row.Int();
    public override int EndMonth { get; } = row.Int();
    public override int EndDay { get; } = row.Int();
    public override int StartHour { get; } = row.Int();
    public override int StartMinute { get; } = row.Int();
    public override int EndHour { get; } = row.Int();
    public override int EndMinute { get; } = row.Int();

    protected override string GetTableName() => TableName;
}
