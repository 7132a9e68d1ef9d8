using System.Numerics;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>A complex number for each side.</summary>
readonly record struct Wave(Vector128<double> Real, Vector128<double> Imaginary)
{
    /// <summary>Of each side.</summary>
    public Vector128<double> Power => Real * Real + Imaginary * Imaginary;

    public static Wave operator +(Wave first, Wave second) => new(first.Real + second.Real, first.Imaginary + second.Imaginary);

    public static Wave operator -(Wave first, Wave second) => new(first.Real - second.Real, first.Imaginary - second.Imaginary);

    public static Wave operator *(Wave first, Wave second) => new(
        first.Real * second.Real - first.Imaginary * second.Imaginary, first.Real * second.Imaginary + first.Imaginary * second.Real);

    public static Wave operator *(Wave wave, Complex turn) =>
        wave * new Wave(Vector128.Create(turn.Real), Vector128.Create(turn.Imaginary));
}
