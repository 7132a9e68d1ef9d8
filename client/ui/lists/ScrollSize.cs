namespace Pellox.Common;

/// <summary>Knows how large the items of a list are and where they lie. A line is a row, or a column if the list runs across.</summary>
public abstract class ScrollSize(ScrollSettings settings)
{
    public ScrollSettings Settings => settings;

    /// <summary>The line at a position of the content, which grows downward and falls to the right.</summary>
    public int GetLineNumber(float position) =>
        LineAt(settings.IsVertical ? position - settings.Padding.Top : -position - settings.Padding.Left);

    public abstract Vector2 GetCellSize(int lineNo);

    public abstract Vector2 GetMinCellSize();

    /// <summary>From the content's upper left corner, y up.</summary>
    public Vector2 GetCellPosition(int lineNo, int lineViewIndex) =>
        (new Vector2(settings.Padding.Left, settings.Padding.Top) + PlaceOf(lineNo, lineViewIndex)) * new Vector2(1, -1);

    /// <summary>Sets the list up with the items it has.</summary>
    internal abstract void LayOut();

    private protected abstract int LineAt(float distance);

    private protected abstract Vector2 PlaceOf(int lineNo, int lineViewIndex);
}
