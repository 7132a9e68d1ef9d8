/*
 * Lists the started stages in descending order in a grid of reused rows, beside an elevator and a
 * marker for prizes further up. Setup replaces the arrays that OnUpdateCell reads by row index,
 * and so has to do it before the scroll is set up and refreshed. FollowTopRow runs at the end of
 * Setup and on each scroll change, and keeps the marker and the elevator in step with the top row.
 * Messages switch the skip mode or jump to a floor.
 */
namespace Korvane.Town.Produce;

/// <summary>All stages that have started, the latest on top. Its rows publish what the player chooses.</summary>
public sealed class StageList : Component
{
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton topButton = null!;
    public StageElevator stageElevator = null!;

    /// <summary>Shown while a stage with a prize lies above the view.</summary>
    public Node missionMarker = null!;

    /// <summary>A row counts as the top one until less than this of it is left.</summary>
    public float cellEffectiveHeight = 40;

    ProduceStageData[] stages = [];
    FunctionUnlockData[] stageLockTargets = [];
    /// <summary>
    /// The lowest stage that still has a prize to win, or 0 for none, which keeps the marker
    /// hidden.
    /// </summary>
    int targetMissionNumber;
    bool isEnableSkip;

    public int SetupCurrentStageId { get; private set; }

    /// <summary>
    /// As the latest stage comes first, this finds the highest one that is unlocked.
    /// </summary>
    int TopStageIndex => Array.FindIndex(stages, stage => stage.IsUnlocked);

    public void Setup(ProduceStageData currantStage, int clearedMaxStageNumber, bool isEnableSkip, bool isForceScrollTop)
    {
        var countBefore = stages.Length;
        (SetupCurrentStageId, this.isEnableSkip) = (currantStage.Id, isEnableSkip);
        // Features that a cleared stage has already opened drop out here, so their rows get no
        // lock targets.
        stageLockTargets = [.. MasterDataManager.Current.FunctionUnlock.Where(row => row.ClearStageNumber > clearedMaxStageNumber)];
        stages = [.. MasterDataManager.Current.ProduceStage.Where(stage => stage.IsStarted).OrderByDescending(stage => stage.Order)];
        targetMissionNumber = stages.Where(StageCell.HasMissionReward).MinBy(stage => stage.Number)?.StageNumber ?? 0;
        stageElevator.Setup(stages, currantStage.StageNumber);
        // An unchanged count leaves the scroll position alone, so a plain refresh does not move
        // the list under the player's finger.
        if (stages.Length != countBefore)
            scroll.Setup(stages.Length);
        if (stages.Length != countBefore || isForceScrollTop)
            ScrollToViewStage(TopStageIndex);
        scroll.Refresh();
        FollowTopRow();
    }

    protected override void OnCreated()
    {
        scroll.Fill<StageCell>(OnUpdateCell);
        scroll.ScrollArea.ValueChanged.AddListener(FollowTopRow);
        topButton.OnClickUp.AddListener(() => ScrollToViewStage(TopStageIndex));
        Broker.Default.Subscribe<ChangeSkipMode>(message =>
        {
            isEnableSkip = message.IsEnable;
            scroll.Refresh();
        }).AddTo(this);
        Broker.Default.Subscribe<SelectStageElevatorCell>(message =>
        {
            if (Node.ActiveInHierarchy)
                ScrollToViewStage(Array.FindIndex(stages, stage => stage.StageNumber == message.Number));
        }).AddTo(this);
    }

    void OnUpdateCell(StageCell cell)
    {
        var stage = stages[cell.Index];
        var lockTargets = stageLockTargets.AllWith(row => row.ClearStageNumber, stage.Number);
        cell.Setup(stage, lockTargets, isSelect: stage.Id == SetupCurrentStageId, isEnableSkip);
    }

    // As the second row, so that one sees what comes next.
    void ScrollToViewStage(int index)
    {
        scroll.ScrollArea.StopMovement();
        // For index 5, row 4 goes to the top and row 5 stands below it.
        scroll.ScrollToViewIndex(index - 1, isFitToTop: true);
    }

    void FollowTopRow()
    {
        // Without stages the upper bound below would be -1, and Math.Clamp throws when it lies
        // under the lower one.
        if (stages is [])
            return;
        var pitch = scroll.Settings.GetInterval(scroll.ScrollSize.GetMinCellSize()).Y;
        var topRow = stages[Math.Clamp((int)MathF.Round((scroll.StartDistance + cellEffectiveHeight) / pitch), 0, stages.Length - 1)];
        // Numbers fall from top to bottom, so a prize stage with a higher number than the top row
        // lies above the view.
        missionMarker.SetActive(topRow.StageNumber < targetMissionNumber);
        stageElevator.MarkFloorOf(topRow.StageNumber);
    }
}
