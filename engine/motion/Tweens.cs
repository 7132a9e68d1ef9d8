/*
 * Turns a getter, a setter and an end value into a tween. The typed To overloads differ in how
 * they mix two values, and they all lead to the generic To, which wraps the three in one callback
 * on the share. Progress gives that callback to a ShareTweener, which calls it with the eased
 * share.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Makes tweens. Each has a target, whose destruction ends it. One given a getter reads its start value when it starts; one given a
/// start value shows it at once.
/// </summary>
public static partial class Tweens
{
    /// <summary>Hands the eased share of the way, from 0 to 1, to <paramref name="show"/>.</summary>
    public static Tweener Progress(object? target, float seconds, Action<float> show) => new ShareTweener(target, seconds, show);

    public static Tweener To(object? target, Func<float> get, Action<float> set, float end, float seconds) =>
        To(target, get, set, end, seconds, float.Lerp);

    /// <summary>
    /// The rounded step is added to the whole start, so a large start loses no digits. Halves round
    /// to even: from 10 to 15 at share 0.5 the step 2.5 becomes 2, giving 12.
    /// </summary>
    public static Tweener To(object? target, Func<long> get, Action<long> set, long end, float seconds) =>
        To(target, get, set, end, seconds, static (from, to, share) => from + (long)Math.Round((to - from) * (double)share));

    public static Tweener To(object? target, Func<int> get, Action<int> set, int end, float seconds) =>
        To(target, () => (long)get(), value => set((int)value), end, seconds);

    public static Tweener To(object? target, Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) =>
        To(target, get, set, end, seconds, Vector2.Lerp);

    public static Tweener To(object? target, Func<SKColor> get, Action<SKColor> set, SKColor end, float seconds) =>
        To(target, get, set, end, seconds, Mix);

    public static Tweener FromTo(object? target, float start, float end, float seconds, Action<float> set)
    {
        set(start);
        return To(target, () => start, set, end, seconds);
    }

    /// <summary>Ends the playing tweens of a target.</summary>
    public static void Kill(object target, bool complete = false) => Tweener.KillAllOf(target, complete);

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        Mix(from.Red, to.Red, share), Mix(from.Green, to.Green, share), Mix(from.Blue, to.Blue, share), Mix(from.Alpha, to.Alpha, share));

    /// <summary>
    /// An ease may overshoot: from 0 to 255 at share 1.2 gives 306, which would not fit a byte
    /// unclamped.
    /// </summary>
    static byte Mix(byte from, byte to, float share) => (byte)Math.Clamp(MathF.Round(float.Lerp(from, to, share)), 0, 255);

    static Tweener To<T>(object? target, Func<T> get, Action<T> set, T end, float seconds, Func<T, T, float, T> mix) where T : struct
    {
        T? start = null;
        return Progress(target, seconds, share =>
        {
            // Read once and kept, since get would later return what set wrote. A share of exactly
            // 1 skips the mix, so the end is hit without rounding error.
            start ??= get();
            set(share == 1 ? end : mix(start.Value, end, share));
        });
    }

    sealed class ShareTweener(object? target, float seconds, Action<float> show) : Tweener(target)
    {
        public override float Duration { get; } = Math.Max(0, seconds);

        /// <summary>
        /// Incremental loops add one whole share per pass: 0.25 in pass 2 becomes 2.25, so 0 to 10
        /// shows 22.5.
        /// </summary>
        private protected override void Show(float share, int pass, bool withCallbacks) =>
            show((Curve?.Invoke(share) ?? Ease.At(share)) + (LoopType == LoopType.Incremental ? pass : 0));
    }
}
