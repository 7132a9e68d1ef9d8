/*
 * Shows one floor of StageElevator and publishes its number on a tap, which StageList answers by
 * scrolling there.
 */
namespace Korvane.Town.Produce;

public sealed class StageElevatorCell : InfiniteGridCell
{
    public Text numberText = null!;
    public CommonPushButton button = null!;

    /// <summary>
    /// Kept for the listener, which is added once while Setup may give the cell another floor.
    /// </summary>
    int number;

    public void Setup(Parameter parameter, bool isMarker, bool isSelected)
    {
        numberText.Set(number = parameter.Number);
        Node.SetState("marked", isMarker);
        button.IsLocked = parameter.IsOverlay;
        button.IsOn = isSelected;
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => Broker.Default.Publish(new SelectStageElevatorCell(number)));

    /// <param name="IsOverlay">The floor's stage is still locked.</param>
    public sealed record Parameter(int Number, bool IsOverlay);
}
