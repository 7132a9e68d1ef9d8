namespace Korvane.Content;

/// <summary>Lets builders take turns, in one process or several. The system releases the lock of one that dies.</summary>
static class FileLock
{
    public static IDisposable Take(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Thread.Sleep(20);
            }
        }
    }
}
