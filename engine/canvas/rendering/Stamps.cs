using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Everything that a stamp's pixels depend on, and how they are painted.</summary>
interface ILook
{
    SKSizeI Size { get; }
    bool IsOpaque => false;

    /// <summary>The pixels that cannot be freed while the look is remembered.</summary>
    SKSizeI KeepsAlive => default;

    void Paint(SKCanvas canvas);
}

/// <summary>
/// Pictures painted once for the display's pixels and from then on only copied: surfaces, and sprites at the size they are shown in.
/// Equal looks share one; those unused for longest make room.
/// </summary>
static class Stamps
{
    const long Budget = 384 << 20;

    static readonly List<Stamp> All = [];
    static long bytes;
    static long uses;

    public static bool Fits(SKSizeI size) => BytesOf(size) <= Budget / 4;

    /// <summary>Good until the next one is asked for. Null for a look without pixels.</summary>
    public static SKImage? Of<TLook>(in TLook look) where TLook : struct, ILook, IEquatable<TLook>
    {
        if (!Shelf<TLook>.Stamps.TryGetValue(look, out var stamp) && (stamp = Paint(look)) is null)
            return null;
        stamp.LastUse = ++uses;
        return stamp.Image;
    }

    /// <summary>For a look that will not come back.</summary>
    public static void Drop<TLook>(in TLook look) where TLook : struct, ILook, IEquatable<TLook>
    {
        if (Shelf<TLook>.Stamps.TryGetValue(look, out var stamp) && All.Remove(stamp))
            Free(stamp);
    }

    static Stamp? Paint<TLook>(TLook look) where TLook : struct, ILook, IEquatable<TLook>
    {
        var size = look.Size;
        using var surface = size is { Width: > 0, Height: > 0 } ? Surfaces.InMemory(size, look.IsOpaque) : null;
        if (surface is null)
            return null;
        look.Paint(surface.Canvas);
        PixelMemory.NoteTaken(BytesOf(size));
        var weight = BytesOf(size) + BytesOf(look.KeepsAlive);
        if (bytes + weight > Budget)
            MakeRoom(weight);
        var stamp = new Stamp(surface.Snapshot(), weight, () => Shelf<TLook>.Stamps.Remove(look));
        bytes += stamp.Bytes;
        All.Add(stamp);
        return Shelf<TLook>.Stamps[look] = stamp;
    }

    // A little at a time: freeing takes its time too, and whatever goes may have to be painted again.
    static void MakeRoom(long needed)
    {
        All.Sort(static (a, b) => b.LastUse.CompareTo(a.LastUse));
        for (; All.Count > 0 && bytes > Budget / 32 * 31 - needed; All.RemoveAt(All.Count - 1))
            Free(All[^1]);
    }

    static void Free(Stamp stamp)
    {
        stamp.Forget();
        stamp.Image.Dispose();
        bytes -= stamp.Bytes;
    }

    static long BytesOf(SKSizeI size) => 4L * size.Width * size.Height;

    sealed class Stamp(SKImage image, long bytes, Action forget)
    {
        public SKImage Image => image;
        public long Bytes => bytes;
        public Action Forget => forget;
        public long LastUse { get; set; }
    }

    static class Shelf<TLook> where TLook : struct, IEquatable<TLook>
    {
        public static readonly Dictionary<TLook, Stamp> Stamps = [];
    }
}
