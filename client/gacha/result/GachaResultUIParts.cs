/*
 * Fills the page around the cards: points, featured lineup, draw buttons, remaining money and
 * bonuses. Setup is called on each refresh of the result layer, so every part is switched on or
 * off again rather than left as it was. SetupPurse looks for a payment that repeats the draw, and
 * SetupExtras shows what came besides the cards. FragmentRewardPointInformation decides its own
 * visibility, which the extras heading then follows.
 */
namespace Korvane.Town.Gacha.Result;

/// <summary>The page beside the cards, and the buttons to draw again.</summary>
public sealed class GachaResultUIParts : Component
{
    public GachaButtonGroup buttonGroup = null!;

    /// <summary>Stands in place of the buttons once all steps are taken.</summary>
    public Node limitFilter = null!;

    public GachaPoint gachaPoint = null!;
    public GachaPickUpInformation gachaPickUpInformation = null!;
    public SharedBoxShelf shelf = null!;
    public Node cautionText = null!;

    /// <summary>What is left to pay with, and what as many again would cost.</summary>
    public Node purseRoot = null!;

    public Text purseNameText = null!;
    public Text purseText = null!;
    public Text priceText = null!;

    /// <summary>The heading of all that came besides.</summary>
    public Node extrasHeading = null!;

    public Node bonusRoot = null!;
    public CommonItemTypeThumbnail bonusIcon = null!;
    public Text bonusText = null!;
    public CommonPushButton bonusConfirmButton = null!;
    public FragmentRewardPointInformation fragmentRewardPointInformation = null!;

    public void Setup(ResultModel result, GachaPickupType pickupType)
    {
        var (detail, pickups) = (result.DetailModel, result.DetailModel.PickUpListModel);
        gachaPoint.Setup(detail.PointReward, pickups.SelectPickUpModel is { IsExistTreasureChest: true });
        gachaPickUpInformation.Node.SetActive(pickups.IsPickUpItem);
        // The cast gives null for other kinds of gacha, so only a rank-up gacha passes its model
        // on.
        if (pickups.IsPickUpItem)
            gachaPickUpInformation.Setup(pickups, detail as RankupGachaDetailModel, isResult: true);
        limitFilter.SetActive(detail.IsPlayedOut);
        // A null detail stands for no draw on offer; the limit filter is switched on by the same
        // condition.
        buttonGroup.SetUp(detail.IsPlayedOut ? null : detail, GachaSceneType.Result, pickupType);
        cautionText.SetActive(detail.GachaType == GachaType.rankup_gacha);
        shelf.Node.SetActive(detail is SharedBoxGachaDetailModel { IsGenesisGacha: false });
        // Runs for every shared box gacha, even a genesis one whose shelf was hidden just above.
        if (detail is SharedBoxGachaDetailModel shared)
            shelf.Setup(shared.Detail.shared_boxes, shared.IsGenesisGacha);
        SetupPurse(result);
        SetupExtras(result);
    }

    // Where there are steps, the page shows what the next one brings instead.
    void SetupPurse(ResultModel result)
    {
        // Looks for a paid unit that gives as many draws as there were rewards. With units of 1
        // and 10 and ten rewards it finds the second; with three rewards it finds none. A single
        // payment is left out, as is any free or advertisement unit.
        var again = result.DetailModel is { PaymentModels: { Length: > 1 } payments }
            ? Array.Find(payments, payment =>
                payment is { IsFreePlay: false, IsAdvertisementReward: false } && payment.Count == result.Rewards.Length)
            : null;
        // Switched off when nothing matches, so an earlier draw's figures do not stay on the page.
        purseRoot.SetActive(again is not null);
        if (again is null)
            return;
        purseNameText.Value = again.ItemType.ToName(again.ItemId);
        purseText.Set(again.ItemType.ToPossession(again.ItemId));
        // The text is chosen by count before its placeholders are filled.
        priceText.SetLocalizationKey(again.Count == 1 ? "gacha.purse.again.one" : "gacha.purse.again");
        priceText.Format(again.Count, again.Quantity, again.ItemType.ToName(again.ItemId));
    }

    void SetupExtras(ResultModel result)
    {
        // Must run before the heading is set, because the heading reads whether this node is
        // active.
        fragmentRewardPointInformation.Setup(result.FragmentRewardInfo);
        bonusRoot.SetActive(result.BonusItems is [_, ..]);
        extrasHeading.SetActive(bonusRoot.ActiveSelf || fragmentRewardPointInformation.Node.ActiveSelf);
        if (result.BonusItems is not [var first, .. var others])
            return;
        bonusIcon.Setup(first.ItemType, first.id, first.quantity);
        // Only the first item is named. With three items the longer text is used and gets 2 as the
        // number of others.
        bonusText.Value = LocalizationText.Format(
            others is [] ? "gacha.bonus.fixed" : "gacha.bonus.more", first.ItemType.ToName(first.id), first.quantity, others.Length);
    }
}

/// <summary>The stubs of the featured performer that others have left.</summary>
public sealed class FragmentRewardPointInformation : Component
{
    public Text informationText = null!;

    /// <summary>
    /// Hides itself at zero points and then leaves the old text alone, since it cannot be seen.
    /// </summary>
    public void Setup(GachaExecuteFragmentRewardInfo info)
    {
        Node.SetActive(info.total_fragment_reward_point > 0);
        if (Node.ActiveSelf)
            informationText.Format(info.total_fragment_reward_point, GachaPrize.NameOf(info.ItemType, info.item_id));
    }
}
