/*
 * Shows one event's performance as a cell and publishes its id on TownBroker when the play button
 * is pressed. OnUpdateCell stores that id, and the listener added in OnCreated reads it at the
 * moment of the press.
 */
namespace Korvane.Town.Archive;

public sealed record EventLiveDemoModel(int Id, int ThumbnailId, string Title, bool IsUnlocked, bool IsBadge);

public readonly record struct SelectEventLiveDemoMessage(int EventLiveDemoId);

/// <summary>An event's show to be watched again, dimmed until it has been unlocked.</summary>
public sealed class ArchiveEventLiveDemoCell : InfiniteGridCell
{
    public CommonPushButton playButton = null!;
    public CommonBadge badge = null!;
    public Node playIconObject = null!;
    public UITextureLoader thumbnail = null!;
    public ColorAmount thumbnailColor = null!;
    public Text eventLiveName = null!;

    int currentId;

    public void OnUpdateCell(EventLiveDemoModel model)
    {
        (currentId, eventLiveName.Value) = (model.Id, model.Title);
        badge.SetActive(model.IsBadge);
        playIconObject.SetActive(model.IsUnlocked);
        // Both branches set an amount, so a cell that showed a locked performance brightens again
        // for an unlocked one.
        thumbnailColor.SetAmount(model.IsUnlocked ? 1 : thumbnailColor.DefaultAmount);
        thumbnail.Show(PathType.MusicTitleThumbnails, model.ThumbnailId);
    }

    /// <summary>
    /// The message goes out for a locked performance too, so the receiver has to look at the lock.
    /// </summary>
    protected override void OnCreated() =>
        playButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new SelectEventLiveDemoMessage(currentId)));
}
