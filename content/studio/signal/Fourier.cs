using System.Collections.Concurrent;
using System.Numerics;

namespace Korvane.Studio;

static class Fourier
{
    static readonly ConcurrentDictionary<int, Complex[]> Turns = new();

    /// <summary>Puts a sound into a space or a wooden body. Two blocks share one transform: one real, one imaginary.</summary>
    public static float[] Convolve(float[] sound, float[] response)
    {
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(2048, response.Length * 2));
        var step = size - response.Length + 1;
        var (shape, block, result) = (new Complex[size], new Complex[size], new float[sound.Length]);
        foreach (var (index, value) in response.Index())
            shape[index] = value;
        Transform(shape);

        for (var start = 0; start < sound.Length; start += 2 * step)
        {
            if (!sound.AsSpan(start, Math.Min(2 * step, sound.Length - start)).ContainsAnyExcept(0f))
                continue;
            Array.Clear(block);
            for (var i = 0; i < step; i++)
                block[i] = new(SampleAt(sound, start + i), SampleAt(sound, start + step + i));
            Transform(block);

            // The way back is the way there, between two conjugations.
            for (var i = 0; i < size; i++)
                block[i] = Complex.Conjugate(Multiply(block[i], shape[i]));
            Transform(block);
            for (var i = 0; i < size && start + i < result.Length; i++)
            {
                result[start + i] += (float)(block[i].Real / size);
                if (start + step + i < result.Length)
                    result[start + step + i] -= (float)(block[i].Imaginary / size);
            }
        }
        return result;
    }

    /// <summary>The power of both sides around one moment, in steps of rate / <paramref name="size"/> hertz.</summary>
    public static double[] Spectrum(Clip clip, int at, int size)
    {
        var block = new Complex[size];
        for (var i = 0; i < size; i++)
        {
            var frame = at + i - size / 2;
            block[i] = new Complex(SampleAt(clip.Left, frame), SampleAt(clip.Right, frame)) * (.5 - .5 * Math.Cos(Math.Tau * i / size));
        }
        Transform(block);
        var power = new double[size / 2];
        for (var i = 1; i < power.Length; i++)
            power[i] = (Power(block[i]) + Power(block[size - i])) * 4 / ((double)size * size);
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

    static void Transform(Complex[] values)
    {
        var size = values.Length;
        for (int i = 1, mirrored = 0; i < size; i++)
        {
            var bit = size >> 1;
            for (; (mirrored & bit) != 0; bit >>= 1)
                mirrored ^= bit;
            mirrored ^= bit;
            if (i < mirrored)
                (values[i], values[mirrored]) = (values[mirrored], values[i]);
        }

        var turns = Turns.GetOrAdd(
            size, static size => [.. Enumerable.Range(0, size / 2).Select(i => Complex.FromPolarCoordinates(1, -Math.Tau * i / size))]);
        for (var half = 1; half < size; half *= 2)
        {
            for (int start = 0, stride = size / (2 * half); start < size; start += 2 * half)
            {
                for (var i = 0; i < half; i++)
                {
                    var (even, odd) = (values[start + i], Multiply(values[start + i + half], turns[i * stride]));
                    values[start + i] = even + odd;
                    values[start + i + half] = even - odd;
                }
            }
        }
    }

    static float SampleAt(float[] sound, int frame) => (uint)frame < sound.Length ? sound[frame] : 0;

    static double Power(Complex value) => value.Real * value.Real + value.Imaginary * value.Imaginary;

    static Complex Multiply(Complex first, Complex second) => new(
        first.Real * second.Real - first.Imaginary * second.Imaginary, first.Real * second.Imaginary + first.Imaginary * second.Real);
}
