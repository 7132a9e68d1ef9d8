using System.Runtime.InteropServices;

namespace Korvane.Painter;

static class Memory
{
    const int TrimThreshold = -1,
        MapThreshold = -3,
        Megabyte = 1 << 20;

    /// <summary>
    /// Lets a picture be painted where an earlier one was. Left to itself, Linux takes back the pages of each and clears new ones for the
    /// next, which is a quarter of the work.
    /// </summary>
    public static void Keep() => Set(512 * Megabyte);

    /// <summary>From now on, each thread's memory goes back to the system with the next picture that is freed there.</summary>
    public static void GiveBack() => Set(Megabyte);

    static void Set(int most)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = mallopt(MapThreshold, 32 * Megabyte);
            _ = mallopt(TrimThreshold, most);
        }
        catch (TypeLoadException)
        {
            // Some systems have another allocator, and paint a little slower.
        }
    }

    [DllImport("libc")]
    static extern int mallopt(int option, int value);
}
