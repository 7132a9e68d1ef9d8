/*
 * Carries a chosen payment from the click to the server. RequestProduceStageBulkBattle remembers
 * the choice and may open a confirmation; the dialog layer then brings the answer to Resume, and
 * SendSelection builds the request from what was remembered. Subclasses draw their tab in Show and
 * pick the payment in ClickUse. Setup has to come before Show, which colours the shared use
 * button.
 */
using Korvane.Town.ProduceEarn;

namespace Korvane.Town.Produce;

/// <summary>One tab of the bulk battle: a way to pay for it.</summary>
public abstract class BulkProduceContentBase : Component
{
    /// <summary>
    /// Kept in fields because the confirmation's answer says only yes or no, not what was to be
    /// paid.
    /// </summary>
    ProducePaymentType selectedPaymentType;
    int selectedTicketId;

    public static bool CanSkipAdvertisement => EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip;

    protected static ProduceBulkBattlePlayerStatus Status => EntityRepository.Get<ProduceEntity>().BulkBattleStatus;

    protected CommonPushButton UseButton { get; private set; } = null!;

    public void Setup(CommonPushButton useButton) => UseButton = useButton;

    public abstract void Show();

    public virtual void Hide() { }

    public abstract void ClickUse();

    public void ClickAdvertisementReward() => RequestProduceStageBulkBattle(ProducePaymentType.advertisement);

    public void Resume(Properties? answer)
    {
        if (answer.IsYesTo(ProduceEarnUtility.BulkProduceConfirmationViewName))
            SendSelection();
    }

    protected void RequestProduceStageBulkBattle(ProducePaymentType paymentType, int ticketId = 0)
    {
        (selectedPaymentType, selectedTicketId) = (paymentType, ticketId);
        // If the dialog opened, nothing is sent yet; Resume does it after a yes.
        if (!ProduceEarnUtility.OpenBulkProduceConfirmationDialogIfNeeded(paymentType, ticketId))
            SendSelection();
    }

    void SendSelection()
    {
        var request = new ProduceStageBulkBattleRequest
        {
            payment_type = (int)selectedPaymentType, bulk_battle_ticket_id = selectedTicketId,
        };
        // An advertisement that may be skipped goes out as an ordinary request; otherwise the
        // video has to be watched first.
        if (selectedPaymentType == ProducePaymentType.advertisement && !CanSkipAdvertisement)
            SendAfterVideo(request);
        else
            this.Send(request, onError: OnRequestFailed);
    }

    // The server still had a free one, and the player has agreed to the battle already.
    void OnRequestFailed(ErrorData error)
    {
        if (error.NameType != ErrorNameType.KorvaneProduceRemainingBulkBattleCountWithFreeButCoinCalledError)
            return;
        // Limits the fallback to one try: the second request is marked free, so if it meets the
        // same error, it ends here.
        if (selectedPaymentType != ProducePaymentType.coin)
            return;
        selectedPaymentType = ProducePaymentType.free;
        SendSelection();
    }

    static void SendAfterVideo(ProduceStageBulkBattleRequest request)
    {
        var video = MasterDataManager.Current.AdvertisementReward
            .FirstOrDefault(row => row is { AdvertisementRewardType: AdvertisementRewardType.produce_bulk_battle, IsValid: true });
        // Without a valid row there is no video to show, so no request is sent and no reward is
        // given.
        if (video is null)
        {
            Log.Error("動画広告報酬に有効な高速探索のデータがありません!!");
            return;
        }
        var videos = ComponentLocator.Get<AdvertisementHandler>();
        videos.StartShowRewardedVideo(video.Id, status =>
        {
            // The request goes out only after a video seen with success; with another status
            // nothing is sent.
            if (status == AdvertisementResultStatus.Success)
                videos.RequestRewardReceive(request, _ => { });
        });
    }
}
