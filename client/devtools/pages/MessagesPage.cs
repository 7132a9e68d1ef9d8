/*
 * Lists the names of the messages that pass through the default broker. Selecting the page
 * subscribes Note, which fills the list, and Write prints that list in every frame. Unselecting
 * unsubscribes but keeps the lines for the next visit.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>The messages of the process-wide broker as they go by. It listens only while it is shown.</summary>
public sealed class MessagesPage
{
    const int MostLines = 30;

    readonly List<(string Name, int Count)> lines = [];

    public PageInfo Page => PageInfo.Live("Messages", Write) with
    {
        OnSelect = () => Broker.Default.Publishing += Note,
        OnUnSelect = () => Broker.Default.Publishing -= Note,
    };

    void Write(StringBuilder text)
    {
        text.AppendLine("Newest first:");
        foreach (var (name, count) in lines)
            text.AppendLine(count > 1 ? $"{name} ×{count}" : name);
    }

    void Note(Type type, object? message)
    {
        // An API response goes by the name of its response type, which tells one response from
        // another.
        var name = message is ResponseApiMessage { ResponseType: { } response } ? response.Name : type.Name;
        // Only an unbroken run is counted together: A, A, B, A gives A, B, A ×2.
        if (lines is [var newest, ..] && newest.Name == name)
            lines[0] = (name, newest.Count + 1);
        else
            lines.Insert(0, (name, 1));
        if (lines.Count > MostLines)
            lines.RemoveAt(MostLines);
    }
}
