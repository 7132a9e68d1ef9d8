using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Decodes a movie's pictures on a pool thread, one at a time. Unlike a <see cref="Job"/> it is used again, so that a playing movie makes
/// no garbage.
/// </summary>
sealed class PictureDecoder : IThreadPoolWorkItem
{
    readonly Action deliver;
    readonly Action<Exception?> done;
    Reel reel = null!;
    int frame, run;
    bool isAbandoned;
    SKImage? picture;
    Exception? error;

    /// <param name="done">Called on the main thread, with what went wrong, unless the picture was abandoned.</param>
    public PictureDecoder(Action<Exception?> done) => (this.done, deliver) = (done, Deliver);

    public bool IsIdle { get; private set; } = true;
    public bool IsDone { get; private set; }

    public void Start(Reel source, int number)
    {
        (reel, frame, run, IsIdle) = (source, number, MainLoop.Run, false);
        Job.CountStream(1);
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    /// <summary>Hands over the picture that is done. The next one can then be started.</summary>
    public SKImage? Take()
    {
        var taken = picture;
        (picture, IsDone, IsIdle) = (null, false, true);
        return taken;
    }

    /// <summary>Nobody wants the picture any more. The decoder is of no further use.</summary>
    public void Abandon()
    {
        isAbandoned = true;
        if (IsDone)
            Take()?.Dispose();
    }

    void IThreadPoolWorkItem.Execute()
    {
        try
        {
            picture = reel.Decode(frame);
        }
        catch (Exception exception)
        {
            error = exception;
        }
        MainLoop.Post(deliver);
        Job.CountStream(-1);
    }

    void Deliver()
    {
        if (run != MainLoop.Run)
            return;
        IsDone = true;
        if (isAbandoned)
            Take()?.Dispose();
        else
            done(error);
    }
}
