/*
 * Follows gift links from their arrival to the moment a code is claimed or dropped. A link comes
 * either with the start, by setting OutsideServices.Links before the title is reached, or during
 * play through Open. DynamicLinkManager holds the pending link and the settings keep its code
 * across restarts, so several tests restart to see whether it survives.
 */
using Korvane.Services;
using Pellox.AppConfigurations;
using Pellox.Common;
using Pellox.Outside;

namespace Korvane.Tests;

public sealed class LinkTests : SessionTest
{
    const string Good = "https://korvane.example/gift?id=1&serial=LAMP213";

    /// <summary>
    /// Looked up at each use, so a test that restarts the game does not go on with an earlier
    /// manager.
    /// </summary>
    static DynamicLinkManager Links => ComponentLocator.Get<DynamicLinkManager>();

    [Fact]
    public void LinkThatIsNoGoodEndsAtTheTitle()
    {
        Game.GoToTitle();
        (string Url, string? Words)[] cases =
        [
            ("http://korvane.example/gift?id=1&serial=LAMP213", null),
            ("https://korvane.example/gift?id=1", null),
            ("https://korvane.example/gift?id=one&serial=A", "@SerialPresentDialog-InvalidCode-Message"),
            ("https://korvane.example/gift?id=99&serial=A", "@SerialPresentDialog-InvalidCode-Message"),
            ("https://korvane.example/gift?id=2&serial=HERRING", "@SerialPresentDialog-OutOfTerm-Message"),
            ("https://korvane.example/gift?id=3&serial=AMAMORI", "@SerialPresentDialog-InvalidRegion-Title"),
            ("https://korvane.example/gift?id=1&serial=WRONG", "no such code"),
            ($"https://links.example/?link={Uri.EscapeDataString(Good)}", "needs a troupe"),
        ];
        // Cases without words are dropped in silence: one is not https and one has no serial. The
        // last case wraps a good link inside another, and gets as far as needing a troupe. Each
        // must leave no link pending, or it would affect the next case.
        foreach (var (url, words) in cases)
        {
            Open(url);
            if (words is not null)
            {
                Assert.True(Game.Shows(words), url);
                Game.Back();
            }
            Assert.Equal(("TitleTop", false), (Game.TopViewName, Links.IsExist));
        }
    }

    [Fact]
    public void LinkForAnotherRegionIsOfferedOnceThePlayerIsThere()
    {
        Game.GoToTown();
        Game.Start();
        // Set after the start and before the title, as when the game is launched by the link.
        OutsideServices.Links = new DesktopLinks("https://korvane.example/gift?id=3&serial=AMAMORI");
        Game.GoToTitle();
        // Closes the notice about the other region. The code has to outlive it and the restart
        // that follows the change of region.
        Game.Back();
        Game.GoToTown();
        Game.Open("TownHomeMenuOption");
        Game.Click("@settings.region");
        Game.Click(Scenes.Find<Pellox.Town.Home.MenuOptionRegion>()!.jpButton);
        Game.Click("@dialog_button_ok");
        Game.GoToTitle();
        Assert.Equal("AMAMORI", Links.SerialCode);
    }

    /// <summary>
    /// Escaping turns the equals sign into %3D, so the mask has to recognise the code in both
    /// spellings.
    /// </summary>
    [Fact]
    public void CodeOfALinkIsNotLogged() => Assert.DoesNotContain("LAMP213", Secrets.Mask($"{Good} {Uri.EscapeDataString(Good)}"));

    [Fact]
    public void LinkOutlastsAPurchaseASecondLinkAndTheReboot()
    {
        Game.GoToTown();
        Links.IsPurchaseProcessing = true;
        Open(Good);
        // While a purchase is being processed the link must not open anything over the town. It is
        // taken up once the purchase dialog reports that it has closed.
        Assert.True(Game.Views.IsCurrentHome);
        Broker.Default.Publish(new ClosedPurchaseFinishDialogMessage());
        Game.Settle();
        // A second link arrives while the first is pending. The first one wins, as the code after
        // the reboot shows.
        Open("https://korvane.example/gift?id=4&serial=LASTFERRY");
        Game.Click("@dialog_button_title");
        Game.GoToTitle();
        Assert.Equal(("TitleSerialPresentDialog", "LAMP213"), (Game.TopViewName, Links.SerialCode));
    }

    [Fact]
    public void ClaimForAnotherRegionRestartsThereAndWaitsForItsWorld()
    {
        Game.GoToTitle();
        var home = WorldSettings.CurrentWorldId;
        // Creates a troupe in world 1 and then one at home. Home comes last, so it is in force
        // when the link arrives with the second start.
        foreach (var worldId in new[] { 1, home })
        {
            WorldSettings.Choose(new() { world_id = worldId, player_name = "-" });
            Game.GoToTown(Preset.New);
            Game.Start();
            if (worldId == home)
                OutsideServices.Links = new DesktopLinks(Good);
            Game.GoToTitle();
        }
        // Index 1 picks the second troupe listed, the one in world 1, which belongs to the other
        // region.
        Game.Click("playerNameText", 1);
        Game.Click("@serial.collect");
        Game.Click("@dialog_button_decision");
        Game.Click("@dialog_button_ok");
        Game.GoToTitle();
        // After the restart the region and world have changed, but the claim has not been made:
        // the plain title is on top.
        Assert.Equal(("TitleTop", ApplicationRegion.japan, 1), (Game.TopViewName, Locale.Current.Region, WorldSettings.CurrentWorldId));

        // With no link coming from outside, the code can only come from the settings. Entering the
        // home world leaves it there, and entering world 1 uses it up.
        OutsideServices.Links = new DesktopLinks();
        foreach (var (worldId, isKept) in new[] { (home, true), (1, false) })
        {
            Game.Start();
            Game.GoToTitle();
            WorldSettings.Choose(new() { world_id = worldId, player_name = "-" });
            Game.GoToTown();
            Assert.Equal(isKept, Settings.HasKey(PlayerPrefsKeys.UrlSchemeSerialCode));
        }
        // Single fails unless exactly one player has used a code, and that player must be the one
        // in world 1.
        Game.Services.Game.Edit(game => Assert.Equal(1, game.Players.Single(player => player.UsedCodes.Count > 0).WorldId));
    }

    /// <summary>
    /// Delivers a link to the running game. The cast requires that Links is a DesktopLinks at that
    /// moment.
    /// </summary>
    void Open(string url)
    {
        ((DesktopLinks)OutsideServices.Links).Open(url);
        Game.Settle();
    }
}
