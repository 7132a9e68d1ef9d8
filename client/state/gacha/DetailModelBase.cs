namespace Korvane.Town.Gacha;

/// <summary>What the details of all kinds of gacha have in common.</summary>
public abstract class DetailModelBase(IGachaDisplayInfo displayInfo)
{
    public int MenuItemId { get; set; }
    public IGachaDisplayInfo DisplayInfo { get; set; } = displayInfo;
    public IGachaPointReward? PointReward { get; set; }
}
