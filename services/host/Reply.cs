using Microsoft.AspNetCore.Http;

namespace Korvane.Services;

/// <summary>An answer, ready to be sent.</summary>
sealed record Reply(int Status, string ContentType, byte[] Body)
{
    // The web server copies whatever it is given at once, and under Wine more than four megabytes of that are never sent.
    const int LargestPiece = 1024 * 1024;

    public bool IsGzipped { get; init; }

    /// <summary>The connection is closed half-way through the body.</summary>
    public bool IsCutOff { get; init; }

    public static Reply Json(byte[] json, int status = 200) => new(status, "application/json; charset=utf-8", json);

    public static Reply Bytes(byte[] bytes) => new(200, "application/octet-stream", bytes);

    public static Reply Error(int status, string code, string message) =>
        Json(RecordJson.Inert.WriteBytes(new ErrorResponse { error_code = code, message = message }), status);

    public async Task WriteTo(HttpResponse response)
    {
        (response.StatusCode, response.ContentType, response.ContentLength) = (Status, ContentType, Body.Length);
        if (IsGzipped)
            response.Headers.ContentEncoding = "gzip";
        var rest = Body.AsMemory(0, IsCutOff ? Body.Length / 2 : Body.Length);
        while (!rest.IsEmpty)
        {
            var piece = rest[..Math.Min(rest.Length, LargestPiece)];
            await response.Body.WriteAsync(piece);
            rest = rest[piece.Length..];
        }
    }
}
