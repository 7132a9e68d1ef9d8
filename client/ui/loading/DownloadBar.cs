/*
 * Shows download progress on a gauge and as text, and swaps the downloading and complete objects
 * when told the state.
 */
using System.Globalization;

namespace Pellox.Common;

/// <summary>How far a download has come, as a bar and a percentage.</summary>
public sealed class DownloadBar : Component
{
    public Gauge progressBar = null!;
    public Text progressText = null!;
    public Node? goDownloading;
    public Node? goComplete;
    public Tween? completeTweenAnimation;

    /// <summary>
    /// Takes a fraction, as the percent format multiplies by 100: 0.1234 shows as 12.34%.
    /// </summary>
    public void UpdateProgress(float progress) =>
        (progressBar.Value, progressText.Value) = (progress, progress.ToString("0.00%", CultureInfo.InvariantCulture));

    public void SetDownloadState(bool isComplete)
    {
        goComplete?.SetActive(isComplete);
        goDownloading?.SetActive(!isComplete);
        if (isComplete)
            completeTweenAnimation?.PlayAnimation();
    }
}
