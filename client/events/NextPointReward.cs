/*
 * Shows the nearest prize still ahead of a point total, with a gauge and the points that are
 * missing. Setup must come first, as it stores the sorted steps; after that ShowPoint jumps to a
 * total and PlayGaugeAnimation runs through the totals in between. Both end in Show, which works
 * everything out from the single number it is given.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The next prize that points will bring, and how far it is. It holds the state "complete" once there is none.</summary>
public sealed class NextPointReward : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Gauge gauge = null!;
    public Text totalText = null!;
    public Text restText = null!;
    public CommonPushButton button = null!;
    public float gaugeDuration = 0.9f;

    IPointRewardCellModel[] steps = [];
    IPointRewardCellModel? shownStep;

    public LayoutEvent OnClick => button.OnClickUp;

    public void Setup(IEnumerable<IPointRewardCellModel> models, long totalPoint)
    {
        // GameEventNextRewardModel searches for the last step reached and the first one ahead,
        // which is right only in ascending order.
        steps = [.. models.OrderBy(step => step.Point)];
        // An event without prizes hides the whole part, and Show then does nothing.
        Node.SetActive(steps is not []);
        ShowPoint(totalPoint);
    }

    public void ShowPoint(long totalPoint)
    {
        // Stops a running count, whose next tick would otherwise overwrite this total.
        Tweens.Kill(this);
        Show(totalPoint);
    }

    /// <summary>The gauge begins anew at each prize that it passes.</summary>
    public void PlayGaugeAnimation(long from, long to) =>
        Tweens.Progress(this, gaugeDuration, share => Show(from + (long)((to - from) * (double)share)));

    void Show(long point)
    {
        if (steps is [])
            return;
        // With steps at 100 and 300, a total of 150 leaves 150 to go and fills the gauge to (150 -
        // 100) / 200 = 0.25.
        var model = new GameEventNextRewardModel(steps, point);
        Node.SetState("complete", model.IsGetAll);
        totalText.Set(point);
        restText.Set(model.NextRestRequiredPoint);
        gauge.Value = model.IsGetAll ? 1 : model.NextRewardFillAmount;
        thumbnail.SetEnableOverlay(model.IsGetAll);
        // When all prizes are won the last one stays in view. One of the two exists, because a
        // step is either reached or still ahead and the list is not empty.
        var step = model.NextReward ?? model.LastGotReward!;
        // Show runs on each tick of the count, so the picture is set up only when the step
        // changes.
        if (step != shownStep && (step.FeatureReward ?? step.Rewards.FirstOrDefault()) is { } prize)
            thumbnail.Setup(prize);
        shownStep = step;
    }
}
