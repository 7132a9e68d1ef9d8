namespace Pellox.Town.Home;

/// <summary>The region, and with it the language. A change starts the game anew.</summary>
public sealed class MenuOptionRegion : MenuOptionTabBase
{
    public CommonPushButton jpButton = null!;
    public CommonPushButton enButton = null!;

    public override void Initialize()
    {
        jpButton.OnClickUp.AddListener(() => Ask(ApplicationRegion.japan));
        enButton.OnClickUp.AddListener(() => Ask(ApplicationRegion.world_wide));
    }

    public override void Refresh() =>
        (jpButton.IsOn, enButton.IsOn) = (ApplicationRegion.japan.IsMatchRegion(), ApplicationRegion.world_wide.IsMatchRegion());

    // The click has toggled the card, but the tick belongs to the region in force.
    void Ask(ApplicationRegion region)
    {
        Refresh();
        region.SelectRegionDialog(Restart);
    }

    static void Restart()
    {
        WorldSettings.IsSelectedOptionChangeRegion = true;
        BootstrapDirector.ResetApplication();
    }
}
