namespace Korvane.Town.Gacha;

/// <summary>How far it is to the next prize for drawing often.</summary>
public sealed class GachaPoint : Component
{
    public CommonItemTypeThumbnail commonItemTypeThumbnail = null!;
    public Meter currentAndMaxPoint = null!;

    /// <summary>Says that the selected lineup doesn't count.</summary>
    public Node unavailablePointIcon = null!;

    public void Setup(IGachaPointReward? pointReward, bool isExistTreasureChest)
    {
        Node.SetActive(pointReward is not null);
        if (pointReward is null)
            return;
        unavailablePointIcon.SetActive(!isExistTreasureChest);
        commonItemTypeThumbnail.Setup(pointReward.NextItemType, pointReward.NextItemId, 0);
        if (pointReward.IsComplete)
            currentAndMaxPoint.Setup(pointReward.LastPoint, pointReward.LastPoint);
        else
            currentAndMaxPoint.Setup(pointReward.CurrentPoint, pointReward.NextPoint);
    }
}
