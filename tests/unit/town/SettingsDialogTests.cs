/*
 * Drives the settings dialog through a running game and checks what each tab leaves behind: sound
 * and screen values, the locale, fetched content and requests to the server. The constructor
 * enters the town for each test and begins counting requests to the notification route in edits.
 * The private Open helper starts the dialog at a chosen tab.
 */
using Korvane.Services;
using Pellox.Sound;
using Pellox.Town.Home;

namespace Korvane.Tests;

public sealed class SettingsDialogTests : SessionTest
{
    const string View = "TownHomeMenuOption";
    const string EditRoute = "/api/push_notification/setting/edit";

    int edits;

    public SettingsDialogTests()
    {
        // Counts a request by its route whatever the answer, so a refused edit counts as well.
        Game.Services.Requested += route => edits += route == EditRoute ? 1 : 0;
        Game.GoToTown(Preset.New);
    }

    [Fact]
    public void SoundAndScreenTakeEffectAndOutlastARestart()
    {
        Game.Open(View);
        foreach (var slider in (string[])["bgmVolumeSlider", "renderScaleSlider"])
            Game.Click($"{slider}/minusButton");
        Game.Click(Game.Layer<TownHomeMenuOptionDialogLayer>().tabs.OfType<MenuOptionGraphics>().Single().slider.minusButton);
        Game.Click("@button.on");
        Assert.Equal((99, 1155, .6f, true), InForce());
        Game.Picture();
        Game.Back();

        // The restart makes the second InForce read what was stored instead of what the clicks
        // left in memory.
        Game.Start();
        Game.GoToTitle();
        Assert.Equal((99, 1155, .6f, true), InForce());

        static (int, int, float, bool) InForce() =>
            (SoundManager.Current.GetMainVolume(SoundType.Bgm), Display.PixelWidth, Ornaments.Particles, Tween.FadesOnly);
    }

    [Fact]
    public void AnotherRegionStartsAnewInItsLanguage()
    {
        Open(MenuOptionTabType.Region);
        Game.Click("jpButton");
        // Going back from the question declines it: the dialog stays on top and the region is
        // still world_wide. Only the confirmed second click changes the locale.
        Game.Back();
        Assert.Equal((View, ApplicationRegion.world_wide), (Game.TopViewName, Locale.Current.Region));

        Game.Click("jpButton");
        Game.Click("@dialog_button_ok");
        Game.GoToTitle();
        Assert.Equal(new(LanguageType.japanese, ApplicationRegion.japan), Locale.Current);
    }

    [Fact]
    public void DownloadingEverythingLeavesNothingToFetch()
    {
        Open(MenuOptionTabType.Download);
        Game.Click("downloadAllButton");
        Game.Click("@download.begin");
        Game.WaitFor(() => Game.TopViewName == View && Game.Shows("@settings.fetch.done"));
    }

    [Fact]
    public void TheServerHearsOnlyOfRealChangesAndCannotHoldThePlayer()
    {
        Open(MenuOptionTabType.Notifications);
        // Off and on again ends where it began, so closing the dialog has nothing to send and
        // edits stays 0.
        Game.Click("@button.off");
        Game.Click("@button.on");
        Game.Back();
        Assert.Equal(0, edits);

        Game.Services.Faults.Add($"{EditRoute}=Korvane.Guild.NotFulfillJoinConditionError");
        Open(MenuOptionTabType.Notifications);
        Game.Click("@button.off");
        Game.Back();
        // Closes the report of the refusal. The settings are on top again and the next Back
        // reaches the town, so a failed save does not keep the player inside.
        Game.Click("@dialog_button_back");
        Assert.Equal((1, View), (edits, Game.TopViewName));
        Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);
        Game.TakeProblems();
    }

    [Fact]
    public void ADesktopHasNoTabsForPhones()
    {
        Device.Current.IsDesktop = true;
        Game.Open(View, new MenuOptionProperties { HideTabs = [MenuOptionTabType.Region] });
        var tabs = Game.Layer<TownHomeMenuOptionDialogLayer>().dialog.tabGroup!.Buttons;
        // Region is hidden by the property and the rest by the desktop flag; the remaining buttons
        // keep their own indexes, hence 0 and 2 and not 0 and 1.
        Assert.Equal([0, 2], tabs.Where(tab => tab.Node.ActiveSelf).Select(tab => tab.Index));
    }

    void Open(MenuOptionTabType tab) => Game.Open(View, new MenuOptionProperties { FirstSelectTab = tab });
}
