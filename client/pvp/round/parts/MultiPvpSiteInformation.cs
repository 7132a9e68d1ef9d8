/*
 * Fills the view of one lamp from its own data, from what the map holds about it and from the
 * rules of its level. The map's detail and the rules can each be null for a lamp not known well
 * enough, and the texts and prize lists then show their unknown form. The two prize lists draw
 * pooled thumbnails, so Setup can be called again for another lamp.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>What is known of a lamp: on the map, in the list of lamps, and beside a team that is being chosen.</summary>
public sealed class MultiPvpSiteInformation : Component
{
    public MultiPvpLandmarkIcon? landmarkIcon;
    public Text siteNameText = null!;
    public Text levelText = null!;
    public Text ownerNameText = null!;
    public Text defenseCountText = null!;
    public Text entryCountText = null!;
    public Text? requiredUnitCountText;
    [Below] public List<ElementTypeIcon> elementIcons = [];
    public MultiPvpSiteDetailRewardList firstRewardList = null!;
    public MultiPvpSiteDetailRewardList ownedRewardList = null!;

    /// <summary>A first prize that the player has had bears a stamp.</summary>
    public bool stampsReceived = true;

    public void Setup(MultiPvpSiteData site)
    {
        var (seen, rules) = (Map.GetReferableSite(site.Id), RulesOf(site.Id));
        var (owner, strays) = (Map.GetOwnerPlayer(site.Id), Map.GetNpcSettingId(site.Id));
        landmarkIcon?.Setup(site);
        siteNameText.Value = site.Name;
        levelText.Value = rules is null
            ? LocalizationText.Get("round.level.unknown")
            : LocalizationText.Format("round.level", rules.Level, rules.PointAtCheckpoint, rules.PointAtEndOfConquest);
        // Name and rank both come from the owner if there is one, otherwise from the Strays'
        // setting.
        ownerNameText.Format(MultiPvpPlayerDisplayInformation.NameOf(this, owner, strays), owner?.rank ?? Strays(strays)?.NpcRank);
        defenseCountText.Format(Map.GetDefenseCount(site.Id));
        entryCountText.Format(Map.GetEntryCount(site.Id));
        // The cast gives the number and the "?" a common type, which the ?? operator needs.
        requiredUnitCountText?.Format((object?)rules?.MinimumUnitsRequiredForAction ?? "?");
        // Zip stops at the shorter side, so a view with two icons shows just the first two of the
        // three elements.
        foreach (var (icon, element) in elementIcons.Zip([site.ElementType1, site.ElementType2, site.ElementType3]))
            icon.Setup(element);
        firstRewardList.Setup(seen?.first_conquest_site_reward_group_id, stampsReceived && seen is { is_conquered: true });
        ownedRewardList.Setup(seen?.owned_site_reward_group_id, isStamp: false);
    }
}

/// <summary>
/// Shows the rows of one reward group as thumbnails. A null group gives a single unknown thumbnail,
/// while a group without rows gives an empty list.
/// </summary>
public sealed class MultiPvpSiteDetailRewardList : Component
{
    [Below, Prototype] public MultiPvpSiteDetailRewardThumbnail thumbnailTemplate = null!;

    /// <summary>
    /// Built on first use, when the template has already been assigned.
    /// </summary>
    ComponentPool Pool => field ??= new(thumbnailTemplate);

    /// <param name="rewardGroupId">Null for a lamp that the player has not seen.</param>
    public void Setup(int? rewardGroupId, bool isStamp)
    {
        // Without this the thumbnails of the previous lamp would stay in front of the new ones.
        Pool.ReturnAll();
        if (rewardGroupId is null)
            Pool.Get<MultiPvpSiteDetailRewardThumbnail>().SetupForUnknown();
        foreach (var row in MasterDataManager.Current.MultiPvpSiteRewardDetail.Where(row => row.SiteRewardGroupId == rewardGroupId))
            Pool.Get<MultiPvpSiteDetailRewardThumbnail>().Setup(row.ItemType, row.ItemId, row.Quantity, isStamp);
    }
}
