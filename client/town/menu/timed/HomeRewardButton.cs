/*
 * Shows the button when Setup is given a receivable reward that has a row in the master data, and
 * rewrites the remaining time every 60 seconds. The end of that time does not hide it; only a
 * further Setup does.
 */
using Pellox.Town.Home;

namespace Korvane.Common.GlobalMenu;

/// <summary>Stands while a thank-you for a video is on offer. Only the next word from the server takes it away.</summary>
public sealed class HomeRewardButton : MenuComponent
{
    const int TickSeconds = 60;

    public CommonPushButton button = null!;
    public Text remainingTime = null!;

    HomeRewardHomeReward currentHomeReward = new();

    public void Setup(HomeRewardHomeReward reward)
    {
        currentHomeReward = reward;
        var row = reward.IsReceivableHomeReward
            ? MasterDataManager.Current.HomeReward.FirstOrDefaultWithErrorLog(reward.receivable_home_reward_id)
            : null;
        Node.SetActive(row is not null);
        Node.SetState("rare", row is { IsAdvertisementReward: true });
        // Must follow SetActive, since UpdateRemainingText does nothing while the node is off.
        UpdateRemainingText();
    }

    protected override void OnCreated()
    {
        Opens(button, "TownHomeRewardDialog",
            () => new HomeRewardProperties { HomeRewardId = currentHomeReward.receivable_home_reward_id });
        Timers.Every(TickSeconds, UpdateRemainingText, Clock.Unscaled).AddTo(this);
    }

    void UpdateRemainingText()
    {
        if (!Node.ActiveSelf || !currentHomeReward.IsReceivableHomeReward)
            return;
        var remaining = currentHomeReward.EndAt - ServerDateTime.Now;
        // 90 minutes left gives the hour text with 1, and 59 minutes 30 seconds the minute text
        // with 59. After the end it stays at 0.
        remainingTime.Value = remaining.TotalHours < 1
            ? LocalizationText.Format("GlobalMenuHotdealButton-Minutes", Math.Max(0, (int)remaining.TotalMinutes))
            : LocalizationText.Format("GlobalMenuHotdealButton-Hour", (int)remaining.TotalHours);
    }
}
