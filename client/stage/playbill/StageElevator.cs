/*
 * Builds a column of floors, 1 and then the tens, and shows it in a scroll grid. Setup rebuilds
 * the floors and notes that of the current stage, while MarkFloorOf moves the marker as StageList
 * scrolls. FloorOf brings both to the same numbers: 7 gives 1, 10 gives 10 and 27 gives 20.
 */
namespace Korvane.Town.Produce;

/// <summary>Jumps the stage list to the first stage or to every tenth, and marks where it stands.</summary>
public sealed class StageElevator : Component
{
    const int LowestFloor = 1;
    const int Step = 10;

    public InfiniteGridScroll scroll = null!;

    StageElevatorCell.Parameter[] cellParameters = [];
    int selectedNumber;

    public int MarkerNumber { get; private set; }

    /// <summary>From the top down. They end below the first one that has no stage.</summary>
    public static StageElevatorCell.Parameter[] FloorsOf(IReadOnlyList<ProduceStageBase> stages)
    {
        List<StageElevatorCell.Parameter> floors = [new(LowestFloor, IsOverlay: false)];
        // Stages 10, 20 and 30 without a 40 give 30, 20, 10, 1, since each higher floor is put in
        // front.
        for (var number = Step; stages.FirstOrDefault(stage => stage.StageNumber == number) is { } stage; number += Step)
            floors.Insert(0, new(number, IsOverlay: !stage.IsUnlocked));
        return [.. floors];
    }

    public void Setup(IReadOnlyList<ProduceStageBase> stages, int currentStageNumber)
    {
        (cellParameters, selectedNumber) = (FloorsOf(stages), FloorOf(currentStageNumber));
        scroll.Setup(cellParameters.Length);
    }

    public void MarkFloorOf(int stageNumber)
    {
        // StageList calls this on each scroll change, so the work is left out while the floor
        // stays the same.
        if (MarkerNumber == FloorOf(stageNumber))
            return;
        MarkerNumber = FloorOf(stageNumber);
        // A floor that is not in the column gives -1, which becomes the top row.
        scroll.ScrollViewIndexToCenter(Math.Max(0, Array.FindIndex(cellParameters, floor => floor.Number == MarkerNumber)));
        scroll.Refresh();
    }

    protected override void OnCreated() => scroll.Fill<StageElevatorCell>(cell =>
    {
        var floor = cellParameters[cell.Index];
        cell.Setup(floor, isMarker: floor.Number == MarkerNumber, isSelected: floor.Number == selectedNumber);
    });

    static int FloorOf(int stageNumber) => Math.Max(LowestFloor, stageNumber - stageNumber % Step);
}
