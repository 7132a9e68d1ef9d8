namespace Korvane.Engine;

/// <summary>A layout has mistakes. Each names its file, line and column.</summary>
public sealed class LayoutException(IReadOnlyList<string> mistakes) : Exception(string.Join('\n', mistakes))
{
    public IReadOnlyList<string> Mistakes => mistakes;
}
