/*
 * Shows a batch result as a toast: levels, points that count up from zero, and one pooled cell per
 * item. The skip button is hidden on standby and appears once a result is set up.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>Tells what a batch has done. It holds the state "up" if the level rose.</summary>
public sealed class LessonBatchResultToast : BaseToast<LessonBatchResultModel>
{
    public Text beforeStarLevelText = null!;
    public Text afterStarLevelText = null!;
    public Text pointsText = null!;
    public CommonPushButton skipButton = null!;
    [Below, Prototype] public LessonBatchResultCell cell = null!;

    /// <summary>
    /// Built at first use, when the prototype cell has been assigned.
    /// </summary>
    ComponentPool Cells => field ??= new(cell);

    protected override void OnCreated()
    {
        base.OnCreated();
        skipButton.OnClickUp.AddListener(Skip);
    }

    protected override void OnStandby() => skipButton.Node.SetActive(false);

    protected override void Setup(LessonBatchResultModel item)
    {
        skipButton.Node.SetActive(true);
        beforeStarLevelText.Set(item.BeforeStarLevel);
        afterStarLevelText.Set(item.AfterStarLevel);
        pointsText.Run(0, item.TotalLessonPoint);
        Node.SetState("up", item.AfterStarLevel > item.BeforeStarLevel);
        // Cells from an earlier result go back first, or they would stay beside the new ones.
        Cells.ReturnAll();
        // Sorted from the smallest effect to the largest, whereas the model lists items by first
        // use.
        foreach (var line in item.ResultItems.OrderBy(line => line.EffectValue))
            Cells.Get<LessonBatchResultCell>().Setup(line);
    }
}
