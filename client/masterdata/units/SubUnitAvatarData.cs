/*
 * Holds one growth step of a unit. WearableSubUnitId names the unit, and Index orders its steps.
 */
namespace MasterData;

public sealed partial class SubUnitAvatarData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#サブユニットアバター";

    public int Id { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// The neighbouring steps are found by adding or subtracting 1, so the numbers within a unit
    /// must be consecutive.
    /// </summary>
    public int Index { get; } = row.Int();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public int WearableSubUnitId { get; } = row.Int();
    public float GrowthRate { get; } = row.Float();
    public int RequiredFragment { get; } = row.Int();
    public int InGamePhotoId { get; } = row.Int();
    /// <summary>
    /// The avatar counts as released once the server time reaches this.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public int OpenRewardGroupId { get; } = row.Int();
    public float EarnProduceBonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
