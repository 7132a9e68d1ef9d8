using Korvane.Town.LoginBonus;

namespace Pellox.Development;

/// <summary>The panel for a Roll Call whose reward is a plate, with the first such campaign of the game data.</summary>
public sealed class GalleryPlateOfTheDay : Component
{
    public StillLoginBonusTop panel = null!;

    protected override void OnStart()
    {
        ICampaignLoginBonus[] campaigns = MasterDataManager.Current.CampaignLoginBonus;
        var plates =
            from bonus in campaigns
            from reward in bonus.Rewards
            where reward.ItemType == ItemType.still
            select (bonus, reward.Day);
        foreach (var (bonus, day) in plates.Take(1))
            panel.Setup(bonus, day, isClose: true, isSkipAnimation: false);
    }
}
