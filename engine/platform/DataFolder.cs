namespace Korvane.Engine;

/// <summary>The one folder in which the program keeps anything. Until a host opens one, a temporary folder stands in.</summary>
public static class DataFolder
{
    static readonly Lock Gate = new();
    static string? root;
    static FileStream? lockFile;
    static bool isTemporary;

    static DataFolder() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Close();

    public static string Root
    {
        get
        {
            lock (Gate)
            {
                if (root is null)
                    (root, isTemporary) = (Directory.CreateTempSubdirectory("korvane-").FullName, true);
                return root;
            }
        }
    }

    /// <summary>Where the system wants a program of that name to keep its data.</summary>
    public static string DefaultFor(string program) =>
        Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            program);

    /// <summary>Call it after <see cref="MainLoop.Start"/>. False if another process is using the folder.</summary>
    public static bool TryOpen(string path)
    {
        Close();
        path = Directory.CreateDirectory(path).FullName;
        lock (Gate)
        {
            try
            {
                lockFile = SafeFile.Patiently(() =>
                    new FileStream(Path.Combine(path, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException exception) when (SafeFile.IsTaken(exception))
            {
                return false;
            }
            root = path;
            return true;
        }
    }

    public static string PathOf(params ReadOnlySpan<string> parts) => Path.Combine([Root, .. parts]);

    /// <summary>Lets go of the folder and of settings that were not saved, as the end of the process would.</summary>
    internal static void Close()
    {
        Settings.Forget();
        lock (Gate)
        {
            lockFile?.Dispose();
            if (isTemporary)
                DeleteTemporary();
            (root, lockFile, isTemporary) = (null, null, false);
        }
    }

    static void DeleteTemporary()
    {
        try
        {
            Directory.Delete(root!, recursive: true);
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Info($"{root} is still in use and is left to the system.");
        }
    }
}
