/*
 * Moves a player's login bonuses on at sign-in and posts what each new day earns. AnswerRollCall
 * does the whole round: patron points and rewards, the First Cast parcel, the monthly sheet, then
 * three kinds of stamp card. The cards share Advance, which adds at most one stamp a day; the
 * sheet goes through Stamp, as do the missed days of MakeUp. SignedInAt must still hold the
 * previous sign-in when AnswerRollCall runs, since absence and the First Cast date are judged by
 * it.
 */
namespace Korvane.Services;

/// <summary>Roll Call: the first sign-in of a day moves every running bonus on by one day. The rewards come as parcels.</summary>
static class LoginBonusHandlers
{
    const int PatronPointsADay = 20;

    static readonly Words Note = new("For answering Roll Call", "点呼に出たお礼です");
    static readonly Words FirstCastNote = new("For the First Cast, as every month", "初演組への、毎月の品です");

    /// <summary>
    /// A campaign that opened after today's roll call gets its first stamp here. One already
    /// stamped today comes back with is_received false and pays nothing more.
    /// </summary>
    public static LoginBonusCampaignRewardResponse AnswerNewCampaigns(LoginBonusCampaignRewardRequest request, Call call) =>
        new() { campaign_login_bonus = Campaigns(call) };

    /// <summary>A Late Slip for a missed day of this month.</summary>
    public static LoginBonusCompensateResponse MakeUp(LoginBonusCompensateRequest request, Call call)
    {
        var (player, month) = (call.Player, call.Player.RollCall.MonthOf(call.Now));
        var slips = VipBonusType.monthly_login_bonus_compensated_limit.TotalBonusValue(player.PatronLevel);
        // The count is compared before it goes up: with 2 slips allowed, counts of 0 and 1 pass
        // and 2 is refused. Stamp stands last because it posts the rewards, so the type, the limit
        // and the range must have passed by then.
        if (request.monthly_login_bonus_type != (int)MonthlyLoginBonusType.normal
            || month.LateSlips++ >= slips || request.target_day < 1 || request.target_day > call.Now.GameDate.Day
            || !Stamp(request.target_day, call))
            throw Refusal.Outdated("That day cannot be made up for.");
        return new()
        {
            monthly_login_bonus_type = (int)MonthlyLoginBonusType.normal,
            target_day = request.target_day,
            received_days = [.. month.Days],
            compensated_count = month.LateSlips,
        };
    }

    public static void AnswerRollCall(Call call, PlayerSigninResponse response)
    {
        var (player, day) = (call.Player, call.Now.GameDate.Day);
        // Taken before Count records this roll call; read after it, this would be false even at
        // the day's first sign-in.
        var isFirstToday = player.Today.Deeds[Goal.RollCalls] == 0;
        // Has to come before Comebacks, which would otherwise go on stamping the cards of an
        // earlier return.
        if (call.Now.DaysSince(player.SignedInAt) >= Player.DaysAwayForAWelcome)
            (player.ReturnedAt, player.SinceReturn, player.RollCall.ComebackCards) = (call.Now, new(), []);
        var patronRewards = Tables.VipLoginBonus.AllWith(row => row.VipLevel, player.PatronLevel);
        response.vip_login_bonus = new() { vip_level = player.PatronLevel, is_received = isFirstToday && patronRewards.Length > 0 };
        if (isFirstToday)
        {
            player.Count(Goal.RollCalls);
            call.Ledger.Give(new Goods(ItemType.vip_point, 0, PatronPointsADay));
            Post.Send(player, call.Now, Note, patronRewards.Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)));
        }
        // Stands outside the check for the first sign-in, as the due moment can fall between two
        // sign-ins of one day.
        RewardFirstCast(call);

        // Stamp runs before the sheet is read, so received_days already holds today.
        var (isStamped, month) = (isFirstToday && Stamp(day, call), player.RollCall.MonthOf(call.Now));
        response.monthly_login_bonuses = MonthlyBonusId(call) == 0 ? [] :
        [
            new()
            {
                monthly_login_bonus_type = (int)MonthlyLoginBonusType.normal,
                is_received = isStamped,
                target_day = day,
                received_days = [.. month.Days],
                compensated_count = month.LateSlips,
            },
        ];
        (response.beginner_login_bonus, response.comeback_login_bonus) = (Beginners(call), Comebacks(call));
        response.campaign_login_bonus = Campaigns(call);
        response.all_received_campaign_login_bonus_ids =
            [.. player.Season.CampaignCards.Keys.Except(response.campaign_login_bonus.Select(bonus => bonus.campaign_login_bonus_id))];
    }

    /// <summary>At the first sign-in since the month's day for it. Whoever joins the First Cast later waits for the next month.</summary>
    static void RewardFirstCast(Call call)
    {
        var player = call.Player;
        if (Tables.GenesisLoginBonus.FirstOrDefault(row => call.Now.IsWithin(row.StartAt, row.EndAt)) is not { } month)
            return;
        // PresentDay counts from 1: a start on the 1st and a PresentDay of 15 add 14 days, which
        // gives the 15th.
        var due = month.StartAt.AddDays(month.PresentDay - 1);
        if (call.Now < due || player.SignedInAt >= due)
            return;
        // Takes the last row the count reaches, so the rows must stand in rising order of
        // GenesisCount. With rows for 1, 3 and 6, a count of 4 gets the row for 3.
        var reward = month.Rewards.LastOrDefault(reward => reward.GenesisCount <= player.FirstCastCount);
        Post.Send(player, call.Now, FirstCastNote,
            reward?.Details.Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)) ?? []);
    }

    /// <summary>
    /// Advance changes cards and posts parcels from inside the query. The spread runs it at once,
    /// and only once; a lazy query read twice would report is_received as false.
    /// </summary>
    static LoginBonusBeginnerLoginBonus[] Beginners(Call call) => [..
        from bonus in Tables.BeginnerLoginBonus
        let rewards = Tables.BeginnerLoginBonusReward.AllWith(row => row.BeginnerLoginBonusId, bonus.Id)
            .ToLookup(row => row.Day, row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity))
        let step = Advance(call.Player.RollCall.BeginnerCards, bonus.Id, rewards, call)
        where step.Day > 0
        select new LoginBonusBeginnerLoginBonus { beginner_login_bonus_id = bonus.Id, day = step.Day, is_received = step.IsNew }];

    static LoginBonusComebackLoginBonus[] Comebacks(Call call) => [..
        from bonus in Tables.ComebackLoginBonus
        where call.Player.ReturnedAt is not null && call.Now.IsWithin(bonus.StartAt, bonus.EndAt)
        let rewards = Tables.ComebackLoginBonusReward.AllWith(row => row.ComebackLoginBonusId, bonus.Id)
            .ToLookup(row => row.Day, row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity))
        let step = Advance(call.Player.RollCall.ComebackCards, bonus.Id, rewards, call)
        where step.Day > 0
        select new LoginBonusComebackLoginBonus { comeback_login_bonus_id = bonus.Id, day = step.Day, is_received = step.IsNew }];

    static LoginBonusCampaignLoginBonus[] Campaigns(Call call) => [..
        from bonus in Tables.CampaignLoginBonus
        where call.Now.IsWithin(bonus.StartAt, bonus.EndAt)
        let rewards = Tables.CampaignLoginBonusReward.AllWith(row => row.CampaignLoginBonusId, bonus.Id)
            .ToLookup(row => row.Day, row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity))
        let step = Advance(call.Player.Season.CampaignCards, bonus.Id, rewards, call)
        where step.Day > 0
        select new LoginBonusCampaignLoginBonus { campaign_login_bonus_id = bonus.Id, day = step.Day, is_received = step.IsNew }];

    /// <returns>The day 0 once the card was filled on an earlier day.</returns>
    static (int Day, bool IsNew) Advance(Dictionary<int, StampCard> cards, int id, ILookup<int, Goods> rewardsByDay, Call call)
    {
        // A missing card reads as 0 stamps, so it asks for day 1 first. With rewards for days 1 to
        // 7, a card at 6 moves to 7 and shows day 7 until the date changes; after that there is no
        // day 8, and the callers drop the day 0. Missed dates cost nothing, since only the count
        // of stamps matters.
        var card = cards.GetValueOrDefault(id);
        if (card.StampedOn == call.Now.GameDate)
            return (card.Stamps, false);
        if (!rewardsByDay.Contains(card.Stamps + 1))
            return default;
        card = cards[id] = new(card.Stamps + 1, call.Now.GameDate);
        Post.Send(call.Player, call.Now, Note, rewardsByDay[card.Stamps]);
        return (card.Stamps, true);
    }

    static bool Stamp(int day, Call call)
    {
        var (id, days) = (MonthlyBonusId(call), call.Player.RollCall.MonthOf(call.Now).Days);
        // Adding first keeps a day from being paid twice and puts it into days.Count. The fifth
        // different day stamped earns the rows with a ReceivedCount of 5, whatever its date.
        if (!days.Add(day))
            return false;
        Post.Send(call.Player, call.Now, Note,
        [
            .. Tables.MonthlyLoginBonusDailyReward.Where(row => row.MonthlyLoginBonusId == id && row.Day == day)
                .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)),
            .. Tables.MonthlyLoginBonusReceivedCountReward.Where(row => row.MonthlyLoginBonusId == id && row.ReceivedCount == days.Count)
                .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)),
        ]);
        return true;
    }

    static int MonthlyBonusId(Call call) =>
        Tables.MonthlyLoginBonus.FirstOrDefault(row => call.Now.IsWithin(row.StartAt, row.EndAt))?.Id ?? 0;
}
