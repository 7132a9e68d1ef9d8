using System.Text;

namespace Pellox.Development;

/// <summary>One page of the <see cref="DebugBook"/>. It only looks, and creates nothing.</summary>
public sealed record PageInfo(string Name, Func<string>? ViewText)
{
    public bool IsUpdateEveryFrame { get; init; }
    public Action? OnSelect { get; init; }
    public Action? OnUnSelect { get; init; }

    /// <summary>A page that is written anew in every frame.</summary>
    public static PageInfo Live(string name, Action<StringBuilder> write)
    {
        var text = new StringBuilder();
        return new(name, Read) { IsUpdateEveryFrame = true };

        string Read()
        {
            write(text.Clear());
            return text.ToString().TrimEnd();
        }
    }
}
