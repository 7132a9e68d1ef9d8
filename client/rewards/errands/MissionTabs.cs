/*
 * Holds the pages of the errand dialog, which differ in their part of the mission list and in what
 * stands above it. Initialize ties the scroll's cells to the missions array once; after that,
 * Setup fetches the current entries and Refresh sorts them and redraws the cells. The daily and
 * limited pages also feed a point gauge.
 */
namespace Korvane.Town.Mission;

/// <summary>One page of the errands.</summary>
public abstract class MissionTabBase : Component
{
    public InfiniteGridScroll scroll = null!;

    /// <summary>The key of its tab's caption.</summary>
    public string title = "";

    MissionCellBase.CellData[] missions = [];

    public abstract MissionCategory Category { get; }

    protected static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();

    /// <summary>
    /// The callback reads the field anew for each cell, so Refresh can swap the array without tying
    /// the cells again.
    /// </summary>
    public void Initialize() => scroll.Fill<MissionCellBase>(cell => OnCellUpdated(cell, missions[cell.Index]));

    /// <summary>Builds the page anew from what the server said last.</summary>
    public abstract void Setup();

    protected virtual void OnCellUpdated(MissionCellBase cell, MissionCellBase.CellData mission) => cell.Setup(mission);

    protected void Refresh(IEnumerable<MissionListEntity> entries)
    {
        // Must come before the scroll is set up, because the cells look up their data in this
        // array by index.
        missions = MissionCellBase.InOrder(entries);
        scroll.Setup(missions.Length);
        scroll.Refresh(isAllCell: true);
    }
}

public sealed class MissionTabMain : MissionTabBase
{
    public override MissionCategory Category => MissionCategory.main;

    public override void Setup() => Refresh(Missions.Main.entities);
}

public sealed class MissionTabDaily : MissionTabBase
{
    public MissionPointBonus missionPointBonus = null!;

    public override MissionCategory Category => MissionCategory.daily;

    public override void Setup()
    {
        missionPointBonus.Setup(Missions.Daily.point_info, Category);
        Refresh(Missions.Daily.entities);
    }
}

public sealed class MissionTabLimited : MissionTabBase
{
    public MissionPointBonus missionPointBonus = null!;
    public Text termText = null!;

    public override MissionCategory Category => MissionCategory.limited;

    public override void Setup()
    {
        var limited = Missions.Limited;
        var schedule = MasterDataManager.Current.LimitedMissionSchedule.FirstOrDefaultWithErrorLog(limited.schedule_id);
        // Without a schedule the term is hidden, and the rest of the page is still filled.
        termText.Node.SetActive(schedule is not null);
        if (schedule is not null)
            termText.Format(ServerDateTime.MoveToServerTimeZone(schedule.StartAt), ServerDateTime.MoveToServerTimeZone(schedule.EndAt));
        missionPointBonus.Setup(limited.point_info, Category);
        Refresh(limited.mission_groups.Select(chain => chain.entity));
    }

    /// <summary>
    /// The chain is looked up by its entry, not by the cell's index, because sorting and left-out
    /// rows make the two orders differ. The scroll's cells must be MissionCellLimited, or the cast
    /// throws.
    /// </summary>
    protected override void OnCellUpdated(MissionCellBase cell, MissionCellBase.CellData mission) =>
        ((MissionCellLimited)cell).Setup(mission, Missions.Limited.mission_groups.First(chain => chain.entity == mission.Response));
}
