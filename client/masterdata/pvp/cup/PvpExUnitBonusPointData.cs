/*
 * Sets a point multiplier for one rarity over a span of weeks. A Bonus below 1 comes out of
 * BonusPercentage as a negative number.
 */
namespace MasterData;

public sealed partial class PvpExUnitBonusPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex_unit_bonus.xlsx#ポイントボーナス";

    public int Id { get; } = row.Int();
    public int StartWeekNum { get; } = row.Int();
    public int EndWeekNum { get; } = row.Int();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public float Bonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
