using System.IO.Compression;

namespace Thandry.Services.Assets;

/// <summary>
/// One try at one file, off the main thread. The file gets its name only once it is whole, so the program may die at any moment.
/// </summary>
/// <param name="size">What the catalogue says; 0 when unknown.</param>
sealed class Transfer(string url, string path, int size, bool isFast)
{
    readonly string received = path + Downloader.TempExtension;
    readonly string decoded = path + ".ungz" + Downloader.TempExtension;

    public enum Outcome
    {
        Stored,

        /// <summary>The network or the server is in trouble, which passes.</summary>
        Interrupted,

        /// <summary>The server has no such file, or not the one that the catalogue describes.</summary>
        Refused,

        DiskFailed,
    }

    public BodyWriter Writer { get; } = new(path + Downloader.TempExtension, isThrottled: !isFast);
    public bool HasStarted { get; private set; }
    public int Status { get; private set; }
    public string? Error { get; private set; }

    static ReadOnlySpan<byte> GZipHeader => [0x1F, 0x8B, 0x08, 0x00];

    public async Task<Outcome> Run()
    {
        HasStarted = true;
        var call = new HttpCall("GET", url) { Receiver = Writer, Headers = { ["accept-encoding"] = "gzip" } };
        var answer = await call.SendAsync();
        Status = answer.Status;
        if (Status == 200)
            return Store(answer.Header("content-encoding") == "gzip");
        Error = answer.Failure?.Message ?? $"HTTP {Status}";
        return Writer.HasFailed ? Outcome.DiskFailed : Status is >= 400 and < 500 ? Outcome.Refused : Outcome.Interrupted;
    }

    Outcome Store(bool isCompressed)
    {
        try
        {
            var whole = isCompressed && TryDecode() ? decoded : received;
            if (size > 0 && new FileInfo(whole).Length is var length && length != size)
                throw new InvalidDataException($"{length} bytes came in place of {size}.");
            SafeFile.Replace(whole, path);
            return Outcome.Stored;
        }
        catch (Exception exception) when (exception is InvalidDataException || SafeFile.IsFailure(exception))
        {
            Error = exception.Message;
            return exception is InvalidDataException ? Outcome.Refused : Outcome.DiskFailed;
        }
        finally
        {
            SafeFile.Patiently(() => File.Delete(received));
            SafeFile.Patiently(() => File.Delete(decoded));
        }
    }

    bool TryDecode()
    {
        using var input = SafeFile.Patiently(() => File.OpenRead(received));
        Span<byte> header = stackalloc byte[GZipHeader.Length];
        if (input.Read(header) < header.Length || !header.SequenceEqual(GZipHeader))
            return false;
        input.Position = 0;
        using var output = SafeFile.Patiently(() => File.Create(decoded));
        using var decoder = new GZipStream(input, CompressionMode.Decompress);
        decoder.CopyTo(output);
        return true;
    }
}
