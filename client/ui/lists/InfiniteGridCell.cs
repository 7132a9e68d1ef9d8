namespace Pellox.Common;

/// <summary>A cell of a recycling list. It is filled anew whenever it is given another item.</summary>
public abstract class InfiniteGridCell : Component
{
    /// <summary>The item that it shows.</summary>
    public virtual int Index { get; set; }
}

/// <summary>A cell of a list whose items differ in size.</summary>
public abstract class VariableScrollSizeCell : InfiniteGridCell
{
    /// <summary>The list has given its object this size; a cell whose parts do not follow by themselves arranges them here.</summary>
    public virtual void SetSize(Vector2 size) { }
}
