/*
 * Runs a series of lessons on one unit and tallies what each item brought. Run sorts the usable
 * items, picks one per round, adds the points to the unit and records the round through
 * AddLessonResult. That method keeps one line per item id along with the total of points, and the
 * line's count tells Run when the item is used up.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>What a batch has done with one item.</summary>
public sealed class LessonBatchResultItemModel(LessonItemData item)
{
    public int ItemId => item.LessonConsumableItemId;
    public int EffectValue => item.EffectValue;
    public string GradeName => item.GradeName;
    public int ExecutionCount { get; private set; }
    public int GreatSuccessCount { get; private set; }
    public int UltraGreatSuccessCount { get; private set; }

    /// <summary>
    /// Each call is one use. The two success counts are subsets of ExecutionCount, and a use with
    /// any other success type raises only that.
    /// </summary>
    public void AddLessonResult(LessonResultModel result)
    {
        ExecutionCount++;
        GreatSuccessCount += result.SuccessType == LessonSuccessType.great_success ? 1 : 0;
        UltraGreatSuccessCount += result.SuccessType == LessonSuccessType.ultra_great_success ? 1 : 0;
    }
}

/// <summary>Many lessons in one go, and what came of them.</summary>
public sealed class LessonBatchResultModel : BaseToastParamter
{
    public int BeforeStarLevel { get; private init; }
    public int AfterStarLevel { get; private set; }
    public int TotalLessonPoint { get; private set; }

    /// <summary>In the order of their first use.</summary>
    public List<LessonBatchResultItemModel> ResultItems { get; } = [];

    /// <summary>Takes the largest item that fits what is missing, or else the smallest, up to the level or the stock's end.</summary>
    public static LessonBatchResultModel Run(
        LessonPlayerSubUnit unit, LessonData target, IEnumerable<LessonExecutionModel> models, Func<int, long> possessionOf)
    {
        // The starting level has to be taken now, because the loop below moves the unit's
        // StarLevel on.
        var result = new LessonBatchResultModel { BeforeStarLevel = unit.StarLevel };
        // Largest effect first: Find then returns the largest item that fits, and the last entry
        // is the smallest.
        var stock = models.Where(model => model.LessonItem is not null && possessionOf(model.ItemId) > 0)
            .OrderByDescending(model => model.LessonItem!.EffectValue).ToList();
        while (stock.Count > 0 && unit.StarLevel < target.StarLevel)
        {
            var missing = target.TotalLessonPoint - unit.TotalLessonPoint;
            // With effects of 500, 200 and 50 and 250 points missing, 200 is taken. With 30
            // missing nothing fits, so 50 is taken and overshoots.
            var model = stock.Find(model => model.LessonItem!.EffectValue <= missing) ?? stock[^1];
            // A lesson that gives no result ends the whole batch, and what was done so far is
            // still returned.
            if (model.Lesson() is not { } lesson)
                break;
            unit.AddLessonPoint(lesson.AddLessonPoint);
            // The uses so far are compared with the full possession, so possessionOf must keep
            // giving the amount held before the batch while the loop runs.
            if (result.AddLessonResult(model, lesson).ExecutionCount >= possessionOf(model.ItemId))
                stock.Remove(model);
        }
        result.AfterStarLevel = unit.StarLevel;
        return result;
    }

    LessonBatchResultItemModel AddLessonResult(LessonExecutionModel model, LessonResultModel result)
    {
        if (ResultItems.Find(each => each.ItemId == model.ItemId) is not { } line)
            ResultItems.Add(line = new(model.LessonItem!));
        line.AddLessonResult(result);
        TotalLessonPoint += result.AddLessonPoint;
        return line;
    }
}
