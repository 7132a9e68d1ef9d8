/*
 * Gives R3 a frame clock based on Time.Frame: Register queues a work item, and each Step advances
 * it until it reports its end or throws.
 */
using R3;

namespace Korvane.Engine;

/// <summary>Drives every-frame observables, value watches and timers, in the order in which they were set up.</summary>
sealed class FrameStreams : FrameProvider
{
    readonly List<IFrameRunnerWorkItem?> items = [];

    public static FrameStreams Instance { get; } = new();

    public override long GetFrameCount() => Time.Frame;

    public override void Register(IFrameRunnerWorkItem callback) => items.Add(callback);

    public void Step()
    {
        // Items registered during the step wait for the next one. Ended items are only nulled, so
        // the indexes hold until the sweep below.
        for (int i = 0, count = items.Count; i < count; i++)
        {
            try
            {
                if (!items[i]!.MoveNext(Time.Frame))
                    items[i] = null;
            }
            catch (Exception exception)
            {
                items[i] = null;
                Log.Error("A frame stream failed.", exception);
            }
        }
        items.RemoveAll(static item => item is null);
    }

    public void Reset() => items.Clear();
}
