using System.Text;

namespace Korvane.Services;

/// <summary>Takes the client's business logs and keeps them in a file to look at, one upload a line.</summary>
public sealed class LogSink(string filePath)
{
    /// <summary>Any address below this one takes logs.</summary>
    public const string Route = "/logs/";

    const long LargestFile = 4 * 1024 * 1024;

    readonly Lock gate = new();

    public string FilePath => filePath;

    internal Reply Answer(byte[] body)
    {
        if (UntypedJson.Read(body) is not List<object?>)
            return Reply.Error(400, ErrorCodes.Internal, "Logs come as a JSON array.");
        lock (gate)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);
            if (new FileInfo(filePath) is { Exists: true, Length: > LargestFile })
                SafeFile.Replace(filePath, filePath + ".old");
            File.AppendAllLines(filePath, [Encoding.UTF8.GetString(body).ReplaceLineEndings(" ")]);
        }
        return Reply.Json([.. "{}"u8]);
    }
}
