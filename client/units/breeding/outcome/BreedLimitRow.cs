/*
 * Shows one limit rising in two steps. Setup has to come first, as it stores the three values that
 * CountUp, BonusCountUp and Finish work from. With 100, 120 and 125, the first count runs from 100
 * to 120, and the second from 120 to 125 with a bonus of 5.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>One limit that counts up: by the breeding, then by its fragments. Its states are "up" and "bonus".</summary>
public sealed class BreedLimitRow : Component
{
    public Text beforeValueText = null!;
    public Text afterValueText = null!;
    public Text bonusValueText = null!;

    int beforeValue, afterValueWithoutBonus, afterValue;

    /// <summary>
    /// A difference below 1, also a negative one, counts as no bonus.
    /// </summary>
    public bool IsBonusZero => afterValue - afterValueWithoutBonus < 1;

    public void Setup(int before, int withoutBonus, int after)
    {
        (beforeValue, afterValueWithoutBonus, afterValue) = (before, withoutBonus, after);
        beforeValueText.Set(before);
        afterValueText.Set(before);
        // Compares with the value before fragments, so a rise that comes from fragments alone does
        // not set "up".
        Node.SetState("up", before < withoutBonus);
    }

    public void CountUp(float seconds) => afterValueText.Run(beforeValue, afterValueWithoutBonus, seconds);

    public void BonusCountUp(float seconds)
    {
        // Leaves the row as it is while other rows count their bonus.
        if (IsBonusZero)
            return;
        Node.SetState("bonus", true);
        bonusValueText.Run(0, afterValue - afterValueWithoutBonus, seconds);
        afterValueText.Run(afterValueWithoutBonus, afterValue, seconds);
    }

    /// <summary>For when the counting was skipped.</summary>
    public void Finish()
    {
        // Sets the end state outright, so it gives the same picture whether BonusCountUp ran or
        // not.
        Node.SetState("bonus", !IsBonusZero);
        bonusValueText.Stand(afterValue - afterValueWithoutBonus);
        afterValueText.Stand(afterValue);
    }
}
