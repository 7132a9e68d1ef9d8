/*
 * Collects the names of messages published through `Broker.Default` and merges immediate repeats
 * into a count. Each `Write` renews the subscription and its time stamp; `Note` unsubscribes
 * itself at the first message that comes more than a second after the last write.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>The messages of the process-wide broker as they go by. It listens only while it is shown.</summary>
public sealed class MessagesPage : IDevPage
{
    const int MostLines = 30;
    const float HiddenAfterSeconds = 1;

    readonly List<(string Name, int Count)> lines = [];
    double shownAt;

    public string Title => "Messages, newest first";

    public void Write(StringBuilder text)
    {
        shownAt = Time.Unscaled;
        // Removing first keeps it to one subscription; removing a handler that isn't there does
        // nothing.
        Broker.Default.Publishing -= Note;
        Broker.Default.Publishing += Note;
        foreach (var (name, count) in lines)
            text.AppendLine(count > 1 ? $"{name} ×{count}" : name);
    }

    void Note(Type type, object? message)
    {
        if (Time.Unscaled - shownAt > HiddenAfterSeconds)
        {
            Broker.Default.Publishing -= Note;
            return;
        }
        var name = message is ResponseApiMessage { ResponseType: { } response } ? response.Name : type.Name;
        if (lines is [var newest, ..] && newest.Name == name)
            lines[0] = (name, newest.Count + 1);
        else
            lines.Insert(0, (name, 1));
        if (lines.Count > MostLines)
            lines.RemoveAt(MostLines);
    }
}
