/*
 * Draws the month's attendance as a gauge with a marker at each count that earns a prize, and
 * shows the slips left. Setup rebuilds everything from the month's data and the player's record,
 * so it can be repeated after a slip has been used. A clicked marker publishes its count, and the
 * gauge answers that message by pushing the dialog for it.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>On how many days of the month the player was here, with the prizes for that and the Late Slips that are left.</summary>
public sealed class LoginBonusCountGauge : Component
{
    public Gauge slider = null!;
    public Text receivedCountText = null!;
    public LoginBonusCompensatedCount compensatedCount = null!;
    [Prototype] public LoginbonusCountRewardThumbnail countRewardThumbnail = null!;

    ComponentPool Markers => field ??= new(countRewardThumbnail);

    public void Setup(MonthlyLoginBonusData month, LoginBonusMonthlyLoginBonus? record)
    {
        // No record counts as 0 days. The last row's day serves as the length of the gauge, so the
        // rows have to be in order of day; without rows the 1 avoids a division by zero.
        var (received, maxDay) = (record?.received_days.Length ?? 0, month.DailyRewards.LastOrDefault()?.Day ?? 1);
        receivedCountText.Format(received, month.DailyRewards.Length);
        compensatedCount.Setup(record);
        slider.Value = (float)received / maxDay;
        // Markers of the previous Setup go back to the pool first, or they would remain beside the
        // new ones.
        Markers.ReturnAll();
        // Several prizes can share a count. They get one marker, which shows the first of them.
        foreach (var prize in month.ReceivedCountRewards.DistinctBy(row => row.ReceivedCount).OrderBy(row => row.ReceivedCount))
        {
            var marker = Markers.Get<LoginbonusCountRewardThumbnail>();
            marker.Setup(prize, isReceived: received >= prize.ReceivedCount);
            // Uses the same scale as the slider, so the fill reaches a marker exactly when its
            // count is reached. On a gauge 600 wide with 30 days, the prize for 10 sits at 200.
            marker.Node.Rect.Offset = new(slider.Rect.Size.X * prize.ReceivedCount / maxDay, 0);
        }
    }

    protected override void OnCreated() => this.WhileShown<ClickCountRewardThumbnailMessage>(message => ViewDirector.Current.Push(
        "TownLoginBonusRewardConfirmDialog", new LoginBonusRewardConfirmProperties { ReceivedCount = message.ReceivedCount }));
}

public sealed class LoginbonusCountRewardThumbnail : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Text dayText = null!;

    int receivedCount;

    public void Setup(MonthlyLoginBonusReceivedCountRewardData reward, bool isReceived)
    {
        receivedCount = reward.ReceivedCount;
        thumbnail.ShowRollCallReward(reward);
        thumbnail.SetEnableOverlay(isReceived);
        dayText.Set(receivedCount);
        // A received prize loses its button, so only prizes still ahead publish a click.
        button.Node.SetActive(!isReceived);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => this.PublishInTown(new ClickCountRewardThumbnailMessage(receivedCount)));
}

/// <summary>The Late Slips that are left this month. Without any it is in the state "short".</summary>
public sealed class LoginBonusCompensatedCount : Component
{
    public Text compensatedCountText = null!;

    /// <summary>
    /// Holds its value from Setup on, so Setup has to run before a dialog decides by it.
    /// </summary>
    public bool HasRemaining { get; private set; }

    public void Setup(LoginBonusMonthlyLoginBonus? record)
    {
        // The record may be null: SlipsLeft is an extension method that then counts no slip as
        // used.
        HasRemaining = record.SlipsLeft() > 0;
        compensatedCountText.Format(record.SlipsLeft(), RollCallExtensions.SlipsAMonth);
        Node.SetState("short", !HasRemaining);
    }
}
