namespace Korvane.Town.Member.Lesson;

/// <summary>
/// A unit's star level, the points toward the next, and what both levels bring. It holds the state "capped" at the highest level, and
/// "still" while the next one brings no more.
/// </summary>
public sealed class LessonLadder : Component
{
    public Text starLevelText = null!;
    public Text maxStarLevelText = null!;
    public Meter lessonPoints = null!;
    [Below] public List<LessonStatus> statuses = [];
    public Tween levelUpPop = null!;
    public Particles levelUpSparks = null!;

    /// <summary>The word on the latest lesson. Its object holds a state named after the kind of success.</summary>
    public Tween successEffect = null!;

    public Text addedPointsText = null!;

    LessonData? shown;

    public void Setup(LessonPlayerSubUnit unit)
    {
        if (unit.GetCurrentLessonData() is not { } current)
            return;
        var next = unit.GetNextLessonData();
        var (points, most) = unit.DisplayMode == DisplayMode.Lesson
            ? (unit.LessonPoint, next?.DiffLessonPoint ?? 0)
            : (current.DiffLessonPoint, current.DiffLessonPoint);
        lessonPoints.valueText.Format(points, most);
        Node.SetState("capped", unit.IsMaxStarLevel);
        if (current.StarLevel > shown?.StarLevel)
        {
            lessonPoints.gauge.Value = 0;
            levelUpPop.PlayAnimation();
            levelUpSparks.Play();
        }
        lessonPoints.gauge.Run((float)points / most);
        if (current == shown)
            return;
        shown = current;
        starLevelText.Set(current.StarLevel);
        maxStarLevelText.Set(unit.MaxStarLevel);
        if (!statuses.Exists(status => status.Rises(current, next)))
            next = null;
        Node.SetState("still", next is null);
        statuses.ForEach(status => status.Setup(current, next));
    }

    public void ShowResult(LessonResultModel result)
    {
        successEffect.Node.SetStateOf(result.SuccessType);
        addedPointsText.Set(result.AddLessonPoint);
        successEffect.Node.SetActive(true);
        successEffect.PlayAnimation();
    }
}
