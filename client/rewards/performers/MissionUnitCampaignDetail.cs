/*
 * Shows the chosen campaign's period, performers and errands. Setup resolves the server's entries
 * against the master data into the groups array, and the scroll's fill callback, registered on
 * creation, reads that array by cell index. The array therefore has to be replaced before the grid
 * is set up and refreshed.
 */
namespace Pellox.Town.MissionUnitCampaign;

/// <summary>The performers of one campaign and its errands. With two, each row has the rewards of both.</summary>
public sealed class MissionUnitCampaignDetail : Component
{
    [Below] public List<AvatarInfo> avatarInfos = [];
    public InfiniteGridScroll scroll = null!;
    public Text periodText = null!;

    UnitCampaignMissionGroupData[] groups = [];
    bool isSingle;

    public void Setup(MissionListUnitCampaign campaign)
    {
        var tables = MasterDataManager.Current;
        var avatars = campaign.avatar_groups.OrderBy(avatar => avatar.avatar_id).ToList();
        Node.SetActive(true);
        isSingle = avatars.Count < 2;
        periodText.Format(campaign.EndAt);
        // A slot beyond the number of performers gets null and hides itself: with one performer,
        // the second slot disappears.
        foreach (var (index, info) in avatarInfos.Index())
            info.Setup(avatars.ElementAtOrDefault(index));

        // The errands are read from the last performer's entries, the one with the highest
        // avatar_id. Entries without a mission or group in the master data are dropped, and no
        // performers give an empty grid.
        groups = [.. (avatars.LastOrDefault()?.entities ?? [])
            .Select(entry => tables.UnitCampaignMission.FirstOrDefaultWithErrorLog(entry.mission_id)?.MissionGroup)
            .OfType<UnitCampaignMissionGroupData>().OrderBy(group => group.SortOrder)];
        scroll.Setup(groups.Length);
        scroll.Refresh(isAllCell: true);
        scroll.ScrollToTop();
    }

    protected override void OnCreated() =>
        scroll.Fill<MissionUnitCampaignMissionCell>(cell => cell.Setup(groups[cell.Index], isSingle));
}

/// <summary>One performer of a campaign; locked until they have joined.</summary>
public sealed class AvatarInfo : Component
{
    public AvatarThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text titleText = null!;

    public void Setup(MissionListAvatarGroup? group)
    {
        // A performer missing from the master data hides the slot just as a null group does.
        var avatar = group is null ? null : MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(group.avatar_id);
        Node.SetActive(avatar is not null);
        if (avatar is null)
            return;
        thumbnail.Setup(new AvatarThumbnailModel(avatar));
        (nameText.Value, titleText.Value) = (avatar.Name, avatar.Title);
        Node.SetState(States.Locked, group!.is_locked);
    }
}
