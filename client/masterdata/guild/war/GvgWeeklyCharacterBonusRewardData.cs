/*
 * Names the item given for the favourite character in one season and week. It has no quantity
 * column; GvgWeeklyRewardDetailData carries a CharacterBonusRewardQuantity by class and rank.
 */
namespace MasterData;

/// <summary>The favourite-character reward item of a week.</summary>
public sealed partial class GvgWeeklyCharacterBonusRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ウィークリーベストキャラ報酬";

    public int Id { get; } = row.Int();
    public int SeasonId { get; } = row.Int();
    public int WeekNumber { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
