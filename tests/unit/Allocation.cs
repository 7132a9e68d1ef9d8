namespace Korvane.Tests;

static class Allocation
{
    /// <summary>
    /// The bytes that a warmed-up run takes. The least of a few counts, as the runtime allocates when it recompiles a method.
    /// </summary>
    public static long Of(Action run) => Enumerable.Range(0, 4).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        run();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
