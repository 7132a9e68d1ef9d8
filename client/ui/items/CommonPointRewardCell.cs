/*
 * Fills one row from a model: the overlay, one of two icons, the points and the rewards in their
 * order. Each Setup switches every slot on or off, so a row filled again keeps no reward of its
 * last model.
 */
namespace Pellox.Common;

/// <summary>A row of rewards for a number of points. Rewards beyond its thumbnails are not shown.</summary>
public sealed class CommonPointRewardCell : InfiniteGridCell
{
    public Text requiredPointText = null!;
    public Node clearOrGetOverlay = null!;
    public Node clearIcon = null!;
    public Node getIcon = null!;
    [Below] public List<CommonPointRewardItemThumbnail> thumbnails = [];

    public void Setup(
        IPointRewardCellModel model, PointRewardIconDisplayType displayType = default, string? overrideRequiredPointTextLocalization = null)
    {
        clearOrGetOverlay.SetActive(model.IsClearOrGet);
        clearIcon.SetActive(displayType == PointRewardIconDisplayType.Clear);
        getIcon.SetActive(displayType == PointRewardIconDisplayType.Get);
        // Null or empty leaves the key that the text already has.
        if (!string.IsNullOrEmpty(overrideRequiredPointTextLocalization))
            requiredPointText.SetLocalizationKey(overrideRequiredPointTextLocalization);
        requiredPointText.Set(model.Point);
        foreach (var (index, slot) in thumbnails.Index())
        {
            // With three slots and two rewards, slots 0 and 1 are filled and slot 2 is hidden. The
            // same test keeps the index within Rewards.
            slot.Node.SetActive(index < model.Rewards.Length);
            if (index < model.Rewards.Length)
                slot.Setup(model.Rewards[index]);
        }
    }
}
