namespace Korvane.Town.Member.Lesson;

public enum DisplayMode { Lesson, Breakthrough, MaxBreakthrough }

/// <summary>Where a unit stands on the ladder of star levels, with the points that the server has yet to hear of.</summary>
public sealed class LessonPlayerSubUnit(UnitPlayerSubUnit unit)
{
    readonly int groupId = unit.Unit?.LessonGroupId ?? 0;

    public int Breakthrough { get; } = unit.character.breakthrough;
    public int MaxBreakthrough { get; } = unit.SubUnitAvatar?.RaritySetting?.MaxBreakthroughCount ?? 0;
    public int MaxStarLevel { get; } = unit.MaxStarLevel;
    public int TotalLessonPoint { get; private set; } = unit.character.total_lesson_point;

    public int StarLevel => GetCurrentLessonData()?.StarLevel ?? 0;

    /// <summary>The points gathered within the present star level.</summary>
    public int LessonPoint => TotalLessonPoint - (GetCurrentLessonData()?.TotalLessonPoint ?? 0);

    public bool IsMaxStarLevel => StarLevel >= MaxStarLevel;
    public bool IsMaxBreakthrough => Breakthrough >= MaxBreakthrough;

    public DisplayMode DisplayMode =>
        !IsMaxStarLevel ? DisplayMode.Lesson : IsMaxBreakthrough ? DisplayMode.MaxBreakthrough : DisplayMode.Breakthrough;

    public LessonData? GetCurrentLessonData() => unit.Unit?.GetLessonData(Breakthrough, TotalLessonPoint)
        ?? Missing($"breakthrough({Breakthrough}),lesson_point({TotalLessonPoint})");

    public LessonData? GetMaxStarLevelLessonData() => GetLessonData(Breakthrough, MaxStarLevel);

    /// <summary>At the top of a breakthrough count, the same level of the next; none for a unit that is fully grown.</summary>
    public LessonData? GetNextLessonData() => DisplayMode switch
    {
        DisplayMode.Lesson => GetLessonData(Breakthrough, StarLevel + 1),
        DisplayMode.Breakthrough => GetLessonData(Breakthrough + 1, StarLevel),
        _ => null,
    };

    /// <summary>True if the star level rose.</summary>
    public bool AddLessonPoint(int addPoint)
    {
        var before = StarLevel;
        TotalLessonPoint += addPoint;
        return StarLevel > before;
    }

    LessonData? GetLessonData(int breakthrough, int starLevel) => MasterDataManager.Current.Lesson
        .FirstWith(row => (row.LessonGroupId, row.Breakthrough, row.StarLevel), (groupId, breakthrough, starLevel))
        ?? Missing($"breakthrough({breakthrough}),star_level({starLevel})");

    LessonData? Missing(string what) => DataFault.Report<LessonData>($"lesson.xlsx「レッスン」に該当項目が存在しません,lesson_group_id({groupId}), {what}");
}
