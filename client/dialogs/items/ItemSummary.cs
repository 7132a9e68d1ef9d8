/*
 * Paints the head of an item's sheet and keeps the item's period of use, which the sheets then
 * query through IsWithinPeriod. Setup has to run before that query, as the period is the default
 * until then.
 */
namespace Korvane.Common.Item;

/// <summary>The head of a sheet about one item: its picture, how many the player has, what it is, and when it can be used.</summary>
public sealed class ItemSummary : Component
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text possessionText = null!;
    public NameShort nameShort = null!;
    public Text descriptionText = null!;
    public Node timeLimitRoot = null!;
    public Text useLimitTitle = null!;
    public Text timeLimitText = null!;

    (DateTimeOffset StartAt, DateTimeOffset EndAt) period;

    /// <summary>
    /// A default end means no end. The end itself is already outside: an item that ends at 12:00
    /// cannot be used at 12:00 sharp. The clock is read each time, so the answer can change while
    /// the sheet is open.
    /// </summary>
    public bool IsWithinPeriod => IsStarted && (period.EndAt.IsDefault() || ServerDateTime.Now < period.EndAt);

    bool IsStarted => ServerDateTime.IsValidStartAt(period.StartAt);

    /// <param name="description">In place of the item's own.</param>
    public void Setup(ItemType itemType, int id, string? description = null)
    {
        itemThumbnail.Setup(itemType, id, 0);
        possessionText.Set(itemType.ToPossession(id));
        nameShort.Setup(itemType.ToName(id), activeStar: false);
        descriptionText.Set(description ?? itemType.ToDescription(id));

        // Stored before IsStarted is read below, which would otherwise judge by the period of the
        // previous Setup.
        period = PeriodOf(itemType, id);
        var (title, format, moment) = IsStarted
            ? ("Expires", "UntilDateTimeFormat", period.EndAt)
            : ("Available", "FromDateTimeFormat", period.StartAt);
        timeLimitRoot.SetActive(!moment.IsDefault());
        useLimitTitle.SetLocalizationKey(title);
        timeLimitText.Value = LocalizationText.Format(format, moment.MoveOffset(ServerDateTime.ServerTimeZone));
        // This holds before the start as well as after the end.
        timeLimitRoot.SetState("short", !IsWithinPeriod);
    }

    /// <summary>
    /// A type without a period, such as equipment_fragment, or a missing row gets two default
    /// moments, and so no end.
    /// </summary>
    static (DateTimeOffset, DateTimeOffset) PeriodOf(ItemType itemType, int id) => itemType switch
    {
        ItemType.consumable_item when MasterDataManager.Current.ConsumableItem.FirstOrDefault(id) is { } item => (item.StartAt, item.EndAt),
        ItemType.medal when MasterDataManager.Current.Medal.FirstOrDefault(id) is { } medal => (medal.StartAt, medal.EndAt),
        _ => default,
    };
}
