namespace Thandry.Services.Core;

/// <summary>Takes a picture of the finished frame as PNG, and may write it into the data folder.</summary>
public sealed class CaptureScreen : Component
{
    public enum WriteCategory
    {
        /// <summary>In memory only.</summary>
        None = 0,

        /// <summary>Into a folder that is emptied before each such shot.</summary>
        Temp = 1,
        Permanent = 2,
    }

    /// <summary>Both are empty if the picture could not be saved.</summary>
    public sealed record Result(string FilePath, byte[]? TextureData);

    public static string SavePath => DataFolder.PathOf("ScreenShots");

    /// <summary>Called right after the pixels have been taken.</summary>
    public Action? OnShotCallback { get; set; }

    public static string ResolvePath(WriteCategory category) => category == WriteCategory.Temp ? Path.Combine(SavePath, "Temp") : SavePath;

    public static void Delete(WriteCategory category)
    {
        if (new DirectoryInfo(ResolvePath(category)) is not { Exists: true } folder)
            return;
        foreach (var file in folder.GetFiles())
            file.Delete();
    }

    public void ShotOnMemory(float delay, Action<Result>? onComplete) => Shot(WriteCategory.None, delay, onComplete);

    public void ShotForTempFile(float delay, Action<Result>? onComplete) => Shot(WriteCategory.Temp, delay, onComplete);

    public void Shot(WriteCategory category, float delay, Action<Result>? onComplete) => StartRoutine(Take(category, delay, onComplete));

    IEnumerator Take(WriteCategory category, float delay, Action<Result>? onComplete)
    {
        var name = $"{DateTime.Now:yyyyMMddHHmmss}.png";
        yield return Wait.Seconds(delay);
        yield return Wait.EndOfFrame;
        var picture = Renderer.ToPng();
        OnShotCallback?.Invoke();
        if (category == WriteCategory.None)
        {
            onComplete?.Invoke(new Result(name, picture));
            yield break;
        }

        var path = Path.Combine(ResolvePath(category), name);
        var saving = Job.Run(() =>
        {
            if (category == WriteCategory.Temp)
                Delete(category);
            SafeFile.Write(path, picture);
            return new Result(path, picture);
        });
        yield return saving;
        if (saving.IsError)
            Log.Error("スクリーンショット保存に失敗しました。", saving.Error);
        onComplete?.Invoke(saving.Result ?? new Result("", null));
    }
}
