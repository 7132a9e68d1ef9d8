/*
 * Records performance samples between StartRecord and StopRecord, then turns them into an HTML
 * page and uploads it through CloudDriveHandler. CurrentState moves from Stop to Recording to
 * Uploading and back, and each public step returns at once when called in the wrong state.
 * Uploading lasts through all retries, so the next recording cannot begin before the page is
 * uploaded or kept on this machine.
 */
using System.Text;
using Pellox.Outside;
using SkiaSharp;

namespace Pellox.Development;

/// <summary>Samples frame rate and memory once a second, and sends them to the drive as a page with a chart.</summary>
public sealed class PerformanceMeasurementGraph : Component
{
    public const string CloudDriveFolderPath = "Engineer/Client/PerformanceMeasurementGraph";

    const float MegaByte = 1048576;
    const int UploadAttempts = 3;
    const float RetrySeconds = 2;

    public Text recordingStateText = null!;
    public UIToast toast = null!;

    readonly List<Record> recordList = [];
    IDisposable? recordInterval;
    int prevGcCount;

    public enum State { Stop, Recording, Uploading }

    public State CurrentState
    {
        get;
        private set
        {
            field = value;
            recordingStateText.Node.SetActive(value != State.Stop);
            recordingStateText.Value = LocalizationText.Get(value == State.Recording ? "dev.graph.recording" : "dev.graph.uploading");
        }
    }

    public static void OpenCloudDrive()
    {
        // Looks in the handler's listing only, so nothing opens while the folder is not listed
        // there.
        if (ComponentLocator.Get<CloudDriveHandler>().GetFile(CloudDriveFolderPath) is { } folder)
            Addresses.Open(OutsideServices.Drive.AddressOf(folder.Id));
    }

    public void StartRecord()
    {
        if (CurrentState != State.Stop)
            return;
        (CurrentState, prevGcCount) = (State.Recording, GC.CollectionCount(0));
        recordList.Clear();
        // The immediate sample guarantees that the list is never empty, which the page's average
        // relies on.
        TakeRecord();
        recordInterval = Timers.Every(1, TakeRecord).AddTo(this);
    }

    public void StopRecord()
    {
        if (CurrentState != State.Recording)
            return;
        CurrentState = State.Uploading;
        recordInterval?.Dispose();
        // The page is built once, and retries send the same bytes under the same name.
        var page = Encoding.UTF8.GetBytes(PerformancePage.CreateHtmlText(recordList));
        Upload($"{Device.Current.Model} {DateTime.Now:[yyyy-MM-dd] [HH-mm-ss]}.html", page, attempt: 1);
    }

    void TakeRecord()
    {
        var (heap, collections) = (GC.GetGCMemoryInfo(), GC.CollectionCount(0));
        var (graphics, inUse) = (SKGraphics.GetResourceCacheTotalBytesUsed(), GC.GetTotalMemory(forceFullCollection: false));
        // The committed size dates from the last collection while the bytes in use are current, so
        // the difference can fall below zero and is clamped. With 300 MB committed, 220 in use and
        // a working set of 500, unused is 80 and allocated 420.
        var (reserved, unused) = (System.Environment.WorkingSet, Math.Max(0, heap.TotalCommittedBytes - inUse));
        // The frame rate comes from the single frame in which the sample is taken, not from an
        // average over the second. Collections are counted since the previous sample.
        recordList.Add(new(
            $"{DateTime.Now:HH:mm:ss} {ComponentLocator.GetOrNull<ViewDirector>()?.TopView?.Name ?? "None"}", 1 / Time.UnscaledDelta,
            inUse / MegaByte, heap.TotalCommittedBytes / MegaByte, collections - prevGcCount, graphics / MegaByte,
            (reserved - unused) / MegaByte, reserved / MegaByte, unused / MegaByte, Math.Abs(Device.Current.BatteryLevel) * 100));
        prevGcCount = collections;
    }

    void Upload(string fileName, byte[] page, int attempt) =>
        ComponentLocator.Get<CloudDriveHandler>().UploadFile($"{CloudDriveFolderPath}/{fileName}", page, isSuccess =>
        {
            Log.Info($"{fileName} Upload Finish isSuccess({isSuccess})");
            if (!isSuccess && attempt < UploadAttempts)
            {
                // Waits 2 s after the first failure and 4 s after the second; the third gives up
                // and keeps the page locally.
                Timers.After(RetrySeconds * attempt, () => Upload(fileName, page, attempt + 1), Clock.Unscaled).AddTo(this);
                return;
            }
            CurrentState = State.Stop;
            if (isSuccess)
                toast.Publish(LocalizationText.Get("dev.uploaded"), fileName, OpenCloudDrive);
            else
                Keep(DataFolder.PathOf(nameof(PerformanceMeasurementGraph), fileName), page);
        });

    void Keep(string path, byte[] page)
    {
        StandIn.Write(path, file => File.WriteAllBytes(file, page));
        // A file address makes Addresses.Open copy the path to the clipboard instead of starting
        // the browser.
        toast.Publish(LocalizationText.Get("dev.kept"), Path.GetFileName(path), () => Addresses.Open(new Uri(path).AbsoluteUri));
    }

    /// <summary>Memory is in megabytes, the battery in percent.</summary>
    public readonly record struct Record(
        string TimeStamp, float Fps, float MonoUsedSize, float MonoHeapSize, int GcCount, float AllocatedMemoryForGraphicsDriver,
        float TotalAllocatedMemory, float TotalReservedMemory, float TotalUnusedReservedMemory, float Battery);
}
