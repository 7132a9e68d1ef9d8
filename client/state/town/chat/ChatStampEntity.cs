/*
 * Keeps the stamps a player owns and those posted lately. Owned stamps come from the constructor's
 * ids and later receipts, while the recent ones are read from the device's stored list and written
 * back after each post.
 */
namespace Korvane.Network.Entities;

public sealed class ChatStampEntity : Entity<ChatStampEntity>
{
    public const int RecentPostStampMax = 40;

    readonly List<int> stampItems = [];
    List<int> recentPostStamps = StoredLists.Read<int>(PlayerPrefsKeys.ChatRecentPostStamps);

    public ChatStampEntity(int[] stampIds) => Array.ForEach(stampIds, ReceivedStampItem);

    public IReadOnlyList<int> StampItems => stampItems;

    /// <summary>The most recent first.</summary>
    public IReadOnlyList<int> RecentPostStamps => recentPostStamps;

    public bool HasStampItem(int stampId) => stampItems.Contains(stampId);

    /// <summary>
    /// Keyed by the id itself, so receiving an owned stamp again adds no duplicate. The message
    /// goes out either way, also for each id passed to the constructor.
    /// </summary>
    public void ReceivedStampItem(int stampId)
    {
        stampItems.ReplaceOrAdd(stampId, id => id);
        Broker.Default.Publish(new UpdateChatStampEntity());
    }

    public void UpdatePostRecent(int stampId)
    {
        // Distinct keeps the first occurrence, so a stamp posted again moves to the front: posting
        // 5 on 3, 5, 7 gives 5, 3, 7. The cut comes last, so duplicates take up no places.
        recentPostStamps = [.. recentPostStamps.Prepend(stampId).Distinct().Take(RecentPostStampMax)];
        StoredLists.Write(PlayerPrefsKeys.ChatRecentPostStamps, recentPostStamps);
    }
}
