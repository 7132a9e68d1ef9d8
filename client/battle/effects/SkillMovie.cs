namespace Korvane.Town.Battle;

/// <summary>The cut-in of a performer in the other outfit: a short movie, shown only once it has begun.</summary>
public sealed class SkillMovie : Component
{
    public UIMoviePlayer skillMoviePlayer = null!;

    /// <summary>Brings the picture in.</summary>
    public Tween appearance = null!;

    /// <inheritdoc cref="TimedEffect.mostSpeed"/>
    public float mostSpeed = 2;

    /// <param name="path">A file on the device.</param>
    public void Play(string path)
    {
        Stop();
        Node.SetActive(true);
        skillMoviePlayer.SetupPlayer(path, isLoop: false);
        skillMoviePlayer.SetSpeed(Math.Min(Time.Scale, mostSpeed));
        skillMoviePlayer.Play();
        SeType.SkeletonCutIn.Stack();
    }

    public void Stop() => Node.SetActive(false);

    protected override void OnCreated()
    {
        skillMoviePlayer.OnPlay.AddListener(_ => appearance.PlayAnimation());
        skillMoviePlayer.OnComplete.AddListener(Stop);
    }

    protected override void OnEnabled() => appearance.Rewind();

    protected override void OnDisabled()
    {
        skillMoviePlayer.StopMovie();
        Stop();
    }
}
