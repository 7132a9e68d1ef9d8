namespace Pellox.Sound;

/// <summary>A request for music. Times are seconds.</summary>
/// <param name="File">Below <see cref="SoundManager.BasePath"/>.</param>
/// <param name="IsRepeat">Fades out at <paramref name="EndTime"/> and starts anew, apart from the cue's own loop.</param>
public sealed record BgmPlayInfo(
    string File, int Index, int Channel, float Delay, float FadeInTime, float FadeOutTime, float StartTime, float EndTime, bool IsRepeat)
{
    /// <summary>The music after a piece that ends.</summary>
    public BgmPlayInfo? Next { get; init; }
}
