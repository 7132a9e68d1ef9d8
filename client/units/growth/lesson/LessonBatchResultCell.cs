/*
 * Shows one item's line of a batch result: the item, its grade, how often it was used and how many
 * of those uses were great or ultra great successes.
 */
namespace Korvane.Town.Member.Lesson;

public sealed class LessonBatchResultCell : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text gradeText = null!;
    public Text countText = null!;
    public Text greatText = null!;
    public Text ultraGreatText = null!;

    public void Setup(LessonBatchResultItemModel line)
    {
        thumbnail.Setup(ItemType.consumable_item, line.ItemId, 0);
        gradeText.Set(line.GradeName);
        countText.Set(line.ExecutionCount);
        ShowCount(greatText, line.GreatSuccessCount);
        ShowCount(ultraGreatText, line.UltraGreatSuccessCount);
    }

    /// <summary>
    /// A count of 0 is still written but turns grey; 1 or more clears the grey, which matters
    /// because a pooled cell is used again.
    /// </summary>
    static void ShowCount(Text text, int count)
    {
        text.Set(count);
        text.Node.SetState(States.Grey, count < 1);
    }
}
