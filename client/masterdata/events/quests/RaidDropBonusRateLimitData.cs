namespace MasterData;

/// <summary>The cap on the drop bonus rate of one raid, or the default cap.</summary>
public sealed partial class RaidDropBonusRateLimitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#ドロップボーナス上限";

    public int Id { get; } = row.Int();
    public RaidType RaidType { get; } = row.Enum<RaidType>();
    public int RaidId { get; } = row.Int();
    public float RateLimit { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
