/*
 * Carries values into the lesson screen, its batch question and the breakthrough show, and the
 * answers back out as each view closes.
 */
namespace Korvane.Town.Member;

public sealed class TownMemberLessonDialogProperties : GrowthProperties
{
    /// <summary>
    /// Replaced by the lesson dialog on each Setup that goes through, so it holds the seeds last
    /// taken up, and a return from the breakthrough show can reuse them.
    /// </summary>
    public UnitLessonSeed[] LessonSeeds { get; set; } = [];

    /// <summary>Written by the screen itself.</summary>
    public Lesson.DisplayMode DisplayMode { get => Get<Lesson.DisplayMode>("KeyDisplayMode"); set => Set("KeyDisplayMode", value); }
}

public sealed class TownMemberLessonDialogExitProperties : Properties
{
    /// <summary>A lesson was run.</summary>
    public bool IsUpdated { get => Get<bool>("KeyIsUpdated"); set => Set("KeyIsUpdated", value); }
}

public class LessonBatchConfirmProperties : Properties
{
    /// <summary>Otherwise the batch runs up to the breakthrough.</summary>
    public bool IsOneLevelUp { get => Get<bool>(nameof(IsOneLevelUp)); set => Set(nameof(IsOneLevelUp), value); }
}

public sealed class PopLessonBatchConfirmProperties : LessonBatchConfirmProperties
{
    /// <summary>
    /// The lesson dialog runs the batch only when this reads true, so it must be set before the
    /// question closes.
    /// </summary>
    public bool IsExecution { get => Get<bool>(nameof(IsExecution)); set => Set(nameof(IsExecution), value); }
}

public sealed class TownMemberBreakthroughProperties : GrowthProperties
{
    /// <summary>
    /// Falls back to an empty array, so the show can search and loop over the ids without a null
    /// check.
    /// </summary>
    public long[] BattleSkillIds { get => Get<long[]>("KeyBattleSkillIds", []); set => Set("KeyBattleSkillIds", value); }
    public int[] PassiveSkillIds { get => Get<int[]>("KeyPassiveSkillIds", []); set => Set("KeyPassiveSkillIds", value); }
}
