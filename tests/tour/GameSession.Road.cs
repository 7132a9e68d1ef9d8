using Korvane.Common;
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using Pellox.AppConfigurations;
using Pellox.Title;
using Pellox.Town.Home;

namespace Korvane.Tour;

// The ways to the places where stops begin.
public sealed partial class GameSession
{
    int roads;

    /// <summary>Off, the player has met every Deep-Sea Guest, so that no cut-in covers the contests.</summary>
    public bool MeetsGuests { get; set; }

    /// <summary>The title's opening is over, and no reboot has begun.</summary>
    public bool IsAtTitle => Scenes.Find<TitleEffector>() is { IsCompleted: true } && Input.IsEnabled;

    /// <summary>Within <see cref="GoToTitle"/> or <see cref="GoToTown"/>, which are the same for all stops.</summary>
    internal bool IsOnTheRoad => roads > 0;

    /// <summary>As <see cref="GoToTown"/> found them.</summary>
    internal string[]? HoldsAtHome { get; private set; }

    ApplicationRegion Region => Language == "ja" ? ApplicationRegion.japan : ApplicationRegion.world_wide;

    bool IsGreeting => Views.Views is [var home, ..] && home.Properties.As<HomeProperties>().CurrentStep != HomeStartStep.None;

    bool IsAskingForDownload => TopViewName == "CommonDownload" && !IsBusy
        && Layer<CommonDownloadLayer>().dialog.dialog.DialogState == DialogState.Opened;

    /// <summary>Starts the client if need be, and waits for the title.</summary>
    public void GoToTitle() => Travel(() =>
    {
        if (!IsStarted)
            Start();
        WaitFor(() => IsAtTitle, "the title");
        Settle();
    });

    /// <summary>All the way to the home screen, with its greetings put away.</summary>
    /// <inheritdoc cref="SignIn"/>
    public void GoToTown(Preset? player = null) => Travel(() =>
    {
        SignIn(player);
        WaitForTown();
        HoldsAtHome = [.. Hold.Open.Select(hold => hold.ToString())];
    });

    /// <summary>
    /// Goes to the title and clicks it, as somebody who has seen the worlds, agreed to the terms and has the Town's downloads. They have
    /// seen the stories too.
    /// </summary>
    /// <param name="player">Who signs in if the world knows no player yet; by default one who is six weeks in.</param>
    public void SignIn(Preset? player = null, bool hasSeenStories = true)
    {
        GoToTitle();
        Services.Game.Preset = player ?? Services.Game.Preset ?? Preset.Mid;
        Services.Game.Edit(game => game.AccountOf(AppService.GetDeviceId()!).AgreeToLatest());
        foreach (var story in MasterDataManager.Current.EventAdv.Where(row => hasSeenStories && row.HomeMovieId == 0))
            HomeAdventures.Load().Add(story.Id);
        Deployment.HasPresetPlayer = true;
        PlaceDownloads();
        Press(Find("tapScreen"));
    }

    /// <summary>After the click on the title: says yes to downloads, and closes whatever the home screen opens by itself.</summary>
    public void WaitForTown()
    {
        if (!MeetsGuests)
            Array.ForEach(MasterDataManager.Current.RaidBoss, boss => RaidBossEncount.MarkAsAnnounced(boss.Id));
        CloseGreetings();
        while (WaitForPresenter() is { } presenter)
            Click(presenter.closeButton);
        // What Roll Call has sent would stand in the first pictures.
        Scenes.Find<CommonItemToast>()?.ForceClear();
    }

    /// <summary>The report, rank or offer that is shown or about to be, once it can be closed; none if none is due.</summary>
    public Presenter? WaitForPresenter()
    {
        var presenters = Scenes.FindAll<Presenter>();
        if (!presenters.Exists(one => one is { IsShow: true } or ResumeResult { IsWaitUntilShow: true } or RankUp { IsStandbyShow: true }
            or Hotdeal { IsStandby: true }))
            return null;
        WaitFor(() => presenters.Exists(one => one.CanClose && !one.timeline.IsPlaying), "a presentation");
        Settle();
        return presenters.Find(one => one.IsShow);
    }

    /// <summary>Like <see cref="WaitForTown"/>, but leaves what comes over the home screen afterwards.</summary>
    public void CloseGreetings()
    {
        for (WaitForGreeting(); IsGreeting; WaitForGreeting())
        {
            if (Queue.HasFailureTask())
                throw Stuck("A request of the home screen has failed");
            // Whoever enters there has to be seen to the end.
            if (TopViewName == OpenUnitAvatar.ViewName)
                Back();
            else
                Views.Close(Views.TopView!);
            Settle();
        }
    }

    /// <summary>Like <see cref="WaitForTown"/>, but stops at the next view that the home screen opens by itself.</summary>
    public void WaitForGreeting()
    {
        WaitFor(() => Scenes.Active.Name == Names.Scenes.Town || IsAskingForDownload, "the Town");
        if (IsAskingForDownload)
        {
            Settle();
            Press(Find("@download.begin"));
        }
        WaitFor(() => Scenes.Active.Name == Names.Scenes.Town, "the Town");
        WaitFor(() => TopViewName is not null && (TopViewName != Views.HomeViewName || !IsGreeting), "the home screen");
        Settle();
    }

    void Travel(Action road)
    {
        roads++;
        try
        {
            road();
        }
        finally
        {
            roads--;
        }
    }

    // Only what the title would fetch: whatever a screen needs beyond that, it must still fetch itself.
    void PlaceDownloads()
    {
        foreach (var file in DlcUtility.CheckDlc(DlcRequiredTimingType.Title).Files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file.DeviceDataPath)!);
            File.Copy(Path.Combine(serverFolder, file.DownloadPath), file.DeviceDataPath, overwrite: true);
        }
    }
}
