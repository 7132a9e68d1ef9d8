/*
 * Shows the month's page with today's reward, the days around it and the attendance gauge. Setup
 * finds the month, the record and today's row, fills what stays fixed and starts the panel's wait.
 * UpdateUI draws what a used slip can change, and runs again on each CompensatedMessage. The month
 * field has to be set before DayOf is called, which reads it unchecked.
 */
using static Korvane.Town.LoginBonus.RollCallExtensions;

namespace Korvane.Town.LoginBonus;

/// <summary>Today in the month's sheet, between the days before and after.</summary>
public sealed class MonthlyLoginBonusTop : LoginBonusPanel
{
    public UITextureLoader titleLeftImage = null!;
    public UITextureLoader titleRightImage = null!;
    public Text monthText = null!;
    public Text periodText = null!;
    public CommonPushButton bonusListButton = null!;
    public CommonBadge compensateBadge = null!;
    public LoginBonusCountGauge loginBonusCountGauge = null!;
    public LoginBonusRewardCell todayReward = null!;

    /// <summary>From left to right.</summary>
    public List<LoginBonusRewardCell> beforeDayRewards = [];

    public List<LoginBonusRewardCell> afterDayRewards = [];

    MonthlyLoginBonusData? month;

    /// <summary>False if the game data has nothing for today.</summary>
    public bool Setup()
    {
        month = LoginBonusMonthlyLoginBonus.FindThisMonth();
        // The month is tested first because DayOf needs it. On false nothing is drawn and Begin
        // has not run, so the caller has to act on the result.
        if (month is null || MonthRecord is not { } record || DayOf(record.target_day) is not { } today)
            return false;
        titleLeftImage.Show(PathType.LoginBonusTitleLeftImage, month.ResourceId);
        titleRightImage.Show(PathType.LoginBonusTitleRightImage, month.ResourceId);
        monthText.Format(ServerDateTime.MoveToServerTimeZone(month.StartAt));
        periodText.Format(ServerDateTime.MoveToServerTimeZone(month.StartAt), ServerDateTime.MoveToServerTimeZone(month.EndAt));
        // Counts today as received whatever the record says, and holds the stamp back until the
        // cell's delay is over. The with expression makes a copy, so today itself is unchanged.
        todayReward.Setup(today with { IsReceived = true, AwaitsStamp = true });
        // Filled only here, because a slip can be used only for days before today, and those are
        // redrawn by UpdateUI.
        Show(afterDayRewards, firstDay: record.target_day + 1);
        UpdateUI();
        // Both toasts wait until the player may go on: first today's reward, then the prizes
        // looked up by the number of days received.
        Begin(SeType.InLoginBonus, onShown: () =>
        {
            new[] { today.Reward }.Toast();
            month.ReceivedCountRewards.AllWith(row => row.ReceivedCount, record.received_days.Length)
                .Toast("LoginBonusCountBonusReceived-Toast");
        });
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Broker.Default.Subscribe<CompensatedMessage>(_ => UpdateUI()).AddTo(this);
        // CanClose keeps the list from opening during the panel's wait.
        bonusListButton.OnClickUp.Where(_ => CanClose)
            .Subscribe(_ => ViewDirector.Current.Push("TownMonthlyLoginBonusListDialog")).AddTo(this);
    }

    LoginBonusRewardModel? DayOf(int day) =>
        month!.DailyRewards.FirstWith(row => row.Day, day) is { } row ? LoginBonusRewardModel.Of(row, MonthRecord) : null;

    void UpdateUI()
    {
        if (month is null || MonthRecord is not { } record)
            return;
        // With today at 10 and three slots, the first day is 7 and the slots show 7, 8 and 9. With
        // today at 2 they would be -1, 0 and 1; days without a row are hidden, so only day 1
        // remains.
        Show(beforeDayRewards, firstDay: record.target_day - beforeDayRewards.Count);
        loginBonusCountGauge.Setup(month, record);
        compensateBadge.SetActive(Bonuses.IsBadgeOn(MonthlyLoginBonusType.normal));
    }

    void Show(List<LoginBonusRewardCell> slots, int firstDay)
    {
        foreach (var (index, slot) in slots.Index())
        {
            var day = DayOf(firstDay + index);
            slot.Node.SetActive(day is not null);
            if (day is not null)
                slot.Setup(day);
        }
    }
}
