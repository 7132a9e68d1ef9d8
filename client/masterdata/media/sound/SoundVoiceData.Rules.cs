namespace MasterData;

public sealed partial class SoundVoiceData
{
    /// <summary>Empty when the row names no bank.</summary>
    internal string Path => field ??= FileName == "" ? "" : ResourcePaths.Format(PathType.Voice, FileName);
}
