/*
 * Holds what the server last said about the running events and hands out the models that go with
 * them. The index answer replaces the whole event list, and later answers find their event in it
 * by id, type and mode and change it in place. Changes to the list are announced on
 * Broker.Default, changes to a single event's challenges on TownBroker. Until the first index
 * answer RaidInfos is null, and lookups return null or false.
 */
namespace Korvane.Network.Entities;

/// <summary>The running events, and the models of those kinds that keep state of their own.</summary>
public sealed partial class GameEventEntity : Entity<GameEventEntity>
{
    /// <summary>
    /// Keyed by type and id without the mode, so both modes of an event share one model.
    /// </summary>
    readonly Dictionary<(RaidType, int), GameEventAvatarBonusModel> avatarBonusModels = [];

    public GameEventEntity(GameEventElementalEventPlayerDeck[] decks, bool hasCountOrForceBadge)
    {
        hasBadgeAtSignIn = hasCountOrForceBadge;
        ElementalEvents.Initialize(decks);
    }

    public GameEventOverview? Overview { get; private set; }

    /// <summary>Null until the index has been fetched.</summary>
    public GameEventRaidInfo[]? RaidInfos { get; private set; }

    public int PromotionLevel { get; private set; }
    public EncoreEventModel? EncoreEvent { get; set; }
    public ElementalEvents ElementalEvents { get; } = new();
    public RaidBossEvents RaidBossEvents { get; } = new();

    /// <summary>The room that an invitation leads to, until the room list has opened it.</summary>
    public (int EventRaidId, long RoomId, int RoomKey) ShortcutInRoom { get; private set; }

    public bool IsEnabled => !PlayerRankBonusType.unlock_raid.IsLocked();

    public static void PublishMessage() => TownBroker.Current.Publish(new UpdateGameEventEntity());

    /// <summary>
    /// For callers to whom a missing event is no error; Find logs one.
    /// </summary>
    public GameEventRaidInfo? FindOrNull(int raidId, RaidType raidType, RaidMode raidMode) =>
        RaidInfos?.FirstOrDefault(raid => raid.IsMatch(raidId, raidType, raidMode));

    public GameEventRaidInfo? Find(int raidId, RaidType raidType, RaidMode raidMode)
    {
        var raid = FindOrNull(raidId, raidType, raidMode);
        // Before the index has arrived a miss is expected, so only a miss in a fetched list is
        // logged.
        if (raid is null && RaidInfos is not null)
            Log.Error($"RaidEntity.FindRaid raid_id:{raidId} raid_type:{raidType} raidMode:{raidMode}が見つかりませんでした");
        return raid;
    }

    /// <summary>
    /// IsRaidBoss is tested first, so raid_boss is read only on raid boss events.
    /// </summary>
    public bool AnyRecruitingForRaidBoss() => AnyRaid(raid => raid.IsRaidBoss && raid.raid_boss.has_coop);

    /// <summary>
    /// Creates the model on the first request and returns the same one afterwards, so state kept in
    /// it lasts as long as this entity.
    /// </summary>
    public GameEventAvatarBonusModel GetAvatarBonusModel(RaidType raidType, int raidId) =>
        avatarBonusModels.GetValueOrDefault((raidType, raidId)) ?? (avatarBonusModels[(raidType, raidId)] = new(raidType, raidId));

    public void SetShortcutRoom(int eventRaidId, long roomId, int roomKey) => ShortcutInRoom = (eventRaidId, roomId, roomKey);

    public void ClearShortcutRoom() => ShortcutInRoom = default;

    public void UpdateOverview(GameEventOverview overview) => Overview = overview;

    public void Update(GameEventIndexResponse response)
    {
        (RaidInfos, PromotionLevel) = (response.raid_info_list, response.regular_raid_level);
        Broker.Default.Publish(new UpdateGameEventListEntity());
    }

    /// <summary>Takes the challenges that are left.</summary>
    public void Update(IGameEventResponse response)
    {
        if (Find(response) is not { } raid)
            return;
        if (response is GameEventChallengeCountPurchaseByCoinResponse purchase)
            raid.UpdatePurchasedChallengeCountByCoin(purchase.purchased_challenge_count_by_coin);
        // Both counts are written before the message goes out, so a subscriber sees them together.
        // An answer for an unlisted event publishes nothing.
        raid.UpdateRemainingChallenge(response.RemainingChallengeCount, response.IsUnlimitedChallengeable);
        PublishMessage();
    }

    /// <summary>
    /// Replaces the area_event object as a whole, so a reference taken earlier keeps the old
    /// points.
    /// </summary>
    public void UpdateAreaEventFromBattleResponse(GameEventAreaEventQuickStartResponse response) =>
        Find(response)?.area_event = new() { cleared_quest_ids = response.cleared_quest_ids, total_point = response.total_point };

    GameEventRaidInfo? Find(IGameEventResponse response) => Find(response.RaidId, response.RaidType, response.RaidMode);

    bool AnyRaid(Func<GameEventRaidInfo, bool> test) => RaidInfos?.Any(test) == true;
}
