/*
 * Pairs a member limit with a unit awaken count, as one row of the limits on Earn decks.
 */
namespace MasterData;

public sealed partial class PlayerEarnDeckSubUnitLimitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player/player.xlsx#Earn編成制限";

    public int Id { get; } = row.Int();
    public int LimitMemberCount { get; } = row.Int();
    public int UnitAwakenCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
