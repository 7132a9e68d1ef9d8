/*
 * Plays random gestures, moving one finger a frame. Each finger has a slot in taps: a free one is
 * filled by Begin, which presses, and a busy one is carried on by Advance, which moves and finally
 * releases. Meanwhile LogCallBack counts the errors logged, and OnUpdate stops the run when
 * stopErrorCount is reached.
 */
namespace Pellox.Development;

/// <summary>Fingers that tap and drag anywhere through the real input, without patience, until too many errors are logged.</summary>
public sealed class RandomTapPublisher : Component
{
    public int stopErrorCount = 5;
    public float durationMedian = 0.1f;
    /// <summary>
    /// In powers of ten: with a median of 0.1 s and 0.5 here, one deviation reaches from about 0.03
    /// to 0.32 s.
    /// </summary>
    public float durationLog10Sigma = 0.5f;

    /// <summary>As a share of the screen's longer side.</summary>
    public float distanceMedian = 0.01f;

    public float distanceLog10Sigma = 2;

    /// <summary>
    /// One slot for each pointer. A duration of 0, as in the default value, means that the finger
    /// is up.
    /// </summary>
    readonly Tap[] taps = new Tap[Input.Pointers.Length];
    int errorCount;

    public Random Random { get; set; } = new();
    public bool IsPlaying { get; private set; }

    public void Play()
    {
        // A run that was stopped can leave gestures half done in their slots; without clearing,
        // their fingers would go on without a press.
        Array.Clear(taps);
        (errorCount, IsPlaying) = (0, true);
    }

    public void Stop()
    {
        if (IsPlaying)
            Input.Cancel();
        IsPlaying = false;
    }

    protected override void OnCreated() => Log.Written += LogCallBack;

    /// <summary>
    /// The event outlives this component and would go on calling it, and keep it in memory.
    /// </summary>
    protected override void OnDestroyed() => Log.Written -= LogCallBack;

    protected override void OnUpdate()
    {
        // Checked before the finger's turn, so that nothing is pressed in the frame that stops the
        // run.
        if (IsPlaying && errorCount >= stopErrorCount)
        {
            Stop();
            Log.Warning($"エラー回数が{stopErrorCount}回を越えたのでRandomTapPublisherを停止します");
        }
        // The input reads one press or release a frame, so the fingers take turns.
        var finger = Input.IsMultiTouchEnabled ? (int)(Time.Frame % taps.Length) : 0;
        if (IsPlaying)
            taps[finger] = taps[finger].Duration > 0 ? Advance(taps[finger], finger) : Begin(finger);
    }

    static Tap Advance(Tap tap, int finger)
    {
        // Held at 1, so a late frame still ends the drag exactly at DragTo. The default value
        // returned after the release frees the slot.
        var progress = Math.Min(1, (float)(Time.Unscaled - tap.Start) / tap.Duration);
        var position = Vector2.Lerp(tap.DragFrom, tap.DragTo, progress);
        if (progress < 1)
        {
            Input.Move(position, finger);
            return tap;
        }
        Input.Release(position, finger);
        return default;
    }

    Tap Begin(int finger)
    {
        // Shifts the draw from 0..1 to -0.5..0.5, as positions are measured from the centre: at a
        // width of 1920, x lies between -960 and 960.
        var from = (new Vector2(Random.NextSingle(), Random.NextSingle()) - new Vector2(0.5f)) * Display.Size;
        // Where nothing is hit, or a control to be ignored, no press is made; the slot stays free
        // and the finger tries elsewhere on its next turn.
        if (PointerEvents.Pick(from) is not { } hit || RandomPlayer.IsIgnored(hit))
            return default;
        var (sin, cos) = MathF.SinCos(Random.NextSingle() * MathF.Tau);
        // Capped at one screen width, since so wide a spread often draws more. The median of 0.01
        // is about 19 at a width of 1920.
        var length = Math.Min(1, LogNormal(distanceMedian, distanceLog10Sigma)) * Display.Width;
        Input.Press(from, finger);
        return new(from, from + length * new Vector2(cos, sin), Time.Unscaled, LogNormal(durationMedian, durationLog10Sigma));
    }

    // Box and Muller. The first draw lies above 0, whose logarithm would make a gesture endless.
    float LogNormal(float median, float log10Sigma) => median * MathF.Pow(
        10, log10Sigma * MathF.Sqrt(-2 * MathF.Log(1 - Random.NextSingle())) * MathF.Sin(MathF.Tau * Random.NextSingle()));

    void LogCallBack(LogEntry entry)
    {
        // Interlocked keeps the count right even if several threads log at once.
        if (IsPlaying && entry.Level == LogLevel.Error)
            Interlocked.Increment(ref errorCount);
    }

    readonly record struct Tap(Vector2 DragFrom, Vector2 DragTo, double Start, float Duration);
}
