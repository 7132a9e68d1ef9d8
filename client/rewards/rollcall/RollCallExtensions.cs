/*
 * Gives the login bonus screens the player's record, the slip count and helpers for thumbnails and
 * toasts. The properties are read anew on each access, so callers see the current state. Making up
 * for a day takes two calls from a layer: OfferCompensation pushes the dialog on a click, and
 * CompensateIfConfirmed has to be given the properties that come back.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>What the screens of Roll Call have in common.</summary>
static class RollCallExtensions
{
    public static LoginBonusEntity Bonuses => EntityRepository.Get<LoginBonusEntity>();
    public static LoginBonusMonthlyLoginBonus? MonthRecord => Bonuses.GetMonthlyLoginBonus(MonthlyLoginBonusType.normal);
    public static int SlipsAMonth => VipBonusType.monthly_login_bonus_compensated_limit.TotalBonusValue();

    /// <summary>
    /// No record means none used. With 3 a month and 1 used, 2 are left; with 3 used and a limit of
    /// 2, Max gives 0 instead of -1.
    /// </summary>
    public static int SlipsLeft(this LoginBonusMonthlyLoginBonus? record) => Math.Max(0, SlipsAMonth - (record?.compensated_count ?? 0));

    /// <summary>While the day's panels run, nothing leads away from them.</summary>
    public static void ShowRollCallReward(this CommonItemTypeThumbnail thumbnail, IReward reward)
    {
        thumbnail.IsHideTooltipDetailButton = Bonuses.CurrentStep != LoginBonusStep.None;
        thumbnail.Setup(reward);
    }

    public static void Show(this ComponentPool thumbnails, IEnumerable<IReward> rewards, bool isSkipAnimation = false)
    {
        // Clears what an earlier call showed, so that the pool holds only the new rewards on
        // screen.
        thumbnails.ReturnAll();
        foreach (var reward in rewards)
            thumbnails.Get<LoginBonusRewardThumbnail>().Setup(reward, isSkipAnimation);
    }

    public static void Toast(this IEnumerable<IReward> rewards, string titleKey = "ItemSentToPresentBox")
    {
        // The pattern demands at least one item, so an empty list publishes no toast.
        if (rewards.Select(reward => new CommonItemListContent(reward.ItemType, reward.ItemId, reward.ItemQuantity))
            .ToArray() is [_, ..] items)
            Broker.Default.Publish(new ShowItemToastMessage(items, LocalizationText.Get(titleKey)));
    }

    /// <summary>
    /// A click on a missed day asks whether to hand in a Late Slip; <see cref="CompensateIfConfirmed"/> takes the answer.
    /// </summary>
    public static void OfferCompensation(this ViewLayer layer) => layer.WhileShown<ClickCompensateMessage>(message =>
        ViewDirector.Current.Push(
            "TownLoginBonusCompensateConfirmDialog",
            new LoginBonusCompensateConfirmProperties { RewardId = message.RewardId, LoginBonusType = message.MonthlyLoginBonusType }));

    public static void CompensateIfConfirmed(this ViewLayer layer, Properties? answer)
    {
        // Null, properties of another type and a declined offer all fail the pattern and send
        // nothing, so a layer can pass on whatever it resumes with.
        if (answer is PopLoginBonusCompensateConfirmProperties { IsSelectCompensate: true } slip)
            layer.Send(
                new LoginBonusCompensateRequest { target_day = slip.TargetDay, monthly_login_bonus_type = (int)slip.LoginBonusType });
    }
}
