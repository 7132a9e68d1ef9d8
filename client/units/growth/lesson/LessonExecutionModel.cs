namespace Korvane.Town.Member.Lesson;

public readonly record struct LessonResultModel(LessonSuccessType SuccessType, int AddLessonPoint);

/// <summary>The lessons run with one item since the server gave its seed. Each takes exactly one draw.</summary>
public sealed class LessonExecutionModel
{
    readonly LessonSuccessData[] lessonSuccesses = [.. MasterDataManager.Current.LessonSuccess.OrderBy(row => row.Id)];
    readonly int totalWeight;
    readonly Xorshift xorshift;
    int totalAddLessonPoint;

    public LessonExecutionModel(UnitLessonSeed seed)
    {
        (ItemId, xorshift, totalWeight) = (seed.item_id, new(seed.seed), lessonSuccesses.Sum(row => row.Weight));
        LessonItem = MasterDataManager.Current.LessonItem.FirstWith(row => row.LessonConsumableItemId, ItemId)
            ?? DataFault.Report<LessonItemData>($"lesson.xlsx「レッスンアイテム」に該当項目が存在しません,lesson_consumable_item_id({ItemId}), ");
    }

    public int ItemId { get; }
    public LessonItemData? LessonItem { get; }
    public int ExecutionCount { get; private set; }
    public bool IsSeeded => xorshift.IsSeeded;

    /// <summary>None, and nothing is counted, if the seed or the game data are of no use.</summary>
    public LessonResultModel? Lesson()
    {
        if (LessonItem is null || !IsSeeded || GetTargetSuccess() is not { } success)
        {
            Log.ErrorOnce("lessonItemもしくはtargetSuccessにデータが存在しません,");
            return null;
        }
        var points = LessonItem.EffectValue * success.UpRate;
        (ExecutionCount, totalAddLessonPoint) = (ExecutionCount + 1, totalAddLessonPoint + points);
        return new(success.SuccessType, points);
    }

    public UnitLessonExecutionInfo GetLessonInfo() =>
        new() { item_id = ItemId, execution_count = ExecutionCount, add_point = totalAddLessonPoint, seed = xorshift.GetSeed() };

    // Unlike in training, a draw that equals a running sum stays with that row.
    LessonSuccessData? GetTargetSuccess()
    {
        if (totalWeight <= 0)
            return DataFault.Report<LessonSuccessData>("lesson.xlsx「レッスン成功タイプ」にデータが存在しません,");
        var (draw, sum) = (xorshift.Range(1, totalWeight), 0);
        return Array.Find(lessonSuccesses, row => (sum += row.Weight) >= draw);
    }
}
