/*
 * Holds two sample arrays and mixes, scales, filters and cuts them in place. The arrays handed in
 * are kept, not copied, so writes through Left, Right, Sides or the indexer all reach the same
 * samples. The public Add methods and Cut end in the private Add, which trims whatever falls
 * outside the target. Amplify by frame and IsSilent do no such trimming and need positions inside
 * the clip.
 */
using System.Numerics;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>A stretch of stereo sound. Everything the studio makes ends up in one.</summary>
sealed class Clip(float[] left, float[] right)
{
    public Clip(int length) : this(new float[length], new float[length]) { }

    public float[] Left => left;
    public float[] Right => right;
    public float[][] Sides => [left, right];
    /// <summary>
    /// The left side speaks for both, so the right one has to be as long. They must also be
    /// separate arrays, or Amplify would scale each sample twice.
    /// </summary>
    public int Length => left.Length;

    /// <summary>Without the silence at its end.</summary>
    public int HeardLength => 1 + Math.Max(left.AsSpan().LastIndexOfAnyExcept(0f), right.AsSpan().LastIndexOfAnyExcept(0f));

    /// <summary>Both sides at once; silence outside.</summary>
    public Vector128<double> this[int frame]
    {
        // Converted by themselves, the numbers would wait for whatever was in their registers before.
        get => (uint)frame < (uint)left.Length ? Vector128.WidenLower(Vector128.Create(left[frame], right[frame], 0, 0)) : default;
        set
        {
            // As uint, -1 becomes 4294967295, so one comparison catches both ends.
            if ((uint)frame >= (uint)left.Length)
                return;
            var both = Vector128.Narrow(value, value);
            (left[frame], right[frame]) = (both[0], both[1]);
        }
    }

    public bool IsSilent(int from, int length)
    {
        // A stretch reaching past the end is shortened to what exists; one starting exactly at the
        // end is empty and counts as silent.
        length = Math.Min(length, Length - from);
        return !left.AsSpan(from, length).ContainsAnyExcept(0f) && !right.AsSpan(from, length).ContainsAnyExcept(0f);
    }

    public void Clear()
    {
        Array.Clear(left);
        Array.Clear(right);
    }

    public void Add(Clip other, int at = 0, double gain = 1)
    {
        Add(other.Left, left, at, gain);
        Add(other.Right, right, at, gain);
    }

    /// <summary>Lays a mono sound down between left (-1) and right (+1).</summary>
    public void Add(ReadOnlySpan<float> mono, int at, double gain = 1, double pan = 0)
    {
        var (toLeft, toRight) = Units.Pan(pan);
        Add(mono, left, at, gain * toLeft);
        Add(mono, right, at, gain * toRight);
    }

    public void Amplify(double gain)
    {
        for (var frame = 0; frame < Length; frame++)
            Amplify(frame, gain);
    }

    public void Amplify(int frame, double gain)
    {
        left[frame] *= (float)gain;
        right[frame] *= (float)gain;
    }

    /// <summary>Runs both sides through these filters.</summary>
    public void Apply(params ReadOnlySpan<Filter> chain)
    {
        // The filters are copied, so the caller's keep their state while these carry theirs from
        // frame to frame. The loop takes them by ref, or Run would change a passing copy and
        // forget the past.
        Span<Filter> filters = [.. chain];
        for (var frame = 0; frame < Length; frame++)
        {
            var both = this[frame];
            foreach (ref var filter in filters)
                both = filter.Run(both);
            this[frame] = both;
        }
    }

    public Clip Cut(int from, int length)
    {
        // A new clip is silent, so whatever lies outside this one stays zero. Cutting from 100
        // adds at -100, which puts frame 100 at 0.
        var cut = new Clip(length);
        cut.Add(this, -from);
        return cut;
    }

    static void Add(ReadOnlySpan<float> from, Span<float> to, int at, double gain)
    {
        // Frames are counted in the source. With 10 frames going into 8 at 3, end is min(10, 5) =
        // 5, so frames 0 to 4 land on 3 to 7. A negative start skips the source's beginning.
        var (frame, end) = (Math.Max(0, -at), Math.Min(from.Length, to.Length - at));
        // Runs only while a whole vector still fits; the loop below adds the remaining frames
        // singly.
        for (; frame <= end - Vector<float>.Count; frame += Vector<float>.Count)
            (new Vector<float>(to[(at + frame)..]) + new Vector<float>(from[frame..]) * (float)gain).CopyTo(to[(at + frame)..]);
        for (; frame < end; frame++)
            to[at + frame] += from[frame] * (float)gain;
    }
}
