/*
 * Has the same columns as a campaign bonus except type and region, and its dates come from the
 * sheet.
 */
namespace MasterData;

/// <summary>One comeback bonus.</summary>
public sealed partial class ComebackLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#カムバックログインボーナス";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// Both dates implement ICampaignLoginBonus implicitly, so renaming them breaks the interface.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int Priority { get; } = row.Int();
    public int ResourceId { get; } = row.Int();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
