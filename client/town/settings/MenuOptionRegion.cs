namespace Pellox.Town.Home;

/// <summary>The region, and with it the language. A change starts the game anew.</summary>
public sealed class MenuOptionRegion : MenuOptionTabBase
{
    public CommonPushButton jpButton = null!;
    public CommonPushButton enButton = null!;

    public override void Initialize()
    {
        jpButton.OnClickUp.AddListener(() => ApplicationRegion.japan.SelectRegionDialog(Restart));
        enButton.OnClickUp.AddListener(() => ApplicationRegion.world_wide.SelectRegionDialog(Restart));
    }

    public override void Refresh() =>
        (jpButton.IsOn, enButton.IsOn) = (ApplicationRegion.japan.IsMatchRegion(), ApplicationRegion.world_wide.IsMatchRegion());

    static void Restart()
    {
        WorldSettings.IsSelectedOptionChangeRegion = true;
        BootstrapDirector.ResetApplication();
    }
}
