/*
 * Holds one VIP level with its points and login bonus frame.
 */
namespace MasterData;

public sealed partial class VipLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///vip/*vip.xlsx#VIPレベル";

    public int Id { get; } = row.Int();
    public int Level { get; } = row.Int();
    /// <summary>
    /// Counted from the previous level, so the total for a level is a sum over the levels up to it.
    /// </summary>
    public int PointNeededFromPrevLevel { get; } = row.Int();
    public string LoginBonusFrameName { get; } = row.String();

    string IMasterData.TableName => TableName;
}
