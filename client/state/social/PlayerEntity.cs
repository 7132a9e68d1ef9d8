/*
 * Holds the account's ids, balances, block list and unit capacity, and announces changes on the
 * default broker. Signing up supplies only the ids, while signing in also supplies the player
 * record and the bank. The player id and short id are static and live in the settings; the rest of
 * the account's state belongs to the instance. Balance updates change Bank or Player first and
 * call PublishMessage last. The unit capacity has two inputs, the extended maximum and the VIP
 * bonus, and is recomputed when the maximum or the VIP points are updated.
 */
namespace Korvane.Network.Entities;

/// <summary>The signed-in player: who they are, what they can spend, and whom they block.</summary>
public sealed partial class PlayerEntity : Entity<PlayerEntity>
{
    /// <summary>Spending one paid coin earns this many consumption points.</summary>
    public const int PointsPerPaidCoin = 2;

    /// <summary>
    /// Player and Bank have no setters, so this instance never receives their data; that takes a
    /// new entity made from the sign-in response.
    /// </summary>
    public PlayerEntity(PlayerSignupResponse response) =>
        SetIds(response.player_id, response.player_short_id, response.player_friend_id);

    public PlayerEntity(PlayerSigninResponse response)
    {
        // A canned response leaves the stored ids untouched, and PlayerFriendId then stays empty.
        if (!response.IsCanned)
            SetIds(response.player.player_id, response.player_short_id, response.player_friend_id);
        (Player, Bank) = (response.player, response.bank);
        (AgreementId, PrivacyPolicyId) = (response.player_agreement_id, response.player_privacy_policy_id);
        Player.UpdateExp(0);
    }

    /// <summary>Stored, like the short id, so that it is known before signing in.</summary>
    public static string PlayerId
    {
        // The key starts with the environment's name, so each environment keeps an id of its own.
        get => Settings.GetString(KeyOf(PlayerPrefsKeys.PlayerId));
        set => Settings.SetString(KeyOf(PlayerPrefsKeys.PlayerId), value);
    }

    public static string PlayerShortId
    {
        get => Settings.GetString(KeyOf(PlayerPrefsKeys.PlayerShortId));
        set => Settings.SetString(KeyOf(PlayerPrefsKeys.PlayerShortId), value);
    }

    /// <summary>1 once an ID and a password are linked to this player.</summary>
    public static int PlayerPasswordRegistered
    {
        get => Settings.GetInt(KeyOf(PlayerPrefsKeys.PlayerPasswordRegistered));
        set => Settings.SetInt(KeyOf(PlayerPrefsKeys.PlayerPasswordRegistered), value);
    }

    public string PlayerFriendId { get; private set; } = "";

    /// <summary>Empty between sign-up and sign-in, as is the bank.</summary>
    public PlayerPlayer Player { get; } = new();

    public Bank Bank { get; } = new();
    public int AgreementId { get; private set; }
    public int PrivacyPolicyId { get; private set; }
    public DateTimeOffset StartAt { get; private set; }
    public List<PlayerInitializeResponseBlockList> BlockPlayers { get; private set; } = [];
    public ConsumptionPointEntity ConsumptionPoint { get; private set; } = new();
    public int[] ReceivedChargeRewardGroupIds { get; private set; } = [];
    public int MaxExtendedUnitInventoryCount { get; private set; }
    /// <summary>
    /// Kept as received; TotalUnitInventoryCount is not built from it.
    /// </summary>
    public int AddedMaxUnitInventoryCount { get; private set; }

    /// <summary>How many units the player can hold, with the VIP bonus.</summary>
    public int TotalUnitInventoryCount { get; private set; }

    /// <summary>The unit of the profile icon, who greets and speaks for the player.</summary>
    public int FavoriteSubUnitId => Player.ProfileIcon?.SubUnitId ?? 0;

    /// <summary>
    /// The id alone does not decide: the world must match too, as it must for blocks.
    /// </summary>
    public bool IsMyself(string playerId, int worldId) => playerId == PlayerId && worldId == Player.world_id;

    /// <summary>
    /// A null profile counts as not blocked.
    /// </summary>
    public bool IsBlocked(IOtherPlayerProfile? player) =>
        player is not null && BlockPlayers.Exists(blocked => blocked.player_id == player.PlayerId && blocked.world_id == player.WorldId);

    /// <summary>
    /// The message carries no data, so listeners must read the new values from this entity. Callers
    /// therefore change their fields before calling this.
    /// </summary>
    public void PublishMessage() => Broker.Default.Publish(new UpdatePlayerEntityMessage());

    /// <summary>
    /// The balance is overwritten with the after amount, not adjusted by the difference. The before
    /// amount matters only for the paid type, where it shows how much was spent and so how many
    /// points to add.
    /// </summary>
    public void UpdateOshi(ItemType type, int before, int after)
    {
        switch (type)
        {
            case ItemType.paid_oshi:
                Bank.paid_oshi = after;
                ConsumptionPoint.oshi_consumption_point += PointsFor(before, after);
                break;
            case ItemType.free_oshi:
                Bank.free_oshi = after;
                break;
            case ItemType.common_oshi:
                Bank.common_oshi = after;
                break;
            // The general type is logged and changes no balance, yet the message below still goes
            // out.
            case ItemType.oshi:
                Log.ErrorOnce($"受け取るはずのないOshi種別です。Serverへ問い合わせてください。 ({type})");
                break;
        }
        PublishMessage();
    }

    /// <summary>
    /// Works as UpdateOshi does but keeps a separate points counter: paid hime falling from 100 to
    /// 70 adds 60 to hime_consumption_point and leaves the oshi points alone.
    /// </summary>
    public void UpdateHime(ItemType type, int before, int after)
    {
        switch (type)
        {
            case ItemType.paid_hime:
                Bank.paid_hime = after;
                ConsumptionPoint.hime_consumption_point += PointsFor(before, after);
                break;
            case ItemType.free_hime:
                Bank.free_hime = after;
                break;
            case ItemType.common_hime:
                Bank.common_hime = after;
                break;
            case ItemType.hime:
                Log.ErrorOnce($"受け取るはずのないHime種別です。Serverへ問い合わせてください。 ({type})");
                break;
        }
        PublishMessage();
    }

    public void UpdateExportHime(int after)
    {
        Player.UpdateExportHime(after);
        PublishMessage();
    }

    public void UpdateMoneyBeforeAfter(long before, long after)
    {
        Player.UpdateMoneyBeforeAfter(before, after);
        PublishMessage();
    }

    public void UpdateGemBeforeAfter(int before, int after)
    {
        Player.UpdateGemBeforeAfter(before, after);
        PublishMessage();
    }

    public void UpdateRemakePointBeforeAfter(int before, int after)
    {
        Player.UpdateRemakePointBeforeAfter(before, after);
        PublishMessage();
    }

    public void UpdateLegendPointBeforeAfter(int before, int after)
    {
        Player.UpdateLegendPointBeforeAfter(before, after);
        PublishMessage();
    }

    public void UpdateVipPointBeforeAfter(int before, int after)
    {
        Player.UpdateVipPointBeforeAfter(before, after);
        // Must follow the change of VIP points, because the total includes a VIP bonus.
        UpdateTotalUnitInventoryCount();
        PublishMessage();
    }

    public void UpdateRankExp(long before, long after)
    {
        Player.UpdateExpBeforeAfter(before, after);
        PublishMessage();
    }

    public void UpdateEvolutionCount(int count)
    {
        Player.EvolutionCount = count;
        PublishMessage();
    }

    public void UpdateAgreement(AgreementSignResponse response) =>
        (AgreementId, PrivacyPolicyId) = (response.agreement_id, response.privacy_policy_id);

    public void SetStartAt(DateTimeOffset startAt) => StartAt = startAt;

    /// <summary>
    /// Does not call PublishMessage; listeners hear of it only through the inventory message, and
    /// only if the total changes.
    /// </summary>
    public void UpdateMaxUnitInventoryCount(int maxCount, int addedCount)
    {
        (MaxExtendedUnitInventoryCount, AddedMaxUnitInventoryCount) = (maxCount, addedCount);
        UpdateTotalUnitInventoryCount();
    }

    /// <summary>
    /// Replaces the whole list with a copy and, unlike the two methods below, publishes nothing.
    /// </summary>
    public void UpdateBlockPlayer(PlayerInitializeResponseBlockList[] blockList) => BlockPlayers = [.. blockList];

    public void AddBlockPlayer(string playerId, int worldId)
    {
        // Removing first keeps a single entry for each player and world; blocking someone twice
        // only moves them to the end.
        RemoveBlock(playerId, worldId);
        BlockPlayers.Add(new() { player_id = playerId, world_id = worldId });
        Broker.Default.Publish(new UpdateBlockPlayers());
    }

    /// <summary>
    /// The message goes out even if there was no such block.
    /// </summary>
    public void UnblockPlayer(string playerId, int worldId)
    {
        RemoveBlock(playerId, worldId);
        Broker.Default.Publish(new UpdateBlockPlayers());
    }

    /// <summary>
    /// Replaces the points object outright, so points that UpdateOshi and UpdateHime have added to
    /// the old one give way to the response's figures. Nothing is published.
    /// </summary>
    public void OnResponseConsumptionPoint(ConsumptionPointEntity consumptionPoint, int[] receivedGroupIds) =>
        (ConsumptionPoint, ReceivedChargeRewardGroupIds) = (consumptionPoint, receivedGroupIds);

    /// <summary>
    /// Union drops repeats: with 1 and 2 held, receiving 2 and 3 leaves 1, 2 and 3.
    /// </summary>
    public void OnReceivedChargeRewardIds(int[] groupIds) =>
        ReceivedChargeRewardGroupIds = [.. ReceivedChargeRewardGroupIds.Union(groupIds)];

    // Composed at each use, because the server may still send the client on to another environment.
    static string KeyOf(string suffix) => Environment.Current.Name + suffix;

    /// <summary>
    /// Only a fall in the balance counts as spending. From 500 to 380 is 120 spent and gives 240
    /// points; from 380 to 500 would be negative, so Max makes it 0 and no points are taken away.
    /// </summary>
    static int PointsFor(int before, int after) => PointsPerPaidCoin * Math.Max(before - after, 0);

    /// <summary>
    /// The first two targets are static properties, so this assignment also writes the settings;
    /// the friend id stays in memory.
    /// </summary>
    void SetIds(string playerId, long shortId, long friendId) =>
        (PlayerId, PlayerShortId, PlayerFriendId) = (playerId, shortId.ToString(), friendId.ToString());

    void RemoveBlock(string playerId, int worldId) =>
        BlockPlayers.RemoveAll(blocked => blocked.player_id == playerId && blocked.world_id == worldId);

    /// <summary>
    /// An extended maximum of 200 with a VIP bonus of 20 gives 220. An unchanged total returns
    /// early, so VIP points that do not alter the bonus send no inventory message.
    /// </summary>
    void UpdateTotalUnitInventoryCount()
    {
        var total = MaxExtendedUnitInventoryCount + VipBonusType.sub_unit_inventory_limit_up.TotalBonusValue();
        if (total == TotalUnitInventoryCount)
            return;
        TotalUnitInventoryCount = total;
        Broker.Default.Publish(new UpdateMaxUnitInventoryMessage());
    }
}
