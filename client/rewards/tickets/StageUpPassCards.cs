/*
 * Draws Season Tickets. StageUpPassCard holds what all of them show, while StageUpPassLineupCell
 * and StageUpPassSpecial each set up such a card and add labels of their own. Data comes in
 * through Setup, and clicks leave as messages on the Town's broker, so nothing is bought or
 * collected here. The card's handlers are attached once and read the pass of the latest Setup.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.StageUpPass;

/// <summary>What every ticket shows, as a step of a ladder or by itself: its goods, its price, and today's collecting.</summary>
public sealed class StageUpPassCard : Component
{
    public Text nameText = null!;
    public UITextureLoader banner = null!;
    public Price price = null!;
    public Text validPeriodText = null!;
    public List<CommonItemTypeThumbnail> dailyRewards = [];
    public CommonPushButton purchaseButton = null!;
    public CommonPushButton bonusConfirmButton = null!;
    public CommonPushButton cautionButton = null!;
    public CommonPushButton receiveDailyBonusButton = null!;
    public CommonBadge dailyBonusBadge = null!;

    /// <summary>
    /// An empty pass until the first Setup, so that the click handlers never meet null.
    /// </summary>
    StageUpPassPass pass = new();

    public void Setup(StageUpPassPass shown)
    {
        pass = shown;
        nameText.Value = pass.Pass?.Name ?? "";
        banner.Show(pass.ResourcePath);
        price.Setup(pass.payment_item.quantity, (ItemType)pass.payment_item.type, pass.payment_item.id);
        // A running pass shows the time it has left; any other shows how many days a purchase
        // would bring.
        validPeriodText.Value = pass.is_pass_active
            ? TimeUtility.GetRemainingDaysString(pass.PassExpireAt)
            : LocalizationText.Format("AfterPurchaseDayFormat", pass.receivable_days);
        foreach (var (index, slot) in dailyRewards.Index())
        {
            // With three slots and two rewards, the slot at index 2 is hidden and keeps its old
            // content, as ElementAtOrDefault gives null there. Rewards beyond the last slot are
            // not shown.
            slot.Node.SetActive(index < pass.daily_rewards.Length);
            if (pass.daily_rewards.ElementAtOrDefault(index) is { } goods)
                slot.Setup((ItemType)goods.type, goods.id, goods.quantity);
        }
        // Three cases: a pass that may be bought has a working button, a locked one has a button
        // that cannot be used, and any other has none.
        purchaseButton.Node.SetActive(pass.is_allow_purchase || pass.IsLock);
        purchaseButton.IsInteractable = pass.is_allow_purchase;
        purchaseButton.LabelText = LocalizationText.Get(pass.IsAdvancePurchasePeriod ? "tickets.renew" : "tickets.buy");
        // Stays visible for as long as the pass runs, even after today's bonus is collected; only
        // its colour and label change then.
        receiveDailyBonusButton.Node.SetActive(pass.is_pass_active);
        receiveDailyBonusButton.SetColor(pass.HasNotReceivedDailyBonus);
        receiveDailyBonusButton.LabelText = LocalizationText.Get(pass.HasNotReceivedDailyBonus ? "tickets.collect" : "errands.received");
        dailyBonusBadge.SetActive(pass.HasNotReceivedDailyBonus);
    }

    protected override void OnCreated()
    {
        // Buying and looking at the bonuses send the same message; IsBackButtonOnly tells them
        // apart.
        purchaseButton.OnClickUp.AddListener(() => this.PublishInTown(new ClickPassMessage(pass.pass_id, IsBackButtonOnly: false)));
        bonusConfirmButton.OnClickUp.AddListener(() => this.PublishInTown(new ClickPassMessage(pass.pass_id, IsBackButtonOnly: true)));
        cautionButton.OnClickUp.AddListener(() => this.PublishInTown(new ClickCautionMessage(pass.Pass?.CautionMessage ?? "")));
        receiveDailyBonusButton.OnClickUp.AddListener(() =>
        {
            // Decided at the click, so a bonus that has already been collected gets a toast and no
            // message goes out.
            if (pass.HasNotReceivedDailyBonus)
                this.PublishInTown(new ClickReceiveDailyBonusMessage(pass.pass_id));
            else
                this.ShowLocalizedToast("AlreadyClaimed");
        });
    }
}

/// <summary>One step of the Climber's ladder, in the states "shut" and "soldout".</summary>
public sealed class StageUpPassLineupCell : InfiniteGridCell
{
    public StageUpPassCard card = null!;
    public CommonBadge lineupBadge = null!;
    public Node goBottom = null!;
    public Node goPeriodTag = null!;
    public Text periodText = null!;
    public Text limitText = null!;

    public void Setup(StageUpPassPass pass, StageUpPassPassGroup group)
    {
        // The same calculation that StageUpPassPackInfo uses for EndAt, so the ladder and the
        // purchase data agree on the last day.
        var lastDay = StageUpPassPackInfo.LastDayToBuy(group, pass);
        card.Setup(pass);
        Node.SetState("shut", pass.IsLock);
        Node.SetState("soldout", pass.IsSoldout);
        lineupBadge.SetActive(pass.IsBadge);
        goBottom.SetActive(pass.IsShowBottomTags);
        // The tag needs both the stage-up period and a last day. Without a last day the text is
        // emptied too, so a reused cell shows no old time.
        goPeriodTag.SetActive(pass.IsAvailabilityStageUpPeriod && !lastDay.IsDefault());
        periodText.Value = lastDay.IsDefault() ? "" : TimeUtility.GetRemainingTimeString(lastDay);
        // A pass that loops has no count to show. For others the text gets the remaining count and
        // the limit, such as 2 and 3.
        limitText.Value = pass.IsLoop
            ? LocalizationText.Get("AvailableForRepeatPurchase")
            : LocalizationText.Format("PurchaseAvailableNumberFractionFromat", pass.RemainingCount, pass.consecutive_purchase_limit);
    }
}

/// <summary>A monthly or weekly ticket, large.</summary>
public sealed class StageUpPassSpecial : Component
{
    public StageUpPassCard card = null!;
    public Text passTypeText = null!;
    public Text buffsText = null!;
    public CommonBadge advancePurchaseBadge = null!;

    public void Setup(StageUpPassType passType, StageUpPassPass pass)
    {
        card.Setup(pass);
        // Only weekly is told apart; any other type gets the monthly label.
        passTypeText.SetLocalizationKey(passType == StageUpPassType.weekly ? "WeeklyPass" : "MonthlyPass");
        // One line for each buff; without pass data or buffs the text is empty.
        buffsText.Value =
            string.Join('\n', (pass.Pass?.Buffs ?? []).Select(buff => LocalizationText.Format("tickets.buff", buff.Description)));
        // The same flag turns the card's purchase label into the one for renewing.
        advancePurchaseBadge.SetActive(pass.IsAdvancePurchasePeriod);
    }
}
