/*
 * Shows one rate of a star level beside the same rate of the next. LessonLadder first asks Rises
 * of its cells, and if none rises it hands them no next level in Setup.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>What this star level and the next add to one value. Its states are "same" and, with no next level, "max".</summary>
public sealed class LessonStatus : Component
{
    /// <summary>
    /// Rates are held as fractions: 0.15 is shown as 15.
    /// </summary>
    const float Percentage = 100;

    [Main] public StatusType statusType;
    public Text currentText = null!;
    public Text nextText = null!;

    public enum StatusType
    {
        MaxHpRate, MaxSpRate, AttackRate, DefenseRate, PhysicalDefenseRate, SpiritDefenseRate, AccuracyRate, CriticalRate,
    }

    public bool Rises(LessonData current, LessonData? next) => next is not null && GetStatus(next) > GetStatus(current);

    public void Setup(LessonData current, LessonData? next)
    {
        // Without a next level both texts show the current value, and both states are set, since
        // Rises is false for null.
        var (now, then) = (GetStatus(current), GetStatus(next ?? current));
        currentText.Set(now * Percentage);
        nextText.Set(then * Percentage);
        Node.SetState("same", !Rises(current, next));
        Node.SetState("max", next is null);
    }

    /// <summary>
    /// The critical rate is the fallback arm, so a new status type needs its own arm above it.
    /// </summary>
    float GetStatus(LessonData lesson) => statusType switch
    {
        StatusType.MaxHpRate => lesson.MaxHpRate,
        StatusType.MaxSpRate => lesson.MaxSpRate,
        StatusType.AttackRate => lesson.AttackRate,
        StatusType.DefenseRate => lesson.DefenseRate,
        StatusType.PhysicalDefenseRate => lesson.PhysicalDefenseRate,
        StatusType.SpiritDefenseRate => lesson.SpiritDefenseRate,
        StatusType.AccuracyRate => lesson.AccuracyRate,
        _ => lesson.CriticalRate,
    };
}
