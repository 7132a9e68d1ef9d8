/*
 * Runs two monthly ladders of rewards over the lines of the ShopBonuses sheet, one climbed by
 * spending and one by buying. SpendingSteps and Buying work out the whole state of a ladder afresh
 * from the player's till, and the pages, badges and receive methods all read that result. The only
 * thing written here is the set of received ids in the till, which keeps a reward from being given
 * twice in the same month.
 */
namespace Korvane.Services;

/// <summary>The two daily shop bonuses, for spending paid Sea Glass and for buying it. Both begin anew each month.</summary>
static class ShopBonusHandlers
{
    const int SpendingId = 1;
    const int BuyingId = 2;
    /// <summary>
    /// Measured in coins spent within one day; the steps multiply it by PointsACoin, because the
    /// client is told points.
    /// </summary>
    const int SpendingADay = 100;

    static readonly List<Sheet.Line> Days = Sheets.Read("ShopBonuses");
    /// <summary>
    /// Column is where the sheet keeps the reward, SeaGlass the amount to buy in a day for it. The
    /// smallest must stay first, as Buying uses it to tell what counts as a buying day, and the
    /// position also goes into the reward ids.
    /// </summary>
    static readonly (string Column, int SeaGlass)[] Purchases = [("Small", 120), ("Large", 1000)];

    public static DailyChargeBonusTopResponse SpendingTop(DailyChargeBonusTopRequest request, Call call) => new()
    {
        campaign = new()
        {
            campaign_id = SpendingId,
            name = new Words("Daily Shop Bonus", "購入日がわり特典").In(call.Player.Language),
            start_at = call.Now.MonthStart.ToISOString(),
            end_at = call.Now.EndOfMonth.ToISOString(),
            consumption_point_info =
                RegularsHandlers.Points(
                    SpentToday(call), call.Player.TillOf(call.Now).AmberSpentByDay.GetValueOrDefault(call.Now.GameDate.Day)),
            is_achieved_today = SpentToday(call) >= SpendingADay,
            steps = SpendingSteps(call),
        },
    };

    public static DailyChargeBonusReceiveResponse ReceiveForSpending(DailyChargeBonusReceiveRequest request, Call call)
    {
        // Steps not asked for, not achieved or already received are passed over without a refusal.
        var due = Array.FindAll(SpendingSteps(call), step =>
            request.step_ids.Contains(step.step_id) && step.is_achieved && !step.is_reward_received);
        foreach (var step in due)
        {
            call.Player.TillOf(call.Now).ReceivedSpendingIds.Add(step.step_id);
            // Days are numbered from 1, the sheet's lines from 0.
            call.Ledger.Give(Days[step.day - 1].Goods("Spending"));
        }
        return new() { step_ids = [.. due.Select(step => step.step_id)] };
    }

    public static DailyChargeBonusExTopResponse BuyingTop(DailyChargeBonusExTopRequest request, Call call) =>
        new() { campaign = Buying(call) };

    public static DailyChargeBonusExReceiveResponse ReceiveForBuying(DailyChargeBonusExReceiveRequest request, Call call)
    {
        // Buying has filled its arrays before the loop starts, so marking one group does not alter
        // which others are due.
        foreach (var group in DueForBuying(call).Where(group => request.reward_group_ids.Contains(group.reward_group_id)))
        {
            call.Player.TillOf(call.Now).ReceivedBuyingIds.Add(group.reward_group_id);
            call.Ledger.Give(new Goods((ItemType)group.reward.type, group.reward.id, group.reward.quantity));
        }
        // Built again after the marks, so that the answer shows the groups as received.
        return new() { campaign = Buying(call) };
    }

    public static DailyChargeBonusOpenedCampaign SpendingBadge(Call call) => new()
    {
        campaign_id = SpendingId,
        resource_id = SpendingId,
        end_at = call.Now.EndOfMonth.ToISOString(),
        is_show_badge = SpendingSteps(call).Any(step => step.is_achieved && !step.is_reward_received),
    };

    public static DailyChargeBonusExOpenedCampaign BuyingBadge(Call call) => new()
    {
        campaign_id = BuyingId,
        resource_id = BuyingId,
        end_at = call.Now.EndOfMonth.ToISOString(),
        is_show_badge = DueForBuying(call).Any(),
    };

    /// <summary>
    /// The till's days are keyed by day of the month; a day without an entry counts as 0.
    /// </summary>
    static int SpentToday(Call call) => call.Player.TillOf(call.Now).SpentByDay.GetValueOrDefault(call.Now.GameDate.Day);

    /// <summary>
    /// Steps open by how many days reached the amount, not by the date. If 100 or more was spent on
    /// the 2nd, 9th and 10th, the count is 3 and the steps at index 0, 1 and 2 are achieved.
    /// </summary>
    static DailyChargeBonusStep[] SpendingSteps(Call call)
    {
        var till = call.Player.TillOf(call.Now);
        return [.. Days.Select((line, index) => new DailyChargeBonusStep
        {
            step_id = index + 1,
            day = index + 1,
            required_consumption_point = SpendingADay * RegularsHandlers.PointsACoin,
            is_achieved = index < till.SpentByDay.Values.Count(spent => spent >= SpendingADay),
            is_reward_received = till.ReceivedSpendingIds.Contains(index + 1),
            rewards = [.. line.Goods("Spending").Select(goods => goods.ToRecord())],
        })];
    }

    static IEnumerable<DailyChargeBonusExRewardGroup> DueForBuying(Call call) =>
        Buying(call).steps.SelectMany(step => step.reward_groups).Where(group => group.is_achieved && !group.is_reward_received);

    /// <summary>
    /// The nth buying day fills the nth step. With 120 bought on the 3rd and 1000 on the 5th, step
    /// 1 has only its small reward achieved and step 2 has both. Group ids are 10 * day + index + 1
    /// with day from 0, so these steps hold 1 and 2, then 11 and 12. Received ids are stored in
    /// this form, so the formula must stay the same in both places below.
    /// </summary>
    static DailyChargeBonusExCampaign Buying(Call call)
    {
        var (till, today) = (call.Player.TillOf(call.Now), call.Now.GameDate.Day);
        // Past the end of this list ElementAtOrDefault gives a pair whose value is 0, which leaves
        // the later steps unachieved.
        var buyingDays = till.BoughtByDay.Where(day => day.Value >= Purchases[0].SeaGlass).ToList();
        // Today is left out, so the current step stays put after a purchase and moves on the next
        // day. Once all steps are behind, current_step_day is 0.
        var step = 1 + buyingDays.Count(day => day.Key < today);
        return new()
        {
            campaign_id = BuyingId,
            banner_resource_id = BuyingId,
            name = new Words("Buyer's Bonus", "お買い上げ特典").In(call.Player.Language),
            start_at = call.Now.MonthStart.ToISOString(),
            end_at = call.Now.EndOfMonth.ToISOString(),
            current_step_day = step <= Days.Count ? step : 0,
            gained_paid_hime_today = till.BoughtByDay.GetValueOrDefault(today) - till.AmberBoughtByDay.GetValueOrDefault(today),
            gained_paid_oshi_today = till.AmberBoughtByDay.GetValueOrDefault(today),
            required_paid_coins = [.. Purchases.Select((size, index) =>
                new DailyChargeBonusExRequiredPaidCoin { reward_index = index + 1, required_paid_coin = size.SeaGlass })],
            steps = [.. Days.Select((line, day) => new DailyChargeBonusExStep
            {
                step_id = day + 1,
                day = day + 1,
                reward_groups = [.. Purchases.Select((size, index) => new DailyChargeBonusExRewardGroup
                {
                    reward_group_id = 10 * day + index + 1,
                    reward_index = index + 1,
                    reward = line.Goods(size.Column)[0].ToRecord(),
                    is_achieved = buyingDays.ElementAtOrDefault(day).Value >= size.SeaGlass,
                    is_reward_received = till.ReceivedBuyingIds.Contains(10 * day + index + 1),
                })],
            })],
        };
    }
}
