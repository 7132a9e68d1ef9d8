/*
 * Passes login bonus responses to LoginBonusEntity and, after a made-up day, announces the result
 * and shows toasts for the rewards gained.
 */
namespace Korvane.Network.Apis;

public partial class LoginBonusCampaignRewardResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<LoginBonusEntity>()?.Update(this);
}

public partial class LoginBonusCompensateResponse
{
    public MonthlyLoginBonusType MonthlyLoginBonusType => (MonthlyLoginBonusType)monthly_login_bonus_type;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<LoginBonusEntity>()?.Update(this);
        Broker.Default.Publish(new CompensatedMessage(MonthlyLoginBonusType));
        // Toasts are for the normal bonus only, and without data for this month there are no
        // rewards to name.
        if (MonthlyLoginBonusType != MonthlyLoginBonusType.normal || LoginBonusMonthlyLoginBonus.FindThisMonth() is not { } month)
            return;

        // At most one daily reward is shown, even if the data has several rows for the day.
        var ofTheDay = month.DailyRewards.Where(reward => reward.Day == target_day).Take(1);
        // Matches the exact count: with 10 received days only rewards for count 10 show, not those
        // for 5.
        var ofTheCount = month.ReceivedCountRewards.Where(reward => reward.ReceivedCount == received_days.Length);
        Toast([.. ofTheDay.Select(reward => reward.ToItemListContent())], "ItemSentToPresentBox");
        Toast([.. ofTheCount.Select(reward => reward.ToItemListContent())], "LoginBonusCountBonusReceived-Toast");
    }

    static void Toast(CommonItemListContent[] rewards, string titleKey)
    {
        // With no matching reward no toast appears.
        if (rewards.Length > 0)
            Broker.Default.Publish(new ShowItemToastMessage(rewards, LocalizationText.Get(titleKey)));
    }
}
