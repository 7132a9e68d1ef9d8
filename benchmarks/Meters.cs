using System.Runtime.InteropServices;

namespace Korvane.Benchmarks;

/// <summary>What the system knows of this process. Only Linux tells it exactly; elsewhere the clock and the working set stand in.</summary>
static class Meters
{
    const int ThreadClock = 3;

    /// <summary>The time that this thread has had the processor, which other programs do not lengthen.</summary>
    public static double ThreadMilliseconds => OperatingSystem.IsLinux() && clock_gettime(ThreadClock, out var time) == 0
        ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
        : TimeProvider.System.GetElapsedTime(0).TotalMilliseconds;

    public static double ThreadMillisecondsOf(Action work)
    {
        var start = ThreadMilliseconds;
        work();
        return ThreadMilliseconds - start;
    }

    /// <summary>In megabytes, once all that is dead has gone. Pictures are most of the native part.</summary>
    public static (double Managed, double Native) LiveMemory()
    {
        var managed = GC.GetTotalMemory(forceFullCollection: true);
        var native = OperatingSystem.IsLinux() && mallinfo2() is var heap ? heap.InArenas + heap.Mapped : Environment.WorkingSet - managed;
        return (managed / 1e6, native / 1e6);
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);

    [DllImport("libc")]
    static extern HeapInfo mallinfo2();

    readonly record struct TimeSpec(long Seconds, long Nanoseconds);

    [StructLayout(LayoutKind.Explicit, Size = 80)]
    struct HeapInfo
    {
        [FieldOffset(32)] public long Mapped;
        [FieldOffset(56)] public long InArenas;
    }
}
