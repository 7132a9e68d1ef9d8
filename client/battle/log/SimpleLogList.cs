namespace Korvane.Town.Battle;

/// <summary>The newest lines, rolling upwards. Its cells are made once and go round.</summary>
public sealed class SimpleLogList : Component
{
    [Below, Prototype] public LogCell cellPrototype = null!;

    /// <summary>A column that stands on the lower edge.</summary>
    public Node content = null!;

    /// <summary>Lifts the column by a line.</summary>
    public Tween roll = null!;

    public int maxCellCount = 50;

    readonly Queue<LogCell> cellList = [];

    public void PushLog(LogCell.Parameter parameter)
    {
        var cell = cellList.Count < maxCellCount ? cellPrototype.Copy(content) : cellList.Dequeue();
        cellList.Enqueue(cell);
        cell.Node.SetActive(true);
        cell.Node.SetAsLastSibling();
        cell.Setup(parameter);
        roll.PlayAnimation();
    }

    public void Clear()
    {
        foreach (var cell in cellList)
            cell.Node.SetActive(false);
    }
}
