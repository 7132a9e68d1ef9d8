/*
 * Shows the selected pick-up of a gacha and leads a click on its details to the fitting place.
 * Setup keeps the pick-up and the rank-up model, and the listeners added in OnCreated read them at
 * the click. Whether there is a rank-up model also decides between the plain layout and the one
 * with the gauge.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>What a gacha features, with the ways to look closer and to choose another.</summary>
public sealed class GachaPickUpInformation : Component
{
    public GachaPrize prize = null!;
    public CommonPushButton changeButton = null!;
    public CommonPushButton itemDetailButton = null!;
    public CommonPushButton lotteryDetailButton = null!;
    public GachaLottery lottery = null!;

    PickUpModel? pickup;
    RankupGachaDetailModel? rankupModel;

    /// <summary>
    /// The list must have a selected pick-up, since its item is read at once.
    /// </summary>
    public void Setup(PickUpListModel model, RankupGachaDetailModel? rankup, bool isResult)
    {
        (pickup, rankupModel) = (model.SelectPickUpModel!, rankup);
        prize.Setup(pickup.ItemType, pickup.ItemId);
        changeButton.Node.SetActive(!isResult && model.IsChange);
        // A result hides this button and the change button, but a rank-up gacha keeps its lottery
        // button there.
        itemDetailButton.Node.SetActive(!isResult && rankup is null);
        lotteryDetailButton.Node.SetActive(rankup is not null);
        lottery.Node.SetActive(rankup is not null);
        Node.SetState("tiers", rankup is not null);
        if (rankup is not null)
            lottery.Setup(rankup);
    }

    protected override void OnCreated()
    {
        changeButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickPickUpChangeMessage()));
        itemDetailButton.OnClickUp.AddListener(OnClickDetail);
        lotteryDetailButton.OnClickUp.AddListener(OnClickDetail);
    }

    void OnClickDetail()
    {
        // The rank-up model is asked first, so its reward list opens even if the pick-up has an
        // avatar. Without either, the thumbnail's tooltip has to do.
        if (rankupModel is not null)
            ViewDirector.Current.Push(
                "TownGachaLotteryRewardList", new GachaLotteryRewardListProperties { DetailModel = rankupModel });
        else if (pickup?.AvatarModel is not null)
            TownBroker.Current.Publish(new ClickPickUpDetailMessage());
        else
            prize.thumbnail.ShowTooltip();
    }
}
