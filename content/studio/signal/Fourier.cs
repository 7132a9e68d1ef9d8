using System.Buffers;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

static class Fourier
{
    /// <summary>So many waves stay close to the processor while all that is left to do to them is done.</summary>
    const int NearSize = 1024;

    /// <summary>Of half a circle, by the logarithm of their number.</summary>
    static readonly Lazy<Turn[]>[] Turns =
    [
        .. Enumerable.Range(0, 30).Select(power => new Lazy<Turn[]>(() =>
            [.. Enumerable.Range(0, 1 << power).Select(i => -Math.PI * i / (1 << power)).Select(angle =>
                new Turn((float)Math.Cos(angle), (float)Math.Sin(angle)))])),
    ];

    /// <summary>
    /// Puts a sound into a space or a wooden body, which may answer each side in its own way. Four blocks share one transform: two real,
    /// two imaginary. The last ones come first, since each rings on over those behind it.
    /// </summary>
    public static void Convolve(Clip sound, Clip response)
    {
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)(response.Length + Math.Clamp(sound.Length / 4, 1, 3 * response.Length)));
        var (step, borrowed) = (size - response.Length + 1, ArrayPool<Wave>.Shared.Rent(2 * size));
        var shape = borrowed.AsSpan(0, size);
        var block = borrowed.AsSpan(size, size);
        shape.Clear();
        for (var i = 0; i < response.Length; i++)
            shape[i] = new(Vector128.Narrow(response[i], response[i]) / size, default);
        Split(shape);

        for (var start = sound.Length / (4 * step) * 4 * step; start >= 0; start -= 4 * step)
        {
            if (sound.IsSilent(start, 4 * step))
                continue;
            block[step..].Clear();
            for (int i = 0, at = start; i < step; i++, at++)
            {
                block[i] = new(
                    Vector128.Narrow(sound[at], sound[at + step]), Vector128.Narrow(sound[at + 2 * step], sound[at + 3 * step]));
            }
            foreach (var side in sound.Sides)
                side.AsSpan(start, Math.Min(4 * step, side.Length - start)).Clear();
            Split(block);
            for (var i = 0; i < size; i++)
                block[i] *= shape[i];
            Join(block);
            for (int i = 0, at = start; i < size; i++, at++)
            {
                sound[at] += Vector128.WidenLower(block[i].Real);
                sound[at + step] += Vector128.WidenUpper(block[i].Real);
                sound[at + 2 * step] += Vector128.WidenLower(block[i].Imaginary);
                sound[at + 3 * step] += Vector128.WidenUpper(block[i].Imaginary);
            }
        }
        ArrayPool<Wave>.Shared.Return(borrowed);
    }

    /// <summary>The power of both sides around one moment, in steps of rate / <paramref name="size"/> hertz.</summary>
    public static double[] Spectrum(Clip clip, int at, int size)
    {
        var (half, turns) = (size / 2, TurnsOf(size));
        var (power, borrowed) = (new double[half], ArrayPool<Wave>.Shared.Rent(half));
        var block = borrowed.AsSpan(0, half);

        // The first step of the transform parts the even pitches from the odd ones, which then share the second.
        for (var i = 0; i < half; i++)
        {
            var (first, second) = (clip[at + i - half] * (.5 - .5 * turns[i].Cosine), clip[at + i] * (.5 + .5 * turns[i].Cosine));
            var odd = first - second;
            block[i] = new(Vector128.Narrow(first + second, odd * turns[i].Cosine), Vector128.Narrow(default, odd * turns[i].Sine));
        }
        Split(block);
        for (int i = 0, place = 0; i < half; i += 2, place = Next(place, half))
        {
            var squares = block[place].Power * (8f / size / size);
            (power[i], power[i + 1]) = (squares[0] + squares[1], squares[2] + squares[3]);
        }
        ArrayPool<Wave>.Shared.Return(borrowed);
        return power;
    }

    /// <summary>The power in 24 thirds of an octave from 110 hertz, at one moment.</summary>
    public static double[] Thirds(Clip clip, int at)
    {
        const int Size = 4096;
        var (power, thirds) = (Spectrum(clip, at, Size), new double[24]);
        for (var i = 11; i < power.Length; i++)
            thirds[(int)(3 * Math.Log2(i * (double)Rate / Size / 110))] += power[i];
        return thirds;
    }

    /// <summary>From a sound to its pitches, which end up in the order of <see cref="Next"/>.</summary>
    static void Split(Span<Wave> waves)
    {
        if (waves.Length > NearSize)
        {
            SplitOnce(waves, TurnsOf(waves.Length));
            Split(waves[..(waves.Length / 2)]);
            Split(waves[(waves.Length / 2)..]);
            return;
        }
        for (var size = waves.Length; size > 1; size /= 2)
        {
            var turns = TurnsOf(size);
            for (var start = 0; start < waves.Length; start += size)
                SplitOnce(waves.Slice(start, size), turns);
        }
    }

    /// <summary>The way back, but for a factor of their number.</summary>
    static void Join(Span<Wave> waves)
    {
        if (waves.Length > NearSize)
        {
            Join(waves[..(waves.Length / 2)]);
            Join(waves[(waves.Length / 2)..]);
            JoinOnce(waves, TurnsOf(waves.Length));
            return;
        }
        for (var size = 2; size <= waves.Length; size *= 2)
        {
            var turns = TurnsOf(size);
            for (var start = 0; start < waves.Length; start += size)
                JoinOnce(waves.Slice(start, size), turns);
        }
    }

    static void SplitOnce(Span<Wave> waves, ReadOnlySpan<Turn> turns)
    {
        var first = waves[..turns.Length];
        var second = waves[turns.Length..];
        for (var i = 0; i < turns.Length; i++)
            (first[i], second[i]) = (first[i] + second[i], (first[i] - second[i]) * turns[i]);
    }

    static void JoinOnce(Span<Wave> waves, ReadOnlySpan<Turn> turns)
    {
        var first = waves[..turns.Length];
        var second = waves[turns.Length..];
        for (var i = 0; i < turns.Length; i++)
        {
            var turned = second[i] * turns[i].Back;
            (first[i], second[i]) = (first[i] + turned, first[i] - turned);
        }
    }

    static Turn[] TurnsOf(int size) => Turns[BitOperations.Log2((uint)size) - 1].Value;

    /// <summary>The place of the next higher pitch: one more, with its bits mirrored.</summary>
    static int Next(int place, int size)
    {
        var bit = size >> 1;
        for (; (place & bit) != 0; bit >>= 1)
            place ^= bit;
        return place ^ bit;
    }
}
