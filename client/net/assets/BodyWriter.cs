namespace Thandry.Services.Assets;

/// <summary>Writes the body of one transfer to a file, on the transfer's thread. An aborted body leaves no file.</summary>
/// <param name="isThrottled">Pauses between pieces, to leave the disk to the game.</param>
sealed class BodyWriter(string path, bool isThrottled) : IHttpReceiver
{
    const int ThrottledPieceSize = 256 * 1024;

    static readonly TimeSpan ThrottlePause = TimeSpan.FromMilliseconds(10);

    FileStream? file;
    volatile int position;

    public int Position => position;
    public int ContentLength { get; private set; }

    /// <summary>The disk refused, not the network: another try would end the same way.</summary>
    public bool HasFailed { get; private set; }

    // Each step sets the flag first and clears it last, so that it stays set when the step throws.
    public void Begin(long? contentLength)
    {
        HasFailed = true;
        ContentLength = int.CreateSaturating(contentLength ?? 0);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        file = SafeFile.Patiently(() => new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0));
        HasFailed = false;
    }

    public void Receive(ReadOnlySpan<byte> chunk)
    {
        HasFailed = true;
        file!.Write(chunk);
        HasFailed = false;
        var piecesBefore = position / ThrottledPieceSize;
        position += chunk.Length;
        if (isThrottled && position / ThrottledPieceSize > piecesBefore)
            Thread.Sleep(ThrottlePause);
    }

    public void Complete() => file!.Dispose();

    public void Abort()
    {
        if (file is null)
            return;
        file.Dispose();
        SafeFile.Patiently(() => File.Delete(path));
    }
}
