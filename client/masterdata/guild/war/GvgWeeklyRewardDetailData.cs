/*
 * Selects a reward group by weekly reward set, guild class and rank. CharacterBonusRewardQuantity
 * is a separate amount on the same row, not part of the group that RewardGroupId names.
 */
namespace MasterData;

/// <summary>The weekly reward of one class and rank.</summary>
public sealed partial class GvgWeeklyRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ウィークリー報酬詳細";

    public int Id { get; } = row.Int();
    public int WeeklyRewardId { get; } = row.Int();
    public GvgClassType GuildClassType { get; } = row.Enum<GvgClassType>();
    public int Rank { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public int CharacterBonusRewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
