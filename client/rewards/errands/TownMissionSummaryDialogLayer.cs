namespace Korvane.Town.Mission;

/// <summary>All steps of a chain of errands: those before the present one have been collected.</summary>
public sealed class TownMissionSummaryDialogLayer : ViewLayer<TownMissionSummaryDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    protected override void InitializeOnce()
    {
        var entry = Properties.Mission;
        var steps = entry is null ? [] : PlayerMissionListEntity.GetOrCreate().GetMissionDataByMissionGroup(entry);
        var current = Array.FindIndex(steps, step => step.Id == entry!.mission_id);
        // What counts for the present step counts for the later ones too.
        scroll.Fill<MissionCellSummary>(cell => cell.Setup(
            new(cell.Index == current ? entry : null, steps[cell.Index]), forceReceived: cell.Index < current, entry!.achieved_count));
        scroll.Setup(steps.Length);
        this.OpenUntilClosed(dialog);
    }
}
