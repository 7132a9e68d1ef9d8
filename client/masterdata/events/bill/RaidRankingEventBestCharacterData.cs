namespace MasterData;

/// <summary>One character that players can back in a ranking event.</summary>
public sealed partial class RaidRankingEventBestCharacterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#ベストキャラ";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();

    /// <summary>Sub unit that stands for the character; 0 when the row is described by _Name and ResourceId instead.</summary>
    public int SubUnitId { get; } = row.Int();

    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string ResourceId { get; } = row.String();
    public bool IsDefault { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
