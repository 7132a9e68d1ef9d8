/*
 * Loops a caption through fades and dots on unscaled time. OnProgress reveals the bar and picks
 * the wording, which the next update shows. Disabling clears progress, wording and elapsed time,
 * so the next showing starts a new round without the bar.
 */
namespace Pellox.Common;

/// <summary>A caption whose dots count up, and a bar for downloads.</summary>
public sealed class LoadingScreen : Component
{
    static readonly string[] LoadingText = ["LOADING", "LOADING.", "LOADING..", "LOADING..."];
    static readonly string[] DownloadingText = ["DOWNLOADING", "DOWNLOADING.", "DOWNLOADING..", "DOWNLOADING..."];

    public Text text = null!;
    public Node bar = null!;
    public Gauge gauge = null!;
    public float fadeValue = 0.3f;
    public float fadeDuration = 0.7f;
    public float dotAnimationInterval = 0.5f;

    bool isDownloading;
    float elapsed;

    public bool HasProgress => bar.ActiveSelf;

    public void OnProgress(float progress, bool isDownload)
    {
        (gauge.Value, isDownloading) = (progress, isDownload);
        bar.SetActive(true);
    }

    public void DisableText() => text.Node.SetActive(false);

    protected override void OnDisabled()
    {
        (gauge.Value, isDownloading, elapsed) = (0, false, 0);
        bar.SetActive(false);
    }

    // One round: fade in without dots, count the dots, fade out.
    protected override void OnUpdate()
    {
        // Both caption arrays need the same length, since one index serves either.
        var mostDots = LoadingText.Length - 1;
        var round = 2 * fadeDuration + mostDots * dotAnimationInterval;
        elapsed = (elapsed + Time.UnscaledDelta) % round;
        // With the default values a round lasts 2.9 seconds; at 1.0, 0.3 / 0.5 rounds up to one
        // dot. The clamp holds 0 and 3 during the fades.
        var dots = Math.Clamp((int)MathF.Ceiling((elapsed - fadeDuration) / dotAnimationInterval), 0, mostDots);
        text.Value = (isDownloading ? DownloadingText : LoadingText)[dots];
        text.Alpha = float.Lerp(fadeValue, 1, Math.Min(1, Math.Min(elapsed, round - elapsed) / fadeDuration));
    }
}
