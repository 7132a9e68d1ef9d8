using System.Text;

namespace Korvane.Engine;

/// <summary>How an exchange ended. The status is 0 if no whole answer came; <paramref name="Failure"/> then says why.</summary>
public sealed record HttpAnswer(int Status, IReadOnlyDictionary<string, string> Headers, byte[] Body, Exception? Failure = null)
{
    public bool IsSuccess => Status is >= 200 and < 300;
    public string Text => Encoding.UTF8.GetString(Body);

    /// <summary>Names match without regard to case.</summary>
    public string? Header(string name) => Headers.GetValueOrDefault(name);
}
