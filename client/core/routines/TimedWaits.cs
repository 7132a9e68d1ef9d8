namespace Thandry.Services.Core;

/// <summary>Waits for a request, but no longer than a limit in real time.</summary>
public sealed class WaitForRequest(Job? request, float timeoutSec) : WaitCondition
{
    readonly double timeoutTime = Time.Real + timeoutSec;

    public Job? Request => request;

    /// <summary>Tells a finished request from a timeout.</summary>
    public bool IsCompleted => request is { IsDone: true };

    public override bool KeepWaiting => !IsCompleted && Time.Real < timeoutTime;
}

/// <summary>Waits for a file to appear, but no longer than a limit in real time.</summary>
public sealed class WaitForFileExists(string filePath, float timeoutSec) : WaitCondition
{
    readonly double timeoutTime = Time.Real + timeoutSec;

    public string FilePath => filePath;
    public bool IsCompletedFile { get; private set; }

    public override bool KeepWaiting => !(IsCompletedFile = File.Exists(filePath)) && Time.Real < timeoutTime;
}
