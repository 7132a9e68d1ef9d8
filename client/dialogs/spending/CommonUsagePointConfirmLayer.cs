/*
 * Shows amounts and points that the caller has already worked out, one UsagePointParts for each
 * currency, and adds up the points for the total. The layer fills both parts before it opens the
 * dialog.
 */
namespace Korvane.Common;

/// <summary>What the player has spent in a campaign, and the points that it earned.</summary>
public sealed class CommonUsagePointConfirmLayer : ViewLayer<UsagePointConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public UsagePointParts himeParts = null!;
    public UsagePointParts oshiParts = null!;
    public Text totalText = null!;

    protected override void OnLayerAppearOnce()
    {
        himeParts.Setup(ItemType.hime, Properties.HimeUsageCount, Properties.HimeUsagePoint);
        oshiParts.Setup(ItemType.oshi, Properties.OshiUsageCount, Properties.OshiUsagePoint);
        // Widened before the addition, as two int values can exceed the int range: 2,000,000,000
        // twice gives 4,000,000,000 here, not a negative number.
        totalText.Set((long)Properties.HimeUsagePoint + Properties.OshiUsagePoint);
        this.OpenUntilClosed(dialog);
    }
}

public sealed class UsagePointParts : Component
{
    public CommonItemIcon icon = null!;
    public Text countText = null!;
    public Text pointText = null!;

    public void Setup(ItemType itemType, int usageCount, int usagePoint)
    {
        icon.Setup(itemType, 0);
        countText.Format(itemType.ToName(0), usageCount);
        pointText.Set(usagePoint);
    }
}
