/*
 * Fills one row for each parameter and sums up the change in a verdict, shown both as text and as
 * a state. With a result the rows run from before to after; without one they rest on the current
 * values.
 */
namespace Korvane.Town.Member.Training;

/// <summary>The four parameters before and after, and a verdict on them. Its states are "good", "bad" and "max".</summary>
public sealed class TrainingMemberStatusColumns : Component
{
    [Below] public List<TrainingMemberStatus> rows = [];
    public Text verdictText = null!;
    public Tween verdictPop = null!;

    public void Setup(TrainingStatusModel status, bool hasResult)
    {
        var before = hasResult ? status.BeforeParameter : status.CurrentParameter;
        var (after, max) = (status.AfterBaseParameter, status.MaxBaseParameter);
        // The rows must be listed in the order of the model's indexer: strength, agility,
        // intelligence, vitality.
        foreach (var (index, row) in rows.Index())
            row.Setup(before[index], hasResult ? after[index] : null, max[index], isMain: index == (int)max.UnitType - 1);

        // One lowered parameter makes it "bad", even if the training value rose. "none" matches no
        // state, so the loop below clears all three.
        var verdict = hasResult ? status.DiffBaseParameter.HasLoss ? "bad" : "good" : status.IsStatusMax ? "max" : "none";
        verdictText.Value = LocalizationText.Format($"drills.verdict.{verdict}", after.TrainingValue - before.TrainingValue);
        foreach (var state in (ReadOnlySpan<string>)["good", "bad", "max"])
            Node.SetState(state, state == verdict);
    }
}
