/*
 * Starts the whole client and follows it through the Bootstrap, Title and Town scenes, checking
 * what a restart keeps, forgets or refuses. Tests usually reach the town or title first, then
 * alter files, service data or faults, and start again through Game.Start or
 * BootstrapDirector.ResetApplication. Game drives the views by button and view name, while static
 * state such as Scenes, AppService and WorldSettings shows the outcome.
 */
using Korvane.Services;
using Pellox.AppConfigurations;
using Pellox.Common;
using Thandry.Services.Assets;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class BootTests : SessionTest
{
    [Fact]
    public void ReturningPlayerNeedsOneClickAndNoDownload()
    {
        Game.GoToTown();
        var (device, player) = (AppService.GetDeviceId(), PlayerEntity.PlayerId);
        // The secret key must not stand in its file as readable text.
        Assert.DoesNotContain(AppService.GetSecretKey()!, File.ReadAllText(AuthKeys.GetPath("secretKey", "production")));

        // From here on asset downloads answer 404, so reaching the town again proves that the
        // first visit left all that was needed.
        Game.Services.Faults.Add("/DlcAssets/*=404");
        Game.Start(asksRegion: true);
        Game.GoToTitle();
        Game.Click("tapScreen");
        Assert.Equal(("Town", device, player), (Scenes.Active.Name, AppService.GetDeviceId(), PlayerEntity.PlayerId));
    }

    [Fact]
    public void ChangedTermsStopAReturningPlayerAtTheTitle()
    {
        Game.GoToTown();
        // An accepted policy id of 0 no longer matches the one in force. Single also makes sure
        // that just one account exists.
        Game.Services.Game.Edit(game => game.Accounts.Values.Single().PrivacyPolicyId = 0);
        BootstrapDirector.ResetApplication();
        Game.GoToTitle();
        Game.Click("tapScreen");
        Assert.True(Game.Shows("@terms.changed"));
        // Dismissing the notice does not get round it: the next tap leads to the terms and not to
        // the town.
        Game.Back();
        Game.Click("tapScreen");
        Assert.Equal("TitleTermsConfirm", Game.TopViewName);
    }

    [Fact]
    public void RebootForgetsThePlayerBehindTheCurtain()
    {
        Game.GoToTown();
        BootstrapDirector.ResetApplication();
        // The Bootstrap scene is awaited first, because the curtain may still be up just after the
        // reset and the second wait would then end too early.
        Game.WaitFor(() => Scenes.Active.Name == "Bootstrap");
        Game.WaitFor(() => !CommonOverlayObjects.Create().IsFalled);
        Assert.Equal(("Title", null), (Scenes.Active.Name, EntityRepository.GetOrNull<PlayerEntity>()));
    }

    [Fact]
    public void SignInThatWasGivenUpCanBeTriedAgain()
    {
        Game.GoToTown();
        Game.Start();
        Game.GoToTitle();
        // The suffix 1 limits the fault to one call, so the first sign-in fails and the second tap
        // gets through.
        Game.Services.Faults.Add("/api/player/initialize=Korvane.Guild.NotFulfillJoinConditionError:1");
        Game.Click("tapScreen");
        Game.Click("@dialog_button_back");
        Game.Click("tapScreen");
        Assert.Equal("Town", Scenes.Active.Name);
    }

    [Fact]
    public void WorldOfAnotherRegionBringsItsLanguage()
    {
        Game.GoToTitle();
        WorldSettings.Choose(new() { world_id = 2, player_name = "-" });
        Game.GoToTown(Preset.New);
        BootstrapDirector.ResetApplication();
        Game.GoToTitle();
        Game.Open("TitleServerChangeDialog");
        // World 6 is in force again after the reset, so picking the troupe in world 2 below is a
        // real change of region.
        Assert.Equal(6, WorldSettings.CurrentWorldId);

        Game.Click("rankText");
        Game.Click("@dialog_button_ok");
        Game.GoToTitle();
        Assert.Equal((2, LanguageType.japanese), (WorldSettings.CurrentWorldId, Locale.Current.Language));
        Assert.True(Game.Shows("第5港"));
    }

    [Fact]
    public void DamagedCredentialsAreNeverReplacedUnasked()
    {
        Game.GoToTitle();
        var (device, file) = (AppService.GetDeviceId(), AuthKeys.GetPath("secretKey", "production"));
        // File and spare are both damaged, because an intact spare could stand in for the file.
        File.WriteAllText(file, "damaged");
        File.WriteAllText(SafeFile.SpareOf(file), "damaged");
        StartUntilRefused();
        // Until the player has chosen, the damaged file stays as it was. Only after the confirmed
        // deletion and another start does the device get a new id.
        Assert.Equal("damaged", File.ReadAllText(file));

        Game.Click("@DeletePlayerAbortTask-Initialize");
        Assert.True(Application.IsQuitRequested);
        Game.Start();
        Game.GoToTitle();
        Assert.NotEqual(device, AppService.GetDeviceId());
    }

    [Fact]
    public void GameDataThatCannotBeHadStopsTheStart()
    {
        Game.Services.Faults.Add($"/{ContentNames.ScrambledAssetPrefix}*=404");
        StartUntilRefused();
        Assert.NotEmpty(Game.TakeProblems());
        // More time passes to show that the start stays where it is and does not go on without its
        // data.
        Headless.Run(10);
        Assert.Equal("Bootstrap", Scenes.Active.Name);
        Game.Click("Exit");
        Assert.True(Application.IsQuitRequested);
    }

    [Fact]
    public void LaunchSettingsSurviveAMemberOfTheWrongKind()
    {
        Game.GoToTitle();
        // Members that cannot be read are reported, and the rest still count: "7" becomes 7
        // minutes and "23:30" becomes 23.5 hours. In app_ver, commas and line breaks separate
        // versions, and blanks and empty entries are ignored. So 2.3.1 and 2.4 are on the list,
        // while 9.0 is not and needs an update.
        LaunchInformation.InitAdditionalKeyValues("""
            {"chat":{"open":"x","close":"7","pend":"23:30"},"update-d-interval":[],"app_ver":" 2.3.0,,2. 3.1\n2.4","log":false}
            """);
        Assert.Equal(2, Game.TakeProblems().Count);
        Assert.Equal((7, 23.5), (LaunchInformation.ChatClosedCheckSpanMinutes, LaunchInformation.ChatEndPeakTime.TotalHours));
        Assert.True(LaunchInformation.IsEnabledLogConsole);
        Assert.Equal([false, false, true], new[] { "2.3.1", "2.4", "9.0" }.Select(LaunchInformation.IsForceVersionUpNeeded));

        new UpdateAppTask().AddToTaskQueue();
        Game.Settle();
        Assert.True(Game.Shows("@update.store"));
    }

    [Fact]
    public void BackKeyGoesToTheTopmostThatWantsIt()
    {
        Game.GoToTitle();
        var closed = new List<string>();
        // Registers an overlay that notes its layer's name when the back key closes it.
        Canvas Register(SortingLayer layer)
        {
            var canvas = new Node("Overlay").Add(new Canvas { Layer = layer });
            Broker.Default.Publish(new BackButtonScreenOverlayMessage(canvas, true, canvas, () => closed.Add($"{layer}")));
            return canvas;
        }
        var (top, below) = (Register(SortingLayer.FrontTop), Register(SortingLayer.Background));

        // The key is pressed twice in a row, yet the topmost overlay closes once. While that
        // overlay suppresses the key, a further press is not passed to the one beneath.
        PointerScript.Press(Key.Escape);
        Game.Back();
        Broker.Default.Publish(new BackButtonSuppressMessage(top, true));
        Game.Back();
        Assert.Equal(["FrontTop"], closed);

        top.Node.Destroy();
        Game.Back();
        // With the top overlay gone, the title's own dialog answers before the overlay in the
        // background, which lies below it.
        Assert.True(below.IsAlive() && Game.Shows("@BackKeyDialog-TitleTop-Message"));
    }

    /// <summary>
    /// GoToTitle is no use when the start is refused, so this waits for the dialog and lets it
    /// settle before its buttons are used.
    /// </summary>
    void StartUntilRefused()
    {
        Game.Start();
        Game.WaitFor(() => Game.TopViewName == "CommonDialog");
        Game.Settle();
    }
}
