/*
 * Sends messages, snippets and files to the team chat as form posts. The three public methods
 * differ in endpoint and fields and meet in Post, which adds the token and starts PostRequest as a
 * routine. That routine waits for the answer or the deadline, lets ErrorOf judge it and then calls
 * back with the body or null.
 */
using System.Text.Json;
using Pellox.Outside;

namespace Thandry.Services.Core;

/// <summary>Posts to the team chat. A callback gets the answer once, or none if the post was refused, failed or took too long.</summary>
public sealed class SlackApi(string token, string channel = "")
{
    public const string MessageOnlyEndpoint = "/api/chat.postMessage";
    public const string FileUploadEndpoint = "/api/files.upload";

    const float TimeoutSeconds = 20;

    /// <summary>Without one, nothing is posted and nobody is called back.</summary>
    public string Token { get; set; } = token;

    public string TargetChannel { get; set; } = channel;

    public void PostSimply(string message, Action<byte[]?> onResponse) =>
        Post(MessageOnlyEndpoint, [("channel", TargetChannel), ("text", message)], null, onResponse);

    /// <summary>
    /// The content travels as a form field, whereas PostFile sends its bytes as an attachment.
    /// </summary>
    public void PostSnippet(string message, string fileName, string content, Action<byte[]?> onResponse) =>
        Post(FileUploadEndpoint, [.. UploadFields(message, fileName), ("content", content)], null, onResponse);

    public void PostFile(string message, string fileName, byte[] bytes, string mimeType, Action<byte[]?> onResponse) =>
        Post(FileUploadEndpoint, UploadFields(message, fileName), new(fileName, bytes, mimeType), onResponse);

    static IEnumerator PostRequest(string path, IReadOnlyDictionary<string, string> form, ChatAttachment? file, Action<byte[]?> onResponse)
    {
        using var abort = new CancellationTokenSource();
        var (request, deadline) = (OutsideServices.Chat.Post(path, form, file, abort.Token), Time.Real + TimeoutSeconds);
        // Polls once per frame, so the deadline is noticed on the first frame after it passes.
        while (!request.IsDone && Time.Real < deadline)
            yield return null;
        // Stops a request that has outlived the deadline; for a finished one it changes nothing.
        abort.Cancel();
        // An answer is judged by ErrorOf; without one, the request's own error counts, and if
        // there is none either, time ran out.
        var error = request.Result is { } answer ? ErrorOf(answer) : request.Error?.Message ?? "timeout";
        if (error is not null)
            Log.Warning($"SlackApi Error : {request.Result?.Status ?? 0}, {error}");
        onResponse(error is null ? request.Result!.Body : null);
    }

    static string? ErrorOf(HttpAnswer answer)
    {
        if (!answer.IsSuccess)
            return answer.Failure?.Message ?? answer.Text;
        try
        {
            // The chat can refuse a post with a successful HTTP status, so the body decides:
            // {"ok":false} returns the answer's text as the error. The web options let "ok" match
            // Ok. A body that is not JSON becomes an error as well, so the callback still runs.
            return JsonSerializer.Deserialize<Verdict>(answer.Body, JsonSerializerOptions.Web) is { Ok: true } ? null : answer.Text;
        }
        catch (JsonException exception)
        {
            return exception.Message;
        }
    }

    (string, string)[] UploadFields(string message, string fileName) =>
        [("channels", TargetChannel), ("initial_comment", message), ("filename", fileName)];

    void Post(string path, (string Name, string Value)[] fields, ChatAttachment? file, Action<byte[]?> onResponse)
    {
        if (Token is "")
            return;
        var form = new OrderedDictionary<string, string> { ["token"] = Token };
        foreach (var (name, value) in fields)
            form[name] = value;
        RoutineRunner.Run(PostRequest(path, form, file, onResponse));
    }

    sealed record Verdict(bool Ok);
}
