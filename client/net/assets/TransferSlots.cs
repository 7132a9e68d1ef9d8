namespace Thandry.Services.Assets;

/// <summary>
/// Lets a limited number of transfers run, the highest priority first and otherwise in order of arrival. A finished transfer hands
/// its slot on from its own thread, so a long list of small files does not wait for frames.
/// </summary>
sealed class TransferSlots
{
    readonly Lock gate = new();
    readonly PriorityQueue<TaskCompletionSource, (long Urgency, long Arrival)> waiting = new();
    long arrivals;
    int taken;

    public int Limit
    {
        get;
        set
        {
            field = Math.Max(value, 1);
            Admit();
        }
    } = Downloader.DefaultMaxParallels;

    public Task Take(int priority)
    {
        var turn = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (gate)
            waiting.Enqueue(turn, (-(long)priority, arrivals++));
        Admit();
        return turn.Task;
    }

    public void Release()
    {
        lock (gate)
            taken--;
        Admit();
    }

    public void CancelWaiting()
    {
        lock (gate)
        {
            while (waiting.TryDequeue(out var turn, out _))
                turn.SetCanceled();
        }
    }

    void Admit()
    {
        lock (gate)
        {
            for (; taken < Limit && waiting.TryDequeue(out var turn, out _); taken++)
                turn.SetResult();
        }
    }
}
