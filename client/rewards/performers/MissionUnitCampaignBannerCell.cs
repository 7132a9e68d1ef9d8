/*
 * Shows one campaign as a poster in a grid cell and reports clicks on it. Setup runs whenever the
 * grid fills the cell, while the click handler is added once on creation and reads the schedule id
 * that the latest Setup stored.
 */
using Korvane.Town;

namespace Pellox.Town.MissionUnitCampaign;

/// <summary>On the Town's broker.</summary>
public readonly record struct ClickBannerMessage(int ScheduleId);

public sealed class MissionUnitCampaignBannerCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text namesText = null!;
    public CommonBadge badge = null!;

    int scheduleId;

    public void Setup(MissionListOpenedUnitCampaign campaign, bool isSelected)
    {
        scheduleId = campaign.schedule_id;
        // The schedule's own picture wins if its id is not 0. Without a schedule, or with an id of
        // 0, the gacha group id picks the picture.
        var pictureId = campaign.Schedule is { BannerResourceId: not 0 and var own } ? own : campaign.gacha_menu_group_id;
        banner.SetupTextureLoader(ResourcePaths.Format(PathType.GachaBanner, pictureId, Locale.Current.LanguageShort));
        banner.SetupRemainingTime(campaign.EndAt);
        banner.Button.IsOn = isSelected;
        badge.SetActive(campaign.is_show_badge);
        namesText.Value = string.Join(LocalizationText.Get("stars.and"), MasterDataManager.Current.UnitCampaignMission
            .Where(mission => mission.MissionGroup?.ScheduleId == scheduleId).Select(mission => mission.AvatarId).Distinct()
            .Select(id => MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(id)?.Name));
    }

    protected override void OnCreated() => banner.Button.OnClickUp.AddListener(() =>
    {
        // The selected poster's button is on, so clicking it again publishes nothing.
        if (!banner.Button.IsOn)
            this.PublishInTown(new ClickBannerMessage(scheduleId));
    });
}
