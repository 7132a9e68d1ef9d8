/*
 * Runs a pretend advertisement on unscaled time. Each frame adds to the elapsed time and Draw
 * brings the gauge, the countdown and the current shot up to date. Close judges by the elapsed
 * time whether it was watched, while End takes whichever ending it is given; both destroy the
 * window and raise Ended.
 */
namespace Pellox.Outside;

public enum VideoEnding { Watched, ClosedEarly, Broken, RewardLate, RewardTooLate }

/// <summary>Plays an advertisement, shot by shot. It is in the state "watched" once the last has been seen.</summary>
public sealed class VideoWindow : Component
{
    public List<Node> shots = [];
    public float secondsPerShot = 3;
    public Gauge progress = null!;
    public Text remainingText = null!;

    /// <summary>The ways in which a developer can make it go wrong.</summary>
    public Node rehearsal = null!;

    float elapsed;
    int shownSeconds;

    public event Action<VideoEnding>? Ended;

    public bool IsWatched => elapsed >= Length;

    float Length => shots.Count * secondsPerShot;

    public void Close() => End(IsWatched ? VideoEnding.Watched : VideoEnding.ClosedEarly);

    public void End(VideoEnding ending)
    {
        Node.Destroy();
        Ended?.Invoke(ending);
    }

    protected override void OnCreated()
    {
        this.SuppressBackKey();
        rehearsal.SetActive(Deployment.IsDevelopment);
        Draw();
    }

    protected override void OnLateUpdate()
    {
        elapsed += Time.UnscaledDelta;
        Draw();
        if (Input.WasPressed(Key.Escape))
            Close();
    }

    void Draw()
    {
        progress.Value = elapsed / Length;
        // Rounded up, so 0 appears only when the whole length has passed, which is also when
        // IsWatched turns true. With three shots of 3 seconds, 4 elapsed seconds leave 5.
        var seconds = (int)MathF.Ceiling(Math.Max(0, Length - elapsed));
        // What follows changes only with the displayed second, so other frames stop here.
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        remainingText.Set(seconds);
        Node.SetState("watched", IsWatched);
        // In that example 4 / 3 gives index 1, the second shot. The cap keeps the last shot on
        // screen after the end.
        var current = Math.Min((int)(elapsed / secondsPerShot), shots.Count - 1);
        for (var index = 0; index < shots.Count; index++)
            shots[index].SetActive(index == current);
    }
}
