/*
 * Builds one stage from its columns in declaration order; the rules in the other part of the class
 * work on these values. Two drop chains start here: BossSettingId leads to the boss's deck and
 * drop, while DropId serves the normal battle.
 */
namespace MasterData;

public sealed partial class ProduceStageData(ColumnReader row) : ProduceStageBase(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ステージ";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Progress is compared with this number, not with Id or Order, so it must follow the sequence
    /// in which stages are cleared.
    /// </summary>
    public int Number { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int Order { get; } = row.Int();
    public int StageResourceId { get; } = row.Int();
    public string BgmCue { get; } = row.String();
    public string BossBgmCue { get; } = row.String();
    public int BossSettingId { get; } = row.Int();
    /// <summary>
    /// Base of TargetBattleSeconds, which adds the opening, ending and cooldown from the common
    /// settings.
    /// </summary>
    public int MinBattleSeconds { get; } = row.Int();
    public int MaxExp { get; } = row.Int();
    public int MinExp { get; } = row.Int();
    public int MaxMoney { get; } = row.Int();
    public int MinMoney { get; } = row.Int();
    public int MaxTurn { get; } = row.Int();
    public int EquipmentThumbnailSettingId { get; } = row.Int();
    public int MinRequiredEvolutionCount { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public int DropId { get; } = row.Int();
    public int PerformanceGroupId { get; } = row.Int();

    /// <summary>Key of a mission reward row; 0 or less = none.</summary>
    public int MissionRewardId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
