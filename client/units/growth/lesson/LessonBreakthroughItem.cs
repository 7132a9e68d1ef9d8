namespace Korvane.Town.Member.Lesson;

/// <summary>An item that a breakthrough costs. It holds the state "short" while the player has too few.</summary>
public sealed class LessonBreakthroughItem : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text possessionText = null!;
    public Text quantityText = null!;

    public void Setup(LessonBreakthroughItemModel? line)
    {
        Node.SetActive(line is not null);
        if (line is null)
            return;
        thumbnail.Setup(line.ItemType, line.ItemId, 0);
        nameText.Set(line.ItemType.ToName(line.ItemId));
        possessionText.Set(line.Possession);
        quantityText.Set(line.Consumption);
        Node.SetState("short", !line.IsSufficient);
    }
}
