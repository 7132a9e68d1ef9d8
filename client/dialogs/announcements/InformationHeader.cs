namespace Korvane.Common.Information;

/// <summary>An announcement's category, date and title: above its text, and in the board's list.</summary>
public sealed class InformationHeader : Component
{
    static readonly (AnnouncementTag Tag, string Key)[] Categories =
    [
        (AnnouncementTag.Event, "Event"), (AnnouncementTag.Campaign, "Campaign"), (AnnouncementTag.Information, "News"),
        (AnnouncementTag.Important, "Important"), (AnnouncementTag.Update, "Update"),
    ];

    /// <summary>Has a state for each category, named like its text's key in lower case.</summary>
    public Node tag = null!;

    public Text tagText = null!;
    public Text updateTime = null!;
    public Text message = null!;

    /// <summary>An unknown category and an unset date are left out.</summary>
    public void Set(AnnouncementTag category, DateTimeOffset updatedAt, string title)
    {
        tag.SetActive(Enum.IsDefined(category));
        foreach (var (each, key) in Categories)
        {
            tag.SetState(key.ToLowerInvariant(), each == category);
            if (each == category)
                tagText.SetLocalizationKey(key);
        }
        updateTime.SetOrHide(updatedAt.IsDefault() ? null : ServerDateTime.MoveToServerTimeZone(updatedAt));
        message.Value = title;
    }
}
