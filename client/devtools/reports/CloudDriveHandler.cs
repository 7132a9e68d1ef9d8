/*
 * Resolves slash-separated paths to drive files, and uploads or downloads their content. Both
 * transfers first wait for the shared listing, which finds the team drive by name and walks the
 * tree below AccessFolder into one flat list. Paths are then resolved from that list through
 * parent ids, without asking the drive again. Whatever Create makes must therefore be added to the
 * list, or later lookups would miss it.
 */
using Pellox.Outside;

namespace Pellox.Development;

/// <summary>Paths on the team's drive. One folder's tree is listed once, and what this handler creates is added to it.</summary>
public sealed class CloudDriveHandler : Component
{
    public const string TeamDriveName = "KORVANE-ex";
    public const string AccessFolder = "Engineer";

    /// <summary>
    /// Flat list of files and folders, linked by ParentId. GetFilesInFolder returns a lazy query
    /// over it, so finish enumerating before anything is added.
    /// </summary>
    readonly List<DriveFile> files = [];
    readonly RoutineSlot initializeRunner = new();
    string teamDriveId = "";

    public enum InitializeState { None, During, Complete }

    public bool IsInitialized { get; private set; }

    public InitializeState CurrentInitializeState =>
        IsInitialized ? InitializeState.Complete : initializeRunner.IsRunning ? InitializeState.During : InitializeState.None;

    static IDriveService Drive => OutsideServices.Drive;

    /// <summary>After a failure, the next call tries again.</summary>
    public void Initialize()
    {
        if (CurrentInitializeState == InitializeState.None)
            initializeRunner.Start(this, RunInitialize());
    }

    public void UploadFile(string filePath, byte[] content, Action<bool>? done) => StartRoutine(Upload(filePath, content, done));

    public void DownloadFile(string filePath, Action<bool, byte[]?> done) => StartRoutine(Download(filePath, done));

    /// <summary>Files and folders alike; none of a folder that nobody has made yet.</summary>
    public IEnumerable<DriveFile> GetFilesInFolder(string folderPath) =>
        GetFile(folderPath) is { } folder ? files.Where(file => file.ParentId == folder.Id) : [];

    /// <summary>
    /// Resolves the parent first, by recursion: "Engineer/Client/a.html" looks up "Engineer", then
    /// "Client" among its children, then "a.html" among those. The first part has no parent to
    /// filter by and is searched in the whole list, where the entries found by AccessFolder's name
    /// come first. Null if any part is missing.
    /// </summary>
    public DriveFile? GetFile(string filePath)
    {
        var (directory, name) = Split(filePath);
        return (directory is "" ? files : GetFilesInFolder(directory)).FirstOrDefault(file => file.Name == name);
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();

    static (string Directory, string Name) Split(string path) =>
        path.LastIndexOf('/') is >= 0 and var cut ? (path[..cut], path[(cut + 1)..]) : ("", path);

    static bool Succeeded(Job request)
    {
        if (request.Error is { } error)
            Log.Warning(error.Message);
        return !request.IsError;
    }

    /// <summary>
    /// Follows the page tokens until an empty one. A failed page ends the loop, and what earlier
    /// pages brought stays in the caller's list.
    /// </summary>
    static IEnumerator ListAll(Func<string, Job<DrivePage>> list, List<DriveFile> found)
    {
        var token = "";
        do
        {
            var page = list(token);
            yield return page;
            if (!Succeeded(page))
                yield break;
            found.AddRange(page.Result!.Files);
            token = page.Result.NextPageToken;
        }
        while (token is not "");
    }

    IEnumerator RunInitialize()
    {
        files.Clear();
        var drives = new List<DriveFile>();
        yield return ListAll(Drive.ListTeamDrives, drives);
        // Without the team drive IsInitialized stays false, so the state falls back to None and a
        // later Initialize can start over.
        if (drives.Find(drive => drive.Name == TeamDriveName) is not { } teamDrive)
        {
            Log.Warning($"Not Found {TeamDriveName} TeamDrive");
            yield break;
        }
        teamDriveId = teamDrive.Id;
        yield return AddTree(token => Drive.ListNamed(teamDriveId, AccessFolder, token));
        IsInitialized = true;
    }

    /// <summary>
    /// Adds one level to the list before descending, so parents precede their children.
    /// </summary>
    IEnumerator AddTree(Func<string, Job<DrivePage>> list)
    {
        var found = new List<DriveFile>();
        yield return ListAll(list, found);
        files.AddRange(found);
        foreach (var folder in found.Where(file => file.IsFolder))
            yield return AddTree(token => Drive.ListChildren(folder.Id, token));
    }

    /// <summary>
    /// Callers that arrive during a listing share the running one. It can also end in failure, so
    /// they must check the outcome afterwards.
    /// </summary>
    IEnumerator WaitForListing()
    {
        Initialize();
        while (initializeRunner.IsRunning)
            yield return null;
    }

    IEnumerator Upload(string filePath, byte[] content, Action<bool>? done)
    {
        yield return WaitForListing();
        if (!IsInitialized)
            done?.Invoke(false);
        else if (GetFile(filePath) is { } file)
        {
            var updating = Drive.Update(file.Id, content);
            yield return updating;
            done?.Invoke(Succeeded(updating));
        }
        else
        {
            // Create reports nothing itself; success is read from whether the path can now be
            // resolved.
            yield return Create(filePath, content);
            done?.Invoke(GetFile(filePath) is not null);
        }
    }

    /// <summary>
    /// Makes missing parents first, by recursion; null content stands for a folder. For
    /// "Engineer/Client/New/a.html" with "New" missing, it creates "New" and then the file inside.
    /// If a parent could not be made, its lookup yields no id and nothing below it is attempted.
    /// </summary>
    IEnumerator Create(string path, byte[]? content)
    {
        var (directory, name) = Split(path);
        if (directory is not "" && GetFile(directory) is null)
            yield return Create(directory, null);
        if ((directory is "" ? teamDriveId : GetFile(directory)?.Id) is not { } parentId)
            yield break;
        var creating = Drive.Create(parentId, name, content);
        yield return creating;
        // The id check keeps an entry from being listed twice.
        if (Succeeded(creating) && !files.Exists(file => file.Id == creating.Result!.Id))
            files.Add(creating.Result!);
    }

    IEnumerator Download(string filePath, Action<bool, byte[]?> done)
    {
        yield return WaitForListing();
        // A failed listing leaves nothing to find, so it ends here too, with false and no bytes.
        if (GetFile(filePath) is not { } file)
        {
            Log.Warning($"Does not exist in GoogleDrive FileList\n{filePath}");
            done(false, null);
            yield break;
        }
        var downloading = Drive.Download(file.Id);
        yield return downloading;
        done(Succeeded(downloading), downloading.Result);
    }
}
