/*
 * Links a reward group to a detail group. IsFixedReward must be read together with
 * RewardDetailGroupId, since fixed and lottery groups are kept in different tables.
 */
namespace MasterData;

/// <summary>One member of a reward group.</summary>
public sealed partial class GvgRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#報酬グループ";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public bool IsFixedReward { get; } = row.Bool();
    public int RewardDetailGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
