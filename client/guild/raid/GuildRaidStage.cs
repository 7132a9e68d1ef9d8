namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The water behind the panel, and the camera that goes in for a turn.</summary>
public sealed class GuildRaidStage : Component
{
    /// <summary>Stands in for the movie until that plays.</summary>
    public Node still = null!;

    public UIMoviePlayer moviePlayer = null!;

    /// <summary>Its way in is a section that the start of the pulls cuts short.</summary>
    public Timeline cameraTimeline = null!;

    int movieId;

    public void PlayMovie(int movieResourceId)
    {
        if (movieId == movieResourceId)
            return;
        movieId = movieResourceId;
        RawAsset.DownloadIfNeeded(ResourcePaths.Format(PathType.BattleBgMovie, movieId), file =>
        {
            if (IsDestroyed || file is null)
                return;
            moviePlayer.Node.SetActive(true);
            moviePlayer.SetupPlayer(file, isLoop: true);
            moviePlayer.Play();
        });
    }

    public void Approach() => cameraTimeline.Replay();

    public static void StartBattleCamera() => Broker.Default.Publish(new SkipTimelineMessage());

    public void Withdraw() => cameraTimeline.Reset();

    protected override void OnCreated() => moviePlayer.OnPlay.AddListener(_ =>
    {
        moviePlayer.SetAlpha(isShow: true);
        still.SetActive(false);
    });
}
