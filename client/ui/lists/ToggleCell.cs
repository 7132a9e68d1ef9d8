namespace Pellox.Common;

/// <summary>A cell that can be chosen.</summary>
public abstract class ToggleCell : InfiniteGridCell
{
    public abstract bool IsOn { get; set; }

    /// <summary>Says that it has been switched on, so that a <see cref="ScrollToggleGroup"/> switches the others off.</summary>
    public void PublishMessage() => Broker.Default.Publish(new UpdateSelectToggleCell(this));
}

public readonly record struct UpdateSelectToggleCell(ToggleCell SelectCell);

public class ToggleCellModel
{
    public bool IsOn { get; set; }
}

public class ToggleCellModel<T> : ToggleCellModel
{
    public required T Model { get; set; }
}
