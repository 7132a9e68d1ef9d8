/*
 * Loads one guild raid boss in column order. The element type and its rate belong together:
 * GuildRaidScheduleData.BonusRateOf adds the rate only for a unit of that element.
 */
namespace MasterData;

/// <summary>One guild-raid boss.</summary>
public sealed partial class GuildRaidBossData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#ギルドレイドボス";

    public int Id { get; } = row.Int();
    public int Experience { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public UnitElementType BonusElementType { get; } = row.Enum<UnitElementType>();
    public float BonusElementTypeDamageUpRate { get; } = row.Float();
    public int MovieId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
