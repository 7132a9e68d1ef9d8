namespace Pellox.Development;

public sealed class MoviePlayerProperties : Properties
{
    /// <summary>A file on the device.</summary>
    public string MoviePath { get => Get("MoviePath", ""); set => Set("MoviePath", value); }

    /// <summary>Played one after the other instead, if there are several.</summary>
    public string[] MoviePathArray { get => Get<string[]>("MoviePathArray", []); set => Set("MoviePathArray", value); }

    public bool IsLoopMovie { get => Get<bool>("IsLoopMovie"); set => Set("IsLoopMovie", value); }

    /// <summary>The files after the first go round.</summary>
    public bool IsAppendRepeatedly { get => Get<bool>("IsAppendRepeatedly"); set => Set("IsAppendRepeatedly", value); }
}
