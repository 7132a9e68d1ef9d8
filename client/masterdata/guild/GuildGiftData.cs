/*
 * Loads one guild gift row in column order. Its contents are separate GuildGiftItemData rows,
 * which Items collects by this Id.
 */
namespace MasterData;

/// <summary>One guild gift (a bundle handed to members).</summary>
public sealed partial class GuildGiftData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*guild.xlsx#グループギフト";

    public int Id { get; } = row.Int();
    public int Priority { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    /// <summary>
    /// May hold the default value, which HasEndAt tests for.
    /// </summary>
    public DateTimeOffset EndAt { get; } = row.Date();
    public int ThumbnailId { get; } = row.Int();
    public bool IsDefault { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
