/*
 * Measures a fixed run of frames, writes the result to a local file and uploads it. Profile fills
 * the buffer frame by frame and hands it to EndProfile, which returns the state to Stop only in
 * the upload's callback. Until then StartProfiling does nothing, whether called directly or by a
 * LayerEnter message.
 */
namespace Pellox.Development;

/// <summary>Captures a few seconds of frames for the drive: of each, little-endian, its seconds, bytes allocated and collections.</summary>
public sealed class ProfilerLogger : Component
{
    public const int SampleFrameCount = 300;

    /// <summary>
    /// 8 + 8 + 4 = 20 bytes per frame, so a capture takes 6000. Change this along with the writes
    /// in Profile, because a stream over a fixed array cannot grow.
    /// </summary>
    const int FrameBytes = sizeof(double) + sizeof(long) + sizeof(int);

    public UIToast toast = null!;

    public enum State { Stop, Profiling, Uploading }

    public static string LocalSaveLogPath => DataFolder.PathOf("profilerLog.txt.raw");
    public static string CloudDriveUploadPath => $"Engineer/Client/ProfilerData/{Device.Current.Model}_ProfilerData.txt.raw";

    public State CurrentState { get; private set; }
    public bool IsStartProfilingOnLayerEnter { get; set; }

    public void StartProfiling()
    {
        if (CurrentState == State.Stop)
            StartRoutine(Profile());
    }

    protected override void OnCreated() =>
        Broker.Default.Receive<LayerEnter>().Where(_ => IsStartProfilingOnLayerEnter).Subscribe(_ => StartProfiling()).AddTo(this);

    /// <summary>
    /// Allocations are those of the calling thread alone, while collections count for the whole
    /// process.
    /// </summary>
    static (double Time, long Bytes, int Collections) Read() => (Time.Real, GC.GetAllocatedBytesForCurrentThread(), GC.CollectionCount(0));

    IEnumerator Profile()
    {
        Log.Info("begin profiling.");
        CurrentState = State.Profiling;
        var capture = new byte[SampleFrameCount * FrameBytes];
        using var writer = new BinaryWriter(new MemoryStream(capture));
        for (var frame = 0; frame < SampleFrameCount; frame++)
        {
            // Reading before and after the yield makes each entry the difference across one frame.
            var before = Read();
            yield return null;
            var after = Read();
            writer.Write(after.Time - before.Time);
            writer.Write(after.Bytes - before.Bytes);
            writer.Write(after.Collections - before.Collections);
        }
        EndProfile(capture);
    }

    void EndProfile(byte[] capture)
    {
        // Clearing the flag makes the layer trigger work once; it must be set again for another
        // capture.
        Log.Info($"end profiler log:{DataFolder.Root}");
        (IsStartProfilingOnLayerEnter, CurrentState) = (false, State.Uploading);
        // Written before the upload, so the local path shown after a failure already has its file.
        Outside.StandIn.Write(LocalSaveLogPath, path => File.WriteAllBytes(path, capture));
        ComponentLocator.Get<CloudDriveHandler>().UploadFile(CloudDriveUploadPath, capture, isSuccess =>
        {
            CurrentState = State.Stop;
            toast.Publish(
                LocalizationText.Get(isSuccess ? "dev.uploaded" : "dev.kept"), isSuccess ? CloudDriveUploadPath : LocalSaveLogPath);
        });
    }
}
