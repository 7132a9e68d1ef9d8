using Pellox.Town.Home;
using Korvane.Services;
using Pellox.AppConfigurations;
using Pellox.Title;

namespace Korvane.Tour;

// The ways to the places where stops begin.
public sealed partial class GameSession
{
    ApplicationRegion Region => Language == "ja" ? ApplicationRegion.japan : ApplicationRegion.world_wide;

    /// <summary>Waits, after a start or a reboot, until the title's opening is over.</summary>
    public void GoToTitle()
    {
        if (!IsStarted)
            Start();
        WaitFor(() => Scenes.Find<TitleEffector>() is { IsCompleted: true } && Input.IsEnabled, "the title");
        Settle();
    }

    /// <summary>Signs in, as somebody who has agreed to the terms, and waits for the Town to come to rest.</summary>
    public void GoToTown()
    {
        SignIn();
        WaitForTown();
    }

    /// <summary>Goes to the title and clicks it.</summary>
    public void SignIn()
    {
        GoToTitle();
        Services.Game.Edit(game => game.AccountOf(AppService.GetDeviceId()!).AgreeToLatest());
        Layer<TitleTopLayer>().Properties.IsViewedServerChange = true;
        Press(Find("tapScreen"));
    }

    /// <summary>After the click on the title: says yes if it is asked about downloads.</summary>
    public void WaitForTown()
    {
        WaitForGreeting();
        while (IsGreeting)
        {
            Back();
            WaitForGreeting();
        }
    }

    /// <summary>Like <see cref="WaitForTown"/>, but stops at the next view that the home screen opens by itself.</summary>
    public void WaitForGreeting()
    {
        WaitFor(() => Scenes.Active.Name == Names.Scenes.Town || IsAskingForDownload, "the Town");
        if (IsAskingForDownload)
            Click("@download.begin");
        WaitFor(() => Scenes.Active.Name == Names.Scenes.Town, "the Town");
        WaitFor(() => TopViewName is not null && (TopViewName != Views.HomeViewName || !IsGreeting), "the home screen");
        Settle();
    }

    bool IsGreeting => Views.Views is [var home, ..] && home.Properties.As<HomeProperties>().CurrentStep != HomeStartStep.None;

    bool IsAskingForDownload => TopViewName == "CommonDownload" && !IsBusy
        && Layer<CommonDownloadLayer>().dialog.dialog.DialogState == DialogState.Opened;
}
