/*
 * Hosts the tabs of the bulk battle and the video button beside them. InitializeOnce gives every
 * tab the same use button, and the dialog's tab events decide which content is current and
 * receives the clicks. ShowContent redraws the scene and the current tab whenever a tab opens,
 * another view closes over this one, or the result of an absence is closed. The video button has
 * its own daily count, which is also refreshed when the player's status changes.
 */
using Korvane.Common;

namespace Korvane.Town.Produce;

/// <summary>Plays hours of shows at once, for Sea Glass, a video or a ticket. The report of an absence shows what they brought.</summary>
public sealed class TownBulkProduceDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    /// <summary>One for each tab.</summary>
    public List<BulkProduceContentBase> contents = [];

    public Text sceneText = null!;
    public CommonAutoRemakeConfigButton remakeConfigButton = null!;
    public CommonProduceCampaignOverview campaignOverview = null!;
    public CommonPushButton stageUpPassButton = null!;
    public CommonPushButton useButton = null!;
    public CommonPushButton advertisementRewardButton = null!;
    public Text advertisementRewardRemainingCountText = null!;

    BulkProduceContentBase? currentContent;

    /// <summary>
    /// The values are tab indexes and must match the order of contents, since OnTabChanged looks
    /// the content up by index.
    /// </summary>
    public enum TabType { Coin, Ticket }

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();
    static int AdvertisementLimit => CommonSettingType.produce_bulk_battle_with_advertisement_limit.ToValue();
    static int RemainingAdvertisements => AdvertisementLimit - Produce.BulkBattleStatus.today_executed_count_with_advertisement;

    /// <summary>The tickets come first only when nothing is free.</summary>
    public static TabType GetStartTabIndex()
    {
        // A first step priced at zero counts as free just like a pass.
        var isFree = BulkProduceCoinContent.FreeCount > 0 || BulkProduceCoinContent.NextPrice is { RequiredCoin: 0 };
        var hasTicket = BulkProduceTicketContent.Tickets.Any(BulkProduceTicketContent.IsHeld);
        // With no free battle, a ticket in hand and one use left today, the ticket tab opens; if
        // any of these fails, it is the coin tab.
        return !isFree && hasTicket && BulkProduceTicketContent.RemainingCount > 0 ? TabType.Ticket : TabType.Coin;
    }

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<CloseResumeResultMessage>(_ => ShowContent()).AddTo(this);
        Broker.Default.Subscribe<UpdateProduceBulkBattlePlayerStatusMessage>(_ => UpdateAdvertisementButton()).AddTo(this);
        contents.ForEach(content => content.Setup(useButton));
        // The handler asks for the current content at each click, so one listener serves all tabs.
        useButton.OnClickUp.AddListener(() => currentContent?.ClickUse());
        advertisementRewardButton.OnClickUp.AddListener(OnClickAdvertisementReward);
        stageUpPassButton.OnClickUp.AddListener(
            () => this.OpenSeasonTickets(CommonSettingType.bulk_battle_ticket_pass_group_id.ToValue()));
        dialog.OnTabChanged.AddListener(OnTabChanged);
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce() => dialog.Open(new Parameters { StartTabIndex = (int)GetStartTabIndex() });

    /// <summary>
    /// Lets the current tab take back what it showed outside the dialog, such as the wallet bar.
    /// </summary>
    protected override void OnLayerDisappear() => currentContent?.Hide();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Goes to the tab that asked, as it still holds the chosen payment. Only a yes to the
        // confirmation sends anything; coming back from elsewhere just redraws.
        currentContent?.Resume(properties);
        ShowContent();
    }

    void OnTabChanged(int index, bool isOpen)
    {
        // The tab that closes reports here too, but its content is hidden only when the next one
        // opens.
        if (!isOpen)
            return;
        currentContent?.Hide();
        currentContent = contents[index];
        ShowContent();
    }

    void ShowContent()
    {
        // The message of a closed result can arrive while this layer is hidden, and drawing then
        // would bring up the wallet bar over another view.
        if (!Node.ActiveInHierarchy)
            return;
        sceneText.Set(MasterDataManager.Current.ProduceStage.FirstOrDefault(Produce.CurrentStageId)?.Name);
        remakeConfigButton.Setup();
        campaignOverview.Setup();
        currentContent?.Show();
        UpdateAdvertisementButton();
    }

    void UpdateAdvertisementButton()
    {
        // Videos are offered on the coin tab alone.
        advertisementRewardButton.Node.SetActive(dialog.ViewTabIndex == (int)TabType.Coin && AdvertisementUtility.IsAdvertisementEnable);
        advertisementRewardButton.Node.SetState("free", BulkProduceContentBase.CanSkipAdvertisement);
        // With a limit of 3 and one watched, 2 remain. At zero only the colour changes here, and a
        // click answers with a toast.
        advertisementRewardButton.SetColor(RemainingAdvertisements > 0);
        advertisementRewardRemainingCountText.Format(RemainingAdvertisements, AdvertisementLimit);
    }

    void OnClickAdvertisementReward()
    {
        if (RemainingAdvertisements > 0)
            currentContent?.ClickAdvertisementReward();
        else
            this.ShowLocalizedToast("AdvertisementRewardTodayFinish");
    }
}
