/*
 * Gives the kinds of errand row their category, which the base class puts into the message that
 * the accept button sends. The row for a chain's present step also shows the chain's totals and
 * opens its details. The last cell shows a single reward and has no errand behind it.
 */
namespace Korvane.Town.Mission;

public sealed class MissionCellDaily : MissionCellBase
{
    protected override MissionCategory Category => MissionCategory.daily;
}

public sealed class MissionCellMain : MissionCellBase
{
    protected override MissionCategory Category => MissionCategory.main;
}

public sealed class MissionCellPickup : MissionCellBase
{
    protected override MissionCategory Category => MissionCategory.pickup;
}

public sealed class SevenDaysChallengeMissionCell : MissionCellBase
{
    protected override MissionCategory Category => MissionCategory.campaign;
}

/// <summary>One step of a chain, only to be looked at.</summary>
public sealed class MissionCellSummary : MissionCellBase
{
    protected override MissionCategory Category => MissionCategory.limited;
}

/// <summary>The step that a chain has come to.</summary>
public sealed class MissionCellLimited : MissionCellBase
{
    public Text achievementMissionRateText = null!;
    public Text getPointText = null!;
    public CommonPushButton detailButton = null!;

    protected override MissionCategory Category => MissionCategory.limited;

    /// <summary>
    /// The base Setup comes first and sets Mission, which the buttons read. Both texts count over
    /// the whole chain, not this step: with 2 of 5 steps achieved, the rate text is given 2 and 5.
    /// </summary>
    public void Setup(CellData data, MissionListGroup chain)
    {
        Setup(data);
        getPointText.Format(chain.current_mission_point, chain.total_mission_point);
        achievementMissionRateText.Format(chain.achieved_mission_count, chain.total_mission_count);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Mission is read at the click, so a cell that was set up again reports the errand it
        // shows now.
        detailButton.OnClickUp.AddListener(() => this.PublishInTown(new MissionDetailMessage(Category, Mission!.Id)));
    }
}

/// <summary>One reward, for a list of more than an errand's row has room for.</summary>
public sealed class MissionLimitedRewardCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;

    public void Setup(MissionRewardData reward) => thumbnail.Setup(reward.ItemType, reward.ItemId, reward.Quantity);
}
