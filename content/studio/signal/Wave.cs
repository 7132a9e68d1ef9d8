/*
 * Does the complex arithmetic for Fourier, with the real parts of four numbers in one vector and
 * the imaginary parts in another. A Wave times a Wave multiplies lane by lane, while a Turn
 * rotates all four by the same angle.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>Four complex numbers: one for each side at two times.</summary>
readonly record struct Wave(Vector128<float> Real, Vector128<float> Imaginary)
{
    /// <summary>Of each.</summary>
    public Vector128<float> Power => Real * Real + Imaginary * Imaginary;

    public static Wave operator +(Wave first, Wave second) => new(first.Real + second.Real, first.Imaginary + second.Imaginary);

    public static Wave operator -(Wave first, Wave second) => new(first.Real - second.Real, first.Imaginary - second.Imaginary);

    public static Wave operator *(Wave first, Wave second) => new(
        first.Real * second.Real - first.Imaginary * second.Imaginary, first.Real * second.Imaginary + first.Imaginary * second.Real);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Wave operator *(Wave wave, Turn turn) => new(
        wave.Real * turn.Cosine - wave.Imaginary * turn.Sine, wave.Real * turn.Sine + wave.Imaginary * turn.Cosine);
}

readonly record struct Turn(float Cosine, float Sine)
{
    /// <summary>
    /// The opposite angle, with which JoinOnce undoes the rotation of SplitOnce: (0, -1) becomes
    /// (0, 1).
    /// </summary>
    public Turn Back => new(Cosine, -Sine);
}
