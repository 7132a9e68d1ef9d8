namespace Pellox.Scenario;

/// <summary>Fetches and plays a scene's movie over the whole screen. However it ends, <see cref="EndMovieMessage"/> follows once.</summary>
public sealed class ScenarioMovie : Component
{
    public UIMoviePlayer player = null!;
    public Node fader = null!;
    public float fadeDuration = .3f;

    /// <summary>Stands for the movie under way, so that a download that ends after its skip starts nothing.</summary>
    object? showing;

    Tweener? fade;

    /// <summary>From the request to the end, the download included.</summary>
    public bool IsMoviePlaying => showing is not null;

    public void PlayMovie(string path)
    {
        var mine = showing = new object();
        RawAsset.DownloadIfNeeded(path, file => RoutineRunner.Run(Start(file, mine), this));
    }

    public void SendFinish()
    {
        if (!IsMoviePlaying)
            return;
        showing = null;
        player.PauseOrResume(true);
        Fade(0).OnComplete(() => fader.SetActive(false));
        Broker.Default.Publish(new EndMovieMessage());
    }

    protected override void OnCreated()
    {
        player.OnPlay.AddListener(_ => Fade(1));
        player.OnComplete.AddListener(SendFinish);
    }

    IEnumerator Start(string? file, object mine)
    {
        yield return Wait.Until(() => IsActiveAndEnabled);
        if (showing != mine)
            yield break;
        if (file is null)
        {
            SendFinish();
            yield break;
        }
        fade?.Kill();
        fader.Alpha = 0;
        fader.SetActive(true);
        player.SetupPlayer(file, isLoop: false);
        player.PauseOrResume(false);
        player.Play();
    }

    Tweener Fade(float alpha)
    {
        fade?.Kill();
        return fade = fader.FadeTo(alpha, fadeDuration);
    }
}
