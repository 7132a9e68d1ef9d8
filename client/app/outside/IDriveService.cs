namespace Pellox.Outside;

/// <summary>The developers' cloud drive. A refused request is a failed job.</summary>
public interface IDriveService
{
    Job<DrivePage> ListTeamDrives(string pageToken);
    Job<DrivePage> ListNamed(string teamDriveId, string name, string pageToken);
    Job<DrivePage> ListChildren(string folderId, string pageToken);

    /// <param name="content">None makes a folder.</param>
    Job<DriveFile> Create(string parentId, string name, byte[]? content);

    Job<DriveFile> Update(string id, byte[] content);
    Job<byte[]> Download(string id);

    /// <summary>Where a person looks at it.</summary>
    string AddressOf(string id);
}

public sealed record DriveFile(string Id, string Name, string ParentId, bool IsFolder, DateTimeOffset? ModifiedTime, string ModifiedBy);

/// <param name="NextPageToken">Empty on the last page.</param>
public sealed record DrivePage(IReadOnlyList<DriveFile> Files, string NextPageToken);
