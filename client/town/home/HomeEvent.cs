using Korvane.Common;
using Korvane.Town.Gacha;
using Pellox.Scenario;

namespace Pellox.Town.Home;

/// <summary>One scheduled story, movie or set of tips. Each way of showing it answers whether a view was opened.</summary>
public sealed class HomeEvent(EventAdvData row, HomeAdventures seen)
{
    const string StoryView = "StoryScenePop";
    const string TipsView = "TutorialTipsDialog";

    public EventAdvData Event => row;

    /// <summary>It has sent the player to its game event.</summary>
    public bool IsGo { get; private set; }

    public bool HasHomeMovie => row.HomeMovieId != 0;

    /// <summary>It has something to show.</summary>
    public bool CanPresent => HasHomeMovie || HasStory || HasTips;

    bool HasStory => row.FileName != "";
    bool HasTips => row.TipsId != 0 && row.Tips.Length > 0;

    public static bool IsOwnView(string viewName) =>
        viewName is StoryView or TipsView or MovieUtility.PlayerViewName or MovieUtility.DownloadViewName;

    public bool Present() => CanPresent && (HasHomeMovie ? PushMovie(mayDownload: true) : HasStory ? PushAdv() : PushTutorialTips(true));

    /// <summary>Opens what follows on one of its views: the tips after a story, the movie after its download.</summary>
    public bool ContinueAfter(string viewName)
    {
        // A story counts as seen with the last page of its tips; one without any would come back for ever.
        if (viewName == StoryView && !HasTips)
            seen.Add(row.Id);
        return viewName switch
        {
            StoryView => PushTutorialTips(isFromHome: true),
            MovieUtility.DownloadViewName => PushMovie(mayDownload: false),
            _ => false,
        };
    }

    public bool PushTutorialTips(bool isFromHome)
    {
        if (!HasTips)
            return false;
        var tips = new HomeAdvTipsProperties { Pages = row.Tips, OnLastPageAction = () => seen.Add(row.Id), IsCommon = !isFromHome };
        // Over the quay nothing else says what they are about.
        if (isFromHome && row.TransitionType == BannerType.raid_event && row.RaidType.ToGameEvent(row.RaidId) is { } gameEvent)
            tips.DialogTitle = gameEvent.Name;
        ViewDirector.Current.Push(TipsView, tips);
        return true;
    }

    /// <summary>Leaves the view on top for the game event that this one announces, if that is on.</summary>
    public void GoEvent()
    {
        if (row.RaidType.ToGameEvent(row.RaidId) is not { IsWithinPeriod: true })
        {
            ViewDirector.Current.ShowLocalizedToast("TutorialTipsDialogLayer-OutOfTermToast");
            return;
        }
        IsGo = true;
        ViewDirector.Current.Replace(
            "TownGameEventTop", new GameEventTopProperties { RaidId = row.RaidId, RaidType = row.RaidType, RaidMode = RaidMode.multi });
    }

    bool PushAdv()
    {
        ViewDirector.Current.Push(
            StoryView, new ScenarioProperties { FileName = ResourcePaths.Format(PathType.AdventureScenario, row.FileName) });
        return true;
    }

    // A movie counts as seen when it plays, or when its row is of no use; not when its download was declined.
    bool PushMovie(bool mayDownload)
    {
        if (MasterDataManager.Current.HomeMovie.FirstOrDefaultWithErrorLog(row.HomeMovieId) is not { } movie || !HasSoundTarget())
        {
            seen.Add(row.Id);
            return false;
        }
        if (RawAsset.GetFileInfo(movie.Path).Exists)
            seen.Add(row.Id);
        else if (!mayDownload)
            return false;
        MovieUtility.PlayHomeMovie(movie, DetailAction());
        return true;
    }

    bool HasSoundTarget() => row.TransitionType != BannerType.announcement || int.TryParse(row.Param1, out _)
        || DataFault.Report<bool>($"不正なお知らせIDです。=> {row.Param1}");

    Action? DetailAction()
    {
        _ = int.TryParse(row.Param1, out var id);
        switch (row.TransitionType)
        {
            case BannerType.announcement:
                return () => CommonInformationComponentLayer.Open(id);
            case BannerType.gacha:
                return () => ViewDirector.Current.Replace("TownGachaTop", new TownGachaTopProperties { MenuId = id });
            case BannerType.external_link:
                return row.Param1 == "" ? null : AskToLeave;
            default:
                Log.Warning($"対応していない遷移種別です => {row.TransitionType}");
                return null;
        }
    }

    void AskToLeave()
    {
        var question = Questions.Confirm("", LocalizationText.Get("HomeMovie-DetailLinkMessage"));
        question.PrimaryButtonAction = () => Browser.OpenUrl(row.Param1);
        question.Push();
    }
}
