/*
 * Ties a genesis count within a login bonus to a reward group, whose items Details looks up by
 * RewardGroupId.
 */
namespace MasterData;

/// <summary>The reward of a period for one genesis count.</summary>
public sealed partial class GenesisLoginBonusRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///genesis_bonus/*genesis_bonus.xlsx#ジェネシス数ログイン報酬";

    /// <summary>
    /// Initializers run from top to bottom and name no column, so the property order has to follow
    /// the column order.
    /// </summary>
    public int Id { get; } = row.Int();
    public int GenesisLoginBonusId { get; } = row.Int();
    public int GenesisCount { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();

    /// <summary>
    /// Explicit, because the class already has a constant of this name.
    /// </summary>
    string IMasterData.TableName => TableName;
}
