namespace Pellox.Outside;

/// <summary>The developers' team chat.</summary>
public interface IChatService
{
    /// <summary>Posts a form to a method of the chat's web API.</summary>
    Job<HttpAnswer> Post(string path, IReadOnlyDictionary<string, string> form, ChatAttachment? file, CancellationToken abort);
}

public sealed record ChatAttachment(string FileName, byte[] Bytes, string MimeType);
