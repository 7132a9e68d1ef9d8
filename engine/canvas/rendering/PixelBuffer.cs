using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Memory that is written to and drawn from in turns, without the copy that a snapshot would make.
/// Not for a GPU, which would keep the first picture.
/// </summary>
sealed unsafe class PixelBuffer : IDisposable
{
    public PixelBuffer(SKImageInfo info)
    {
        Info = info;
        Pixels = (uint*)NativeMemory.AllocZeroed((nuint)info.BytesSize64);
        Image = SKImage.FromPixels(info, (nint)Pixels);
    }

    public SKImageInfo Info { get; }
    public uint* Pixels { get; }
    public SKImage Image { get; }

    public SKSurface CreateSurface() => SKSurface.Create(Info, (nint)Pixels);

    public void Dispose()
    {
        Image.Dispose();
        NativeMemory.Free(Pixels);
    }
}
