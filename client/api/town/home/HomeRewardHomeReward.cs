/*
 * Works out until when a drawn home reward lasts. The day is split at 05:00 and 17:00, and EndAt
 * finds the first of these changes after the draw.
 */
namespace Korvane.Network.Apis;

/// <summary>The reward that is drawn anew twice a day.</summary>
public partial class HomeRewardHomeReward
{
    public static readonly TimeSpan FirstHalfChangeClock = TimeSpan.FromHours(5);
    public static readonly TimeSpan SecondHalfChangeClock = TimeSpan.FromHours(17);

    public bool IsReceivableHomeReward => receivable_home_reward_id != 0;
    public DateTimeOffset LastLottedAt => ServerDateTime.ParseOrDefault(last_lotted_at);

    /// <summary>The first change of reward after the latest draw.</summary>
    public DateTimeOffset EndAt
    {
        get
        {
            var drawnAt = LastLottedAt;
            // Without a draw time there is no end, so the default is passed on.
            if (drawnAt.IsDefault())
                return default;
            var midnight = drawnAt - drawnAt.TimeOfDay;
            // A draw at 03:00 ends at 05:00 that day. One at exactly 05:00 belongs to the next
            // slot and ends at 17:00; one at 18:00 ends at 05:00 the next day.
            if (drawnAt.TimeOfDay < FirstHalfChangeClock)
                return midnight + FirstHalfChangeClock;
            if (drawnAt.TimeOfDay < SecondHalfChangeClock)
                return midnight + SecondHalfChangeClock;
            return midnight.AddDays(1) + FirstHalfChangeClock;
        }
    }
}
