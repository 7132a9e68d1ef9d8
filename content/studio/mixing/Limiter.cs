/*
 * Finds the frames whose peak passes the ceiling, lowers the allowed gain around each of them, and
 * smooths that curve with a running mean while applying it.
 */
namespace Korvane.Studio;

static class Limiter
{
    /// <summary>It turns down over 15 ms and up again as slowly, so that nothing pumps.</summary>
    const int Reach = 660;

    /// <summary>Holds the true peak under the ceiling.</summary>
    public static void Hold(Clip clip, double ceilingDecibels)
    {
        var (ceiling, peaks) = (Gain(ceilingDecibels), Loudness.Peaks(clip));
        if (peaks.Max() <= ceiling)
            return;

        var allowed = new float[clip.Length];
        Array.Fill(allowed, 1);
        for (var peak = 0; peak < peaks.Length; peak++)
        {
            if (peaks[peak] <= ceiling)
                continue;
            var needed = (float)(ceiling / peaks[peak]);
            // A frame keeps the lowest gain asked of it. The mean below spans the same width, so
            // at a peak it cannot exceed what that peak needs.
            foreach (ref var gain in allowed.AsSpan(Math.Max(0, peak - Reach)..Math.Min(allowed.Length, peak + Reach + 1)))
                gain = Math.Min(gain, needed);
        }

        // One value short of the 1321 in a window: the loop adds the newest before dividing and
        // drops the oldest afterwards.
        var sum = Enumerable.Range(-Reach, 2 * Reach).Sum(AllowedAt);
        for (var frame = 0; frame < clip.Length; frame++)
        {
            sum += AllowedAt(frame + Reach);
            clip.Amplify(frame, sum / (2 * Reach + 1));
            sum -= AllowedAt(frame - Reach);
        }

        double AllowedAt(int frame) => allowed[Math.Clamp(frame, 0, allowed.Length - 1)];
    }
}
