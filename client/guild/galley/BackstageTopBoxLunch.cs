/*
 * Shows one supper's icon and rate, which Setup writes, and its time left, which Refresh looks up
 * anew by the id that Setup kept.
 */
using static Pellox.Town.Backstage.BackstageUtility;

namespace Pellox.Town.Backstage;

/// <summary>For how long a supper still works.</summary>
public sealed class BackstageTopBoxLunch : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text rateText = null!;
    public Text timeText = null!;
    public int maxDisplayHours = 100;

    int boxLunchId;

    public void Setup(BackstageBoxLunchData lunch)
    {
        boxLunchId = lunch.Id;
        thumbnail.Setup(ItemType.consumable_item, lunch.ConsumableItemId, 0);
        rateText.Set(lunch.StatusUpRate * 100);
    }

    public void Refresh(DateTimeOffset gaugeAt)
    {
        // A supper that the Galley doesn't hold counts as zero time left, so it turns grey and
        // gets the "none" text.
        var left = Galley.GetBoxLunchOrNull(boxLunchId)?.GetRemainingTime(gaugeAt) ?? TimeSpan.Zero;
        thumbnail.Node.SetState(States.Grey, left == TimeSpan.Zero);
        timeText.SetLive(left == TimeSpan.Zero ? LocalizationText.Get("galley.supper.none") : TimeText(left, maxDisplayHours));
    }
}
