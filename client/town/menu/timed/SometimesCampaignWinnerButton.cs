/*
 * Shows a shortcut for each campaign won and remembers in the player prefs whose badge is out. The
 * stored list holds the ids that are done with, so a badge is lit for an id that is absent from
 * it. SometimesButtons takes ValidIds, prunes the list by them and sets up one copy for each.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>The player has won in a campaign. The badge stays until they have gone on to claim the prize.</summary>
public sealed class SometimesCampaignWinnerButton : MenuComponent
{
    public CommonPushButton winnerButton = null!;
    public CommonBadge winnerBadge = null!;

    public string CurrentUniqueId { get; private set; } = "";

    static List<string> BadgeUniqueIds => PlayerPrefsJson.GetPrefsList<string>(PlayerPrefsKeys.LotteryCampaignBadge);

    public static bool IsBadge(string uniqueId) => !BadgeUniqueIds.Contains(uniqueId);

    /// <summary>Puts the campaign's badge out for good.</summary>
    public static void PushBadgeUniqueId(string uniqueId)
    {
        // Keeps an id from being stored twice.
        if (IsBadge(uniqueId))
            PlayerPrefsJson.SetPrefsList<string>(PlayerPrefsKeys.LotteryCampaignBadge, [.. BadgeUniqueIds, uniqueId]);
    }

    /// <summary>Forgets all campaigns but these.</summary>
    public static void RefreshSaveUniqueIds(string[] validIds)
    {
        var stored = BadgeUniqueIds;
        // Writes only if something was removed. With [a, b, c] stored and [b, d] valid, [b] is
        // saved; d is not added, so its badge stays lit.
        if (stored.RemoveAll(id => !validIds.Contains(id)) == 0)
            return;
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.LotteryCampaignBadge, stored);
        Settings.Save();
    }

    /// <summary>
    /// Empty without a Home. A campaign whose end is exactly now is already out.
    /// </summary>
    internal static string[] ValidIds() =>
        [.. (Home?.LotteryCampaigns ?? []).Where(campaign => ServerDateTime.Now < campaign.EndAt).Select(campaign => campaign.unique_id)];

    public void Setup(string uniqueId)
    {
        CurrentUniqueId = uniqueId;
        Node.SetActive(true);
        winnerBadge.SetActive(IsBadge(uniqueId));
    }

    protected override void OnCreated()
    {
        winnerButton.OnClickUp.AddListener(OnClickButton);
        // The stored list can change while another view is in front, so the badge is read again on
        // return.
        On<ViewResume>(() => winnerBadge.SetActive(IsBadge(CurrentUniqueId)));
    }

    void OnClickButton()
    {
        // The copy can outlast its campaign until the next refresh; a click then gives a toast and
        // hides it.
        if (ValidIds().Contains(CurrentUniqueId))
        {
            ViewDirector.Current.Push("CommonCampaignWinnerDialog", new CampaignWinnerProperties { CampaignUniqueId = CurrentUniqueId });
            return;
        }
        this.ShowLocalizedToast("SometimesCampaignWinnerButton-01");
        Node.SetActive(false);
    }
}
