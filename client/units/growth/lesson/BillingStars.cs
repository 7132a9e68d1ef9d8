namespace Korvane.Town.Member.Lesson;

/// <summary>A rosette for each breakthrough that the costume allows: lit when it is reached, in the state "next" when it can be.</summary>
public sealed class BillingStars : Component
{
    public List<BreakthroughCountEffect> marks = [];
    public Text? countText;

    public void Setup(int breakthrough, int maxBreakthrough, bool isNextInReach = false)
    {
        countText?.Value = LocalizationText.Format(isNextInReach ? "billing.next" : "stat.share",
            breakthrough, maxBreakthrough, breakthrough + 1);
        foreach (var (index, mark) in marks.Index())
        {
            mark.Node.SetActive(index < maxBreakthrough);
            mark.Setup(isBreakthrough: index < breakthrough, isAnimation: false);
            mark.Node.SetState("next", isNextInReach && index == breakthrough);
        }
    }
}
