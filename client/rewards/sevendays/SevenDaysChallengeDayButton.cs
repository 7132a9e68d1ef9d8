/*
 * Draws one campaign day as a scroll cell and publishes a ClickDayMessage when an open day is
 * clicked. Setup takes the mission state from PlayerMissionListEntity and stores the day and the
 * lock, which the click handler reads later.
 */
namespace Korvane.Town.Mission;

/// <summary>On the Town's broker.</summary>
public readonly record struct ClickDayMessage(int DayId);

/// <summary>One day of a campaign. It is in the state "clear" once all its rewards are collected.</summary>
public sealed class SevenDaysChallengeDayButton : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Text titleText = null!;
    public CommonBadge badge = null!;

    public int DayId { get; private set; }

    /// <summary>
    /// The lock overrides everything else: with dayId 3, selectedDay 3 and isLock true, the button
    /// is not on, and neither the badge nor the "clear" state is set.
    /// </summary>
    public void Setup(int dayId, int selectedDay, bool isLock)
    {
        var missions = PlayerMissionListEntity.GetOrCreate();
        DayId = dayId;
        titleText.Format(dayId);
        (button.IsLocked, button.IsOn) = (isLock, dayId == selectedDay && !isLock);
        badge.SetActive(!isLock && missions.IsReceiveReward(dayId));
        Node.SetState("clear", !isLock && missions.IsClear(dayId));
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        // A locked day answers with a toast and sends no message, so the selection stays where it
        // was.
        if (button.IsLocked)
            this.ShowLocalizedToast("TownSevenDaysChallengeLayer-06");
        else
            this.PublishInTown(new ClickDayMessage(DayId));
    });
}

public sealed class SevenDaysChallengeTab : Component
{
    public CommonPushButton button = null!;
    public CommonBadge badge = null!;
}
