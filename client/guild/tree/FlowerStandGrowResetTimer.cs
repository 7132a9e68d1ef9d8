/*
 * Shows the feedings left and a countdown to their reset. Setup stores the reset time and draws at
 * once, and a timer then redraws the time every second against the server's clock.
 */
namespace Korvane.Town.FlowerStand;

/// <summary>How often the player may still feed a tree, and when that begins anew.</summary>
public sealed class FlowerStandGrowResetTimer : Component
{
    const double UpdateIntervalSeconds = 1;

    public Text remainingEnhanceCountText = null!;
    public Text resetEnhanceTimeText = null!;

    DateTimeOffset resetEnhanceCountAt;

    public void Setup(GuildFlowerStandEntity entity)
    {
        resetEnhanceCountAt = entity.ResetEnhanceCountAt;
        remainingEnhanceCountText.Format(entity.RemainingEnhanceCount, CommonSettingType.flower_stand_max_enhance_count.ToValue());
        ShowTime();
    }

    protected override void OnCreated() => Timers.Every(UpdateIntervalSeconds, ShowTime).AddTo(this);

    void ShowTime()
    {
        var now = ServerDateTime.Now;
        // Stops at zero once the reset has passed: 90 seconds ahead gives 0, 1 and 30, five
        // seconds late gives zeros.
        var left = resetEnhanceCountAt > now ? resetEnhanceCountAt - now : TimeSpan.Zero;
        resetEnhanceTimeText.FormatLive(left.Hours, left.Minutes, left.Seconds);
    }
}
