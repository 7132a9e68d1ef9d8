namespace Korvane.Town.Gacha;

/// <summary>One line of a history: what came, from where and when.</summary>
public sealed record GachaHistoryEntry(ItemEntity Item, string Source, DateTimeOffset At);

/// <summary>The inside of a history sheet, for the auditions and for the tombola.</summary>
public sealed class GachaHistoryList : Component
{
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;
    public Text storage = null!;

    public void Setup(IEnumerable<GachaHistoryEntry> history)
    {
        GachaHistoryEntry[] entries = [.. history];
        goEmptyMessage.SetActive(entries is []);
        storage.SetOrHide(entries is [] ? null : entries.Length);
        gridScroll.Node.SetActive(entries is [_, ..]);
        gridScroll.Fill<GachaHistoryCell>(cell => cell.Setup(entries[cell.Index]));
        gridScroll.Setup(entries.Length);
    }
}

public sealed class GachaHistoryCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text messageText = null!;
    public Text dateText = null!;

    public void Setup(GachaHistoryEntry entry)
    {
        var item = entry.Item;
        thumbnail.Setup(item.ItemType, item.id, 0);
        nameText.Format(item.ItemType.ToName(item.id), item.quantity);
        messageText.Value = entry.Source;
        dateText.Set(entry.At);
    }
}
