/*
 * Shows the pick-up errands in one scroll, with a banner, an end time and a button that collects
 * them all. The first appearance draws from the list already held, without a request; a return
 * from a view that may have changed errands requests it again for the same schedule. Collecting
 * and jumping are left to the base class.
 */
using Korvane.Town.Mission;

namespace Pellox.Town.MissionPickup;

/// <summary>A few errands under a poster of their own. The button that opens it has fetched them.</summary>
public sealed class TownMissionPickupLayer : MissionListLayer<TownMissionPickupProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public UITextureLoader banner = null!;
    public Text limitText = null!;
    public CommonPushButton allReceiveButton = null!;

    MissionCellBase.CellData[] missions = [];

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        allReceiveButton.OnClickUp.AddListener(() => AllReceive(MissionCategory.pickup));
        scroll.Fill<MissionCellPickup>(cell => cell.Setup(missions[cell.Index]));
        // Without a schedule row only the banner is left out.
        if (MasterDataManager.Current.PickupMissionSchedule.FirstOrDefaultWithErrorLog(Properties.ScheduleId) is { } schedule)
            banner.Show(PathType.PickupMissionBanner, schedule.BannerResourceId);
    }

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        Setup();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (!ChangesNothing(viewName))
            this.Send(new MissionPickupListRequest { schedule_id = Properties.ScheduleId }, _ => Setup());
    }

    void Setup()
    {
        // Replaced before the scroll is set up, since its cells index this array.
        missions = MissionCellBase.InOrder(Missions.Pickup.entities);
        limitText.Format(Missions.Pickup.EndAt);
        allReceiveButton.IsInteractable = Missions.IsReceiveReward(MissionCategory.pickup);
        // Passes the same list to the home entity, if there is one, so that its badge follows.
        EntityRepository.GetOrNull<HomeEntity>()?.OnUpdatePickUpMissionBadge(Missions.Pickup);
        scroll.Setup(missions.Length);
        scroll.Refresh(isAllCell: true);
    }
}
