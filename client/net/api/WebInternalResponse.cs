using System.Text;

namespace Thandry.Services.Network;

public enum ContentType { None, ApplicationJson, OctetStream, TextPlain }

/// <summary>One finished exchange with the game server.</summary>
public sealed class WebInternalResponse(HttpCall call, HttpAnswer answer)
{
    const int ExcerptLength = 128;

    public string RequestId => call.Headers[HeaderNames.RequestId];
    public byte[] Payload => answer.Body;

    /// <summary>0 when no answer arrived.</summary>
    public int StatusCode => answer.Status;

    public ContentType ContentType => GetResponseHeader("Content-Type") switch
    {
        { } type when type.StartsWith("application/json", StringComparison.Ordinal) => ContentType.ApplicationJson,
        { } type when type.StartsWith("application/octet-stream", StringComparison.Ordinal) => ContentType.OctetStream,
        _ => ContentType.TextPlain,
    };

    /// <summary>What the status alone says; reading the body may still turn it into a parse error.</summary>
    public WebApiResult Result => StatusCode switch
    {
        >= 200 and < 300 => WebApiResult.Success,
        401 => WebApiResult.ExpiredSessionError,
        >= 400 and < 500 => WebApiResult.MustErrorHandle,
        503 => WebApiResult.Maintenance,
        0 or (>= 500 and < 600) => WebApiResult.ServerError,
        _ => WebApiResult.UnknownError,
    };

    public string? GetResponseHeader(string name) => answer.Header(name);

    /// <param name="isSecret">The body may hold credentials, so only its length is told.</param>
    internal void LogBrokenPayload(string responseName, byte[] body, bool isSecret)
    {
        var text = isSecret ? "***" : Encoding.UTF8.GetString(body);
        var masked = Secrets.Mask(text);
        var head = string.Concat(masked.Take(ExcerptLength));
        if (StatusCode == 200)
        {
            // The bytes in hexadecimal would get past the log's masking, so they come from the masked text if that differs.
            var bytes = isSecret || masked != text ? Encoding.UTF8.GetBytes(masked) : body;
            Log.Error($"【{responseName}】Payload Broken! length:{body.Length} {HeaderText()} "
                + $"headBytes:{BitConverter.ToString([.. bytes.Take(ExcerptLength)])} headJson:{head} "
                + $"tailBytes:{BitConverter.ToString([.. bytes.TakeLast(ExcerptLength)])} "
                + $"tailJson:{string.Concat(masked.TakeLast(ExcerptLength))}");
        }
        Log.Error($"Error! failed to parse【{responseName}】. StatusCode:{StatusCode} Payload:{head}");
    }

    string HeaderText() => string.Join('\n', [
        "【RequestHeaders】",
        .. call.Headers.Select(header => $"{header.Key}:{(header.Key == HeaderNames.Authorization ? "***" : header.Value)} "),
        "【ResponseHeaders】",
        .. answer.Headers.Select(header => $" {header.Key}: {header.Value}"),
    ]);
}
