using System.Runtime.InteropServices;

namespace Korvane.Engine;

/// <summary>
/// Gives the memory of dead pictures back to the system. The collector does not see their pixels, so it is in no hurry to free them,
/// and glibc keeps what is freed between blocks that are still in use. Left alone, the two grow by hundreds of megabytes.
/// </summary>
static class PixelMemory
{
    const long BytesBetweenSweeps = 96 << 20;

    // Nothing tells when a collection in the background has ended. What it frees later than this goes with the next sweep.
    static readonly TimeSpan CollectionTime = TimeSpan.FromSeconds(1);

    static long taken;

    /// <summary>From any thread.</summary>
    public static void NoteTaken(long bytes) => Interlocked.Add(ref taken, bytes);

    /// <summary>Works on another thread, and only if enough pictures have been made since the last time.</summary>
    public static void SweepIfDue()
    {
        if (Interlocked.Read(ref taken) < BytesBetweenSweeps)
            return;
        Interlocked.Exchange(ref taken, 0);
        _ = Task.Run(Sweep);
    }

    static async Task Sweep()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        await Task.Delay(CollectionTime);
        GC.WaitForPendingFinalizers();
        TrimHeap();
    }

    // Only glibc has this function.
    static unsafe void TrimHeap()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
