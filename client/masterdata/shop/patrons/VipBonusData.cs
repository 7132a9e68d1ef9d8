/*
 * Holds the amount that one VIP level adds to one kind of bonus.
 */
namespace MasterData;

public sealed partial class VipBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///vip/*vip.xlsx#VIPボーナス";

    public int Id { get; } = row.Int();
    public int VipLevel { get; } = row.Int();
    public VipBonusType VipBonusType { get; } = row.Enum<VipBonusType>();
    /// <summary>
    /// An increment and not a total: 2 at level 1 and 3 at level 4 make 5 from level 4 on.
    /// </summary>
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
