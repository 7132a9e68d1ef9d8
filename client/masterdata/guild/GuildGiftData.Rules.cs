/*
 * Derives a gift's period state and its contents.
 */
namespace MasterData;

public sealed partial class GuildGiftData
{
    /// <summary>
    /// A default EndAt counts as having no end date.
    /// </summary>
    public bool HasEndAt => !EndAt.IsDefault();

    public bool IsWithInPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    public IEnumerable<GuildGiftItemData> Items => Tables.GuildGiftItem.Where(row => row.GuildGiftId == Id);
}
