/*
 * Shows the prizes of one won campaign, which it finds by unique id among the campaigns held by
 * HomeEntity. Every reward gets its own copy of prizeTemplate, filled in by CampaignPrize. The
 * Normal1 button passes the campaign's id to SometimesCampaignWinnerButton and then opens the
 * address from FormUrl in the browser, while closing the dialog closes the view.
 */
using Korvane.Common.GlobalMenu;

namespace Korvane.Common;

/// <summary>The real prizes that the player has won in a raffle, and the way to the form that asks where to send them.</summary>
public sealed class CommonCampaignWinnerDialogLayer : ViewLayer<CampaignWinnerProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text endAtText = null!;
    [Below, Prototype] public CampaignPrize prizeTemplate = null!;

    /// <summary>
    /// The arguments fill the address template by position, so their order must match its
    /// placeholders. The texts are escaped because characters such as "&amp;" would otherwise break
    /// up the query.
    /// </summary>
    public static string FormUrl(LotteryCampaignCampaign campaign) => string.Format(
        Environment.CampaignWinnerUrl, Uri.EscapeDataString(campaign.url_param), Uri.EscapeDataString(PlayerEntity.PlayerId),
        WorldSettings.CurrentWorldId, Uri.EscapeDataString(campaign.unique_id));

    protected override void InitializeOnce()
    {
        var id = Properties.CampaignUniqueId;
        // A missing HomeEntity ends here just like an unknown id: the view closes before the
        // dialog has opened.
        if (EntityRepository.GetOrNull<HomeEntity>()?.LotteryCampaigns.FirstOrDefault(won => won.unique_id == id) is not { } campaign)
        {
            Log.Error($"存在しない当選者ユニークIDです => {id}");
            CloseView();
            return;
        }
        endAtText.Set(campaign.EndAt);
        foreach (var reward in campaign.rewards)
            prizeTemplate.Copy(prizeTemplate.Node.Parent).Setup(reward);
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => OpenForm(campaign)).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open(new(campaign.name) { UseBuiltinTitleText = true });
    }

    static void OpenForm(LotteryCampaignCampaign campaign)
    {
        SometimesCampaignWinnerButton.PushBadgeUniqueId(campaign.unique_id);
        Browser.OpenUrl(FormUrl(campaign));
    }
}

public sealed class CampaignPrize : Component
{
    public Text labelText = null!;
    public Text rewardsText = null!;

    public void Setup(LotteryCampaignReward reward)
    {
        // Switches the copy on, so the template itself may be inactive.
        Node.SetActive(true);
        (labelText.Value, rewardsText.Value) = (reward.label, string.Join('\n', reward.rewards));
    }
}
