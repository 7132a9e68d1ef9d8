/*
 * Reward rows refer to this id, and the Rules part adds what ICampaignLoginBonus needs beyond
 * these columns.
 */
namespace MasterData;

/// <summary>One beginner bonus.</summary>
public sealed partial class BeginnerLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///login_bonus/*beginner.xlsx#初心者ログインボーナス";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Resolved from a text key on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int Priority { get; } = row.Int();
    public int ResourceId { get; } = row.Int();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
