/*
 * Serves drive requests from a local folder. PathOf turns an id into a full path and IdOf turns it
 * back, with forward slashes on every platform. Listing, writing and downloading go through Serve,
 * which hands back a failed job instead of doing the work while IsRefusing is set. Listings are
 * cut into pages by PageOf.
 */
using System.Globalization;

namespace Pellox.Outside;

/// <summary>A folder in place of the drive. An id is a path below it.</summary>
public sealed class DriveFolder(string teamDriveName) : IDriveService
{
    const int PageSize = 20;

    readonly string root = Path.Combine(StandIn.Folder, "drive");

    public bool IsRefusing { get; set; }

    public Job<DrivePage> ListTeamDrives(string pageToken) => Serve(() =>
    {
        // Creates the team drive on demand, and the root with it, so the listing below finds a
        // folder even at the first use.
        Directory.CreateDirectory(PathOf(teamDriveName));
        return PageOf(Directory.EnumerateDirectories(root), pageToken);
    });

    /// <summary>
    /// The name serves as a search pattern, so * and ? in it act as wildcards. Subfolders at any
    /// depth are searched.
    /// </summary>
    public Job<DrivePage> ListNamed(string teamDriveId, string name, string pageToken) =>
        Serve(() => PageOf(Directory.EnumerateFileSystemEntries(PathOf(teamDriveId), name, SearchOption.AllDirectories), pageToken));

    public Job<DrivePage> ListChildren(string folderId, string pageToken) =>
        Serve(() => PageOf(Directory.EnumerateFileSystemEntries(PathOf(folderId)), pageToken));

    /// <summary>
    /// Null content makes a folder; an empty array makes an empty file.
    /// </summary>
    public Job<DriveFile> Create(string parentId, string name, byte[]? content) => content is null
        ? Serve(() => Describe(Directory.CreateDirectory(PathOf($"{parentId}/{name}")).FullName))
        : Update($"{parentId}/{name}", content);

    public Job<DriveFile> Update(string id, byte[] content) => Serve(() =>
    {
        SafeFile.Write(PathOf(id), content);
        return Describe(PathOf(id));
    });

    public Job<byte[]> Download(string id) => Serve(() => File.ReadAllBytes(PathOf(id)));

    public string AddressOf(string id) => new Uri(PathOf(id)).AbsoluteUri;

    Job<T> Serve<T>(Func<T> work) => IsRefusing ? Job.Failed<T>(new IOException("The drive refuses.")) : Job.Run(work);

    /// <summary>
    /// An id that leads out of the root, such as one with too many "..", throws. Within Serve that
    /// happens in the job's work; AddressOf throws to its caller.
    /// </summary>
    string PathOf(string id) => SafeFile.Below(root, id) ?? throw new IOException($"{id} lies outside the drive.");

    string IdOf(string path) => Path.GetRelativePath(root, path).Replace('\\', '/');

    DriveFile Describe(string path) => new(
        IdOf(path), Path.GetFileName(path), IdOf(Path.GetDirectoryName(path)!), Directory.Exists(path),
        File.GetLastWriteTimeUtc(path), Device.Current.Model);

    DrivePage PageOf(IEnumerable<string> paths, string pageToken)
    {
        // The token is the number of entries to skip. With 45 entries the pages hold 20, 20 and 5,
        // and the tokens handed out are "20", "40" and "", which ends the listing.
        var first = pageToken is "" ? 0 : int.Parse(pageToken, CultureInfo.InvariantCulture);
        // The file system promises no order, and without a fixed one entries could be repeated or
        // missed between pages.
        var rest = paths.Order(StringComparer.Ordinal).Skip(first).ToList();
        return new([.. rest.Take(PageSize).Select(Describe)], rest.Count > PageSize ? $"{first + PageSize}" : "");
    }
}
