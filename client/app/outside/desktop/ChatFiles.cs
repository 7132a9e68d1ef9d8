/*
 * Post answers at once with a refusal if IsRefusing is set or the form has no token. Otherwise a
 * job writes the fields to post.txt, and the attachment beside it, in a new folder. Both outcomes
 * have status 200, so a caller must read "ok" in the body.
 */
using System.Collections.ObjectModel;
using System.Text.Json;

namespace Pellox.Outside;

/// <summary>Leaves each post in a folder of its own. Like the real chat, it refuses with status 200.</summary>
public sealed class ChatFiles : IChatService
{
    public static string Folder => Path.Combine(StandIn.Folder, "chat");

    public bool IsRefusing { get; set; }

    public Job<HttpAnswer> Post(string path, IReadOnlyDictionary<string, string> form, ChatAttachment? file, CancellationToken abort)
    {
        if (IsRefusing || string.IsNullOrEmpty(form.GetValueOrDefault("token")))
            return Job.Completed(Answer(new { ok = false, error = "not_authed" }));
        var folder = Path.Combine(Folder, $"{Guid.CreateVersion7():N}");
        return Job.Run(() =>
        {
            // Checked once, before anything is written, so a later abort leaves a complete post.
            abort.ThrowIfCancellationRequested();
            Directory.CreateDirectory(folder);
            var fields = form.Where(field => field.Key != "token").Select(field => $"{field.Key}: {field.Value}");
            File.WriteAllLines(Path.Combine(folder, "post.txt"), fields.Prepend(path));
            if (file is null)
                return Answer(new { ok = true });
            // Only the extension of the given name is used: "shot.png" is stored as "file.png".
            var stored = Path.Combine(folder, $"file{Path.GetExtension(file.FileName)}");
            File.WriteAllBytes(stored, file.Bytes);
            return Answer(new { ok = true, file = new { permalink = new Uri(stored).AbsoluteUri } });
        });
    }

    static HttpAnswer Answer(object body) => new(200, ReadOnlyDictionary<string, string>.Empty, JsonSerializer.SerializeToUtf8Bytes(body));
}
