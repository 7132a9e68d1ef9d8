using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Lets builders take turns, in one process or several. The system releases the lock of one that dies.</summary>
public static class FileLock
{
    public static IDisposable Take(string path)
    {
        while (true)
        {
            if (TryTake(path) is { } turn)
                return turn;
            Thread.Sleep(20);
        }
    }

    /// <summary>Several can share it; meanwhile nobody can take it.</summary>
    public static IDisposable Share(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return SafeFile.Patiently(() => new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.Read));
    }

    /// <summary>Null while somebody else has it.</summary>
    public static IDisposable? TryTake(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException exception) when (SafeFile.IsTaken(exception))
        {
            return null;
        }
    }
}
