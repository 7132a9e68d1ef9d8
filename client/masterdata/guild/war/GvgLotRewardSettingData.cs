/*
 * Describes one weighted outcome of a draw. Outcomes with the same RewardDetailGroupId compete in
 * one lottery, and IsEmpty marks one without an item.
 */
namespace MasterData;

/// <summary>One outcome of a lottery detail group.</summary>
public sealed partial class GvgLotRewardSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#抽選報酬設定";

    public int Id { get; } = row.Int();
    public int RewardDetailGroupId { get; } = row.Int();
    public bool IsEmpty { get; } = row.Bool();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
