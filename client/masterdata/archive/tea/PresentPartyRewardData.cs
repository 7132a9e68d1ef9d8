/*
 * Reads one reward entry of a rank. It carries no item itself: RewardSettingType tells which table
 * holds the items.
 */
namespace MasterData;

public sealed partial class PresentPartyRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#報酬";

    public int Id { get; } = row.Int();
    public int RankId { get; } = row.Int();
    public PresentPartyRewardSettingType RewardSettingType { get; } = row.Enum<PresentPartyRewardSettingType>();

    string IMasterData.TableName => TableName;
}
