/*
 * Models one day of a login bonus card and draws it. The two Of methods bring monthly rows with
 * the player's record, and campaign rows with today's number, into one model, which the cell turns
 * into node states. Whether a stamp is still to fall is kept in the model and not in the cell, so
 * it survives when another cell takes over the day.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>One day of a card.</summary>
/// <param name="IsMonthlyLoginBonus">Only the month's days can be made up for, and say "Today" and "Next".</param>
public sealed record LoginBonusRewardModel(int RewardId, IReward Reward, int Day, int Today, bool IsReceived, bool IsMonthlyLoginBonus)
{
    public bool IsToday => Day == Today;
    public bool IsNextDay => Day == Today + 1;
    /// <summary>
    /// On day 10 of the month an unreceived day 8 qualifies. Day 10 itself does not, nor does any
    /// day of a campaign card.
    /// </summary>
    public bool CanCompensate => IsMonthlyLoginBonus && Day < Today && !IsReceived;

    /// <summary>Today's stamp is still to fall. It falls once, however often the day is scrolled to.</summary>
    public bool AwaitsStamp { get; set; }

    /// <summary>
    /// Without a record today is -1 and nothing is received, so no day from 1 on shows as today,
    /// next or missed.
    /// </summary>
    public static LoginBonusRewardModel Of(MonthlyLoginBonusDailyRewardData row, LoginBonusMonthlyLoginBonus? record) =>
        new(row.Id, row, row.Day, record?.target_day ?? -1, record?.received_days.Contains(row.Day) == true, IsMonthlyLoginBonus: true);

    /// <summary>
    /// Received days are not listed for a campaign, so each day up to today counts as received.
    /// </summary>
    public static LoginBonusRewardModel Of(ICampaignLoginBonusReward row, int today) =>
        new(row.Id, row, row.Day, today, IsReceived: row.Day <= today, IsMonthlyLoginBonus: false);
}

/// <summary>Shows a day by the states "today", "next", "stamped" and "missed".</summary>
public sealed class LoginBonusRewardCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text dayText = null!;
    public CommonPushButton compensateButton = null!;
    public Tween getAnimation = null!;
    public float delayGetAnimation = .7f;

    LoginBonusRewardModel? model;
    IDisposable? stamping;

    public void Setup(LoginBonusRewardModel day)
    {
        model = day;
        // Stops the timer of the day shown before. PlayGetAnimation works on the model field, so a
        // leftover timer would stamp the new day.
        stamping?.Dispose();
        dayText.Set(day.Day);
        thumbnail.ShowRollCallReward(day.Reward);
        thumbnail.Node.SetState(States.Grey, day is { IsReceived: true, IsToday: false });
        Node.SetState("today", day.IsToday);
        Node.SetState("next", day is { IsNextDay: true, IsMonthlyLoginBonus: true });
        Node.SetState("missed", day.CanCompensate);
        // Without slips only the colour changes. The click is still published, and the confirm
        // dialog deals with the lack.
        compensateButton.SetColor(RollCallExtensions.MonthRecord.SlipsLeft() > 0);
        // A received day that awaits its stamp starts without it; PlayGetAnimation sets the state
        // when the delay is over.
        Node.SetState("stamped", day is { IsReceived: true, AwaitsStamp: false });
        if (day.AwaitsStamp)
            stamping = Timers.After(delayGetAnimation, PlayGetAnimation).AddTo(this);
    }

    protected override void OnCreated() => compensateButton.OnClickUp.AddListener(() =>
        this.PublishInTown(new ClickCompensateMessage(MonthlyLoginBonusType.normal, model!.RewardId)));

    void PlayGetAnimation()
    {
        // Cleared on the model itself, so a later Setup with the same model shows the stamp at
        // once and starts no timer.
        model!.AwaitsStamp = false;
        Node.SetState("stamped", true);
        getAnimation.PlayAnimation();
        SeType.GetLoginBonus.Play();
    }
}

/// <summary>A reward with its name, which pops in.</summary>
public sealed class LoginBonusRewardThumbnail : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Tween animation = null!;

    public void Setup(IReward reward, bool isSkipAnimation)
    {
        thumbnail.ShowRollCallReward(reward);
        nameText.Value = reward.ItemType.ToName(reward.ItemId);
        if (isSkipAnimation)
            animation.SkipAnimation();
        else
            animation.PlayAnimation();
    }
}
