/*
 * Tells whether an event's challenge count can be raised, by coin, by item or by both. The
 * interface supplies the settings and the extensions interpret them.
 */
namespace MasterData;

/// <summary>How an event's challenge count can be raised.</summary>
public interface IGameEventChallengeCountAddable
{
    ItemType ChallengeCountAdditionalItemType { get; }
    int ChallengeCountAdditionalItemId { get; }
    bool EnableChallengeCountByCoin { get; }
}

public static class IGameEventChallengeCountAddableExtensions
{
    /// <summary>
    /// An item id of 0 means that no item raises the count.
    /// </summary>
    public const int InvalidAddCountItemId = 0;

    public static bool IsChallengeCountAddable(this IGameEventChallengeCountAddable self) =>
        self.EnableChallengeCountByCoin || self.EnableChallengeCountAddableByItem();

    public static bool EnableChallengeCountAddableByItem(this IGameEventChallengeCountAddable self) =>
        self.ChallengeCountAdditionalItemId != InvalidAddCountItemId;

    /// <summary>
    /// Asks only whether at least one is held; EnableChallengeCountAddableByItem tells whether an
    /// item is set at all.
    /// </summary>
    public static bool HasSufficientChallengeCountAddableItem(this IGameEventChallengeCountAddable self) =>
        self.ChallengeCountAdditionalItemType.ToPossession(self.ChallengeCountAdditionalItemId) > 0;
}
