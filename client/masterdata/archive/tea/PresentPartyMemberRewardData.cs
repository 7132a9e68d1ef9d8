/*
 * Reads a reward for one party member, given only when MemberId equals the id passed to
 * PresentPartyRankData. Through IReward it can stand in one list with the normal rewards.
 */
namespace MasterData;

public sealed partial class PresentPartyMemberRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#メンバー設定報酬";

    public int Id { get; } = row.Int();
    public int PresentPartyRewardId { get; } = row.Int();
    public int MemberId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
