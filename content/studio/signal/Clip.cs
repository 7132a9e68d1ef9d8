namespace Korvane.Studio;

/// <summary>A stretch of stereo sound. Everything the studio makes ends up in one.</summary>
sealed class Clip(float[] left, float[] right)
{
    public Clip(int length) : this(new float[length], new float[length]) { }

    public float[] Left => left;
    public float[] Right => right;
    public float[][] Sides => [left, right];
    public int Length => left.Length;

    public void Add(Clip other, int at = 0, double gain = 1)
    {
        Add(other.Left, left, at, (float)gain);
        Add(other.Right, right, at, (float)gain);
    }

    /// <summary>Lays a mono sound down between left (-1) and right (+1).</summary>
    public void Add(float[] mono, int at, double gain = 1, double pan = 0)
    {
        var (toLeft, toRight) = Units.Pan(pan);
        Add(mono, left, at, (float)(gain * toLeft));
        Add(mono, right, at, (float)(gain * toRight));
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

    /// <summary>Runs both sides through these filters, each from a fresh start.</summary>
    public void Apply(params IEnumerable<Filter> chain)
    {
        foreach (var design in chain)
        {
            foreach (var side in Sides)
            {
                var filter = design;
                foreach (ref var sample in side.AsSpan())
                    sample = (float)filter.Run(sample);
            }
        }
    }

    public Clip Cut(int from, int length)
    {
        var cut = new Clip(length);
        cut.Add(this, -from);
        return cut;
    }

    static void Add(float[] from, float[] to, int at, float gain)
    {
        for (int frame = Math.Max(0, -at), end = Math.Min(from.Length, to.Length - at); frame < end; frame++)
            to[at + frame] += from[frame] * gain;
    }
}
