using System.Text;
using System.Text.Json;

namespace Pellox.Development;

/// <summary>
/// The folder of recordings. Names may come from the shared drive, so only their last part counts; any other extension gives way to the
/// folder's own.
/// </summary>
public static class ReplayRecordFileUtility
{
    public const string FileExtension = ".json";

    public static string SavePath => DataFolder.PathOf("Aging");

    /// <summary>As <see cref="GetRecordFiles"/> lists what is saved under that name.</summary>
    public static string NameOf(string fileName) => Path.GetFileNameWithoutExtension(PathOf(fileName));

    public static ReplayRecord? Load(string fileName) => LoadToByte(fileName) is { } bytes ? Parse(bytes) : null;

    /// <summary>None if it cannot be read, or is no recording.</summary>
    public static byte[]? LoadToByte(string fileName)
    {
        byte[]? bytes = null;
        return Attempt(() => bytes = File.ReadAllBytes(PathOf(fileName))) && Parse(bytes!) is not null ? bytes : null;
    }

    public static bool Save(string fileName, ReplayRecord record) => Save(fileName, Encoding.UTF8.GetBytes(record.ToJson()));

    /// <summary>What is no recording replaces none.</summary>
    public static bool Save(string fileName, byte[] bytes) =>
        Parse(bytes) is not null && Attempt(() => SafeFile.Write(PathOf(fileName), bytes));

    public static IEnumerable<string> GetRecordFiles() => Directory.Exists(SavePath)
        ? Directory.GetFiles(SavePath, $"*{FileExtension}").Select(path => Path.GetFileNameWithoutExtension(path))
            .Order(StringComparer.Ordinal)
        : [];

    public static bool DeleteFile(string fileName) => File.Exists(PathOf(fileName)) && Attempt(() => File.Delete(PathOf(fileName)));

    public static void OpenSaveDirectory() => Addresses.Open(new Uri(Directory.CreateDirectory(SavePath).FullName).AbsoluteUri);

    static string PathOf(string fileName)
    {
        var name = Path.GetFileName(fileName.Replace('\\', '/'));
        return Path.Combine(SavePath, Path.GetExtension(name) == FileExtension ? name : Path.ChangeExtension(name, FileExtension));
    }

    static ReplayRecord? Parse(byte[] bytes)
    {
        ReplayRecord? record = null;
        Attempt(() => record = JsonSerializer.Deserialize<ReplayRecord>(bytes));
        return record?.Logs.Contains(null!) == false ? record : null;
    }

    static bool Attempt(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception) || exception is JsonException)
        {
            Log.Warning($"[Aging] {exception.Message}");
            return false;
        }
    }
}
