using Korvane.Town.Gacha.Messages;
using Korvane.Town.Gacha.Result;

namespace Korvane.Town.Gacha;

/// <summary>
/// The play at the stage door: the curtain, a knock, a lamp for everybody who waits, and an entrance for the best of them. The light
/// tells the truth: its colour is that of the best frame to come.
/// </summary>
public sealed class GachaResultAnimation : Component
{
    const string GachaTopDisableEventId = nameof(GachaTopDisableEventId);
    const string PlayIconSeEventId = nameof(PlayIconSeEventId);
    const string EntranceEventId = nameof(EntranceEventId);

    public Timeline playableDirector = null!;
    public UIMoviePlayer moviePlayer = null!;
    public GachaEntrance entrance = null!;
    public List<Node> lamps = [];

    /// <summary>Where a draw from the result begins.</summary>
    public float halfWayEffectTime = 3.4f;

    readonly Queue<IGachaExecuteReward> waiting = [];
    string? movieFile;

    /// <summary>Switches the states "rare" and "epic".</summary>
    public static void ShowLook(Node node, GachaAppealEffectType look)
    {
        node.SetState("rare", look == GachaAppealEffectType.rare);
        node.SetState("epic", look == GachaAppealEffectType.epic);
    }

    /// <summary>Ahead of the first draw. A play never waits for it, but goes without.</summary>
    public void FetchMovie() => RawAsset.DownloadIfNeeded(ResourcePaths.Get(PathType.GachaResultMovie), file => movieFile = file);

    public void Play(IGachaExecuteReward[] rewards, bool isHalfWay)
    {
        IGachaExecuteReward[] rising = [.. rewards.OrderBy(reward => reward.EffectType)];
        foreach (var (index, lamp) in lamps.Index())
        {
            lamp.SetActive(index < rising.Length);
            ShowLook(lamp, rising.ElementAtOrDefault(index)?.EffectType ?? default);
        }
        ShowLook(Node, rising.LastOrDefault()?.EffectType ?? default);
        waiting.Clear();
        foreach (var reward in rising.Where(reward => reward == rising[^1] || reward.EffectType >= GachaAppealEffectType.rare))
            waiting.Enqueue(reward);

        Node.SetActive(true);
        entrance.Await(waiting.FirstOrDefault());
        playableDirector.Stop();
        playableDirector.Time = isHalfWay ? halfWayEffectTime : 0;
        playableDirector.Play();
        moviePlayer.Node.SetActive(!isHalfWay && movieFile is not null);
        if (!moviePlayer.Node.ActiveSelf)
            return;
        moviePlayer.SetupPlayer(movieFile, isLoop: false);
        moviePlayer.Play();
    }

    /// <summary>Ends the play wherever it is.</summary>
    public void Skip()
    {
        waiting.Clear();
        CoverTop();
        entrance.Stop();
        playableDirector.Stop();
        Node.SetActive(false);
    }

    protected override void OnCreated()
    {
        entrance.OnEnded.AddListener(PlayNextEntrance);
        Broker.Default.Subscribe<UITimelineMessage>(message =>
        {
            if (message.OwnerObject != playableDirector.Node)
                return;
            if (message.IsMatchUIEvent(GachaTopDisableEventId))
                CoverTop();
            else if (message.IsMatchUIEvent(EntranceEventId))
                PlayNextEntrance();
            else if (message.IsMatchUIEvent(PlayIconSeEventId))
                TownBroker.Current.Publish(new GachaResultIconSeMessage());
        }).AddTo(this);
    }

    void CoverTop()
    {
        moviePlayer.StopMovie();
        moviePlayer.Node.SetActive(false);
        TownBroker.Current.Publish(new GachaTopDisableMessage());
    }

    void PlayNextEntrance()
    {
        if (!waiting.TryDequeue(out var reward))
        {
            playableDirector.Resume();
            return;
        }
        playableDirector.Pause();
        ShowLook(Node, reward.EffectType);
        entrance.Play(reward);
    }
}
