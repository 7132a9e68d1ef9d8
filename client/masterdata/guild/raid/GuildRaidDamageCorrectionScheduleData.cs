/*
 * Loads the weapon bonus of one raid period. BonusRateOf finds it by ScheduleId and adds
 * DamageUpRate to any element bonus.
 */
namespace MasterData;

/// <summary>The weapon type favoured during a schedule.</summary>
public sealed partial class GuildRaidDamageCorrectionScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#特攻期間設定";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public WeaponType WeaponType { get; } = row.Enum<WeaponType>();
    public float DamageUpRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
