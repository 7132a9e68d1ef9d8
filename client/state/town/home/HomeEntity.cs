/*
 * Collects the state behind the home badges and tells listeners when it changes. Update takes in a
 * whole home response, while the override methods change one badge between responses. Some badges
 * are plain flags from the server; others compare the time of a change with the time last marked
 * as seen in Settings. Take records the change times, IsUnseen compares them, and MarkSeen stores
 * them once the player has looked. Plain flags are mostly announced with UpdateHomeEntity, whereas
 * campaigns, passes and pickups have messages of their own.
 */
namespace Korvane.Network.Entities;

/// <summary>What the home screen and the menus decide their badges by. A screen that learns better overrides a single badge.</summary>
public sealed class HomeEntity : Entity<HomeEntity>
{
    const double AnnounceDelaySeconds = 0.01;

    /// <summary>
    /// These three times stay at their default until a response brings one that can be parsed, and
    /// later keep the last such value.
    /// </summary>
    DateTimeOffset informationUpdatedAt;
    DateTimeOffset storeShopUpdatedAt;
    DateTimeOffset creditCardShopUpdatedAt;

    public bool HasPresent { get; private set; }
    public bool IsClearedMission { get; private set; }
    public bool HasStageUpPassReward { get; private set; }
    public bool HasRaidBossCoop { get; private set; }
    public bool HasFreeShopArticles { get; private set; }
    public HomeResponseGameEvent GameEvent { get; private set; } = new();
    public HomeRewardHomeReward HomeReward { get; private set; } = new();
    public HomeResponseUnitCampaignBadgeInfo UnitCampaignBadgeInfo { get; private set; } = new();
    public MissionListOpenedCampaign[] OpenedCampaignMissions { get; private set; } = [];
    public MissionListPickup[] MissionListPickups { get; private set; } = [];
    public MissionPassCampaignBadge[] MissionPassCampaignBadgeList { get; private set; } = [];
    public DailyChargeBonusOpenedCampaign[] DailyChargeBonusList { get; private set; } = [];
    public DailyChargeBonusExOpenedCampaign[] DailyChargeBonusExList { get; private set; } = [];
    public LotteryCampaignCampaign[] LotteryCampaigns { get; private set; } = [];

    /// <summary>The newest first.</summary>
    public PlayerWarningMessage[] PlayerAlertMessages { get; private set; } = [];

    public bool HasAlertMessages => PlayerAlertMessages.Length > 0;
    /// <summary>
    /// The list is tested first because IsUnseen answers true when nothing has been stored, which
    /// would light the badge for a player without alerts.
    /// </summary>
    public bool HasNewAlertMessages => HasAlertMessages && IsUnseen(PlayerPrefsKeys.PlayerAlertTimestamp, NewestAlertAt);
    public bool HasNewInformation => IsUnseen(PlayerPrefsKeys.OpenInformationTimestamp, informationUpdatedAt);
    public bool HasUpdateStoreShop => IsUnseen(PlayerPrefsKeys.StoreShopUpdated, storeShopUpdatedAt);
    public bool HasUpdateCreditCardShop => IsUnseen(PlayerPrefsKeys.CreditCardShopUpdated, creditCardShopUpdatedAt);
    /// <summary>
    /// Follows the shop in which coins are sold on this platform, so the two shops' marks are kept
    /// apart.
    /// </summary>
    public bool HasUpdateCoinShop => NetworkSupervisor.IsDirectStorePlatform ? HasUpdateCreditCardShop : HasUpdateStoreShop;
    public bool HasOpenedCampaignMissions => OpenedCampaignMissions.Length > 0;
    public bool HasOpenedMissionPassCampaigns => MissionPassCampaignBadgeList.Length > 0;
    public bool HasOpenedDailyChargeBonus => DailyChargeBonusList.Length > 0;
    public bool HasOpenedDailyChargeBonusEx => DailyChargeBonusExList.Length > 0;
    public bool HasListPickups => MissionListPickups.Length > 0;
    public bool HasReceiveUnitCampaignMission => UnitCampaignBadgeInfo.achieved_schedule_ids.Length > 0;
    /// <summary>
    /// The end is checked against server time on each read, so the campaign closes on time even if
    /// no new response arrives.
    /// </summary>
    public bool IsOpenUnitCampaignMission =>
        UnitCampaignBadgeInfo.is_open_unit_campaign && UnitCampaignBadgeInfo.EndAt > ServerDateTime.Now;

    static PlayerInstantMissionEntity? InstantMissions => EntityRepository.Get<PlayerInstantMissionEntity>();

    /// <summary>
    /// Relies on Update having sorted the alerts newest first. Without alerts it is the default
    /// date, which MarkSeen ignores.
    /// </summary>
    DateTimeOffset NewestAlertAt => ServerDateTime.ParseOrDefault(PlayerAlertMessages.FirstOrDefault()?.inserted_at);

    public void Update(HomeResponse response)
    {
        // Only the present box and the mission dialog put these two out.
        HasPresent |= response.has_present;
        IsClearedMission |= response.has_mission;

        Take(response.announcement_updated_at, ref informationUpdatedAt);
        Take(response.store_shop_updated_at, ref storeShopUpdatedAt);
        Take(response.credit_card_shop_updated_at, ref creditCardShopUpdatedAt);
        GameEvent = response.game_event;
        LotteryCampaigns = response.lottery_campaigns;
        // The times are compared as text, which gives the order in time as long as they share one
        // format with the largest unit first.
        PlayerAlertMessages = [.. response.warning_messages.OrderByDescending(message => message.inserted_at, StringComparer.Ordinal)];
        MissionPassCampaignBadgeList = response.mission_pass_campaign_badge_list;
        HomeReward = response.home_reward;
        HasRaidBossCoop = response.game_event.raid_boss_has_coop;
        HasFreeShopArticles = response.has_free_shop_articles;
        // Later, so that listeners also see what the rest of the answer changes.
        Timers.After(AnnounceDelaySeconds, Announce, Clock.Unscaled);

        var passes = EntityRepository.Get<StageUpPassEntity>();
        passes?.Update(response.latest_stage_up_pass_open_at, response.stage_up_pass_period_pass_group_ids);
        // Goes through the override method so that the stage-up pass menu gets its own message;
        // UpdateHomeEntity is not raised for this flag here.
        CachedOverrideBadgeForStageUpPass(response.has_stage_up_pass_reward);

        DailyChargeBonusList = response.daily_charge_bonus_list;
        DailyChargeBonusExList = response.daily_charge_bonus_ex_list;
        UnitCampaignBadgeInfo = response.unit_campaign_badge_info;
        Broker.Default.Publish(new UpdateOpenedUnitCampaignMissionMessage());

        // Assigned before the loop, because OnUpdateCampaignMissionBadge looks each campaign up in
        // this list and ignores ids it does not find. The flag it writes is the one already there;
        // what the call adds is passing it on to the instant missions.
        OpenedCampaignMissions = response.opened_campaign_missions;
        foreach (var campaign in OpenedCampaignMissions)
            OnUpdateCampaignMissionBadge(campaign.schedule_id, campaign.is_show_badge);
        Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());

        MissionListPickups = response.pickup_missions;
        // Walks the response's own array, since each call replaces MissionListPickups with a new
        // one.
        foreach (var pickup in response.pickup_missions)
            OnUpdatePickUpMissionBadge(pickup);
        Broker.Default.Publish(new UpdateOpenedPickupMissionMessage());
    }

    /// <summary>
    /// Assigns instead of combining, so it can put out a badge that Update would leave lit.
    /// </summary>
    public void CachedOverrideBadgeForPresent(bool isBadge)
    {
        HasPresent = isBadge;
        Announce();
    }

    public void CachedOverrideBadgeForMission(bool isBadge)
    {
        IsClearedMission = isBadge;
        Announce();
    }

    /// <summary>
    /// Lasts until the next Update, which takes the server's value again.
    /// </summary>
    public void CachedOverrideBadgeForShop(bool isBadge)
    {
        HasFreeShopArticles = isBadge;
        Announce();
    }

    public void UpdateRaidBossHasCoop(bool hasCoop)
    {
        HasRaidBossCoop = hasCoop;
        Announce();
    }

    /// <summary>
    /// Clears the id inside the current reward object, so the rest of the reward stays readable;
    /// the next Update replaces the whole object.
    /// </summary>
    public void ReceiveHomeReward()
    {
        HomeReward.receivable_home_reward_id = 0;
        Announce();
    }

    public void CachedOverrideBadgeForStageUpPass(bool isBadge)
    {
        HasStageUpPassReward = isBadge;
        Broker.Default.Publish(new UpdateGlobalMenuStageUpPassMessage());
    }

    /// <summary>
    /// An id that is not in the list changes nothing and sends no message. On a match the entry is
    /// altered in place, and the message is the one that campaign missions also use.
    /// </summary>
    public void CachedOverrideBadgeForMissionPass(int campaignId, bool isBadge)
    {
        if (MissionPassCampaignBadgeList.FirstWith(campaign => campaign.campaign_id, campaignId) is not { } found)
            return;
        found.has_unreceived_reward = isBadge;
        Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());
    }

    /// <summary>
    /// The message carries the campaign id, so a listener can refresh that one badge. Unknown ids
    /// are ignored without a message.
    /// </summary>
    public void CachedOverrideBadgeForDailyChargeBonus(int campaignId, bool isBadge)
    {
        if (DailyChargeBonusList.FirstWith(campaign => campaign.campaign_id, campaignId) is not { } found)
            return;
        found.is_show_badge = isBadge;
        Broker.Default.Publish(new UpdateDailyChargeBonusBadgeMessage(campaignId));
    }

    public void CachedOverrideBadgeForDailyChargeBonusEx(int campaignId, bool isBadge)
    {
        if (DailyChargeBonusExList.FirstWith(campaign => campaign.campaign_id, campaignId) is not { } found)
            return;
        found.is_show_badge = isBadge;
        Broker.Default.Publish(new UpdateDailyChargeBonusExBadgeMessage(campaignId));
    }

    /// <summary>
    /// Replaces the whole set of achieved schedules; an empty array turns
    /// HasReceiveUnitCampaignMission off.
    /// </summary>
    public void CachedOverrideBadgeForUnitCampaignMission(int[] achievedScheduleIds)
    {
        UnitCampaignBadgeInfo.achieved_schedule_ids = achievedScheduleIds;
        Broker.Default.Publish(new UpdateOpenedUnitCampaignMissionMessage());
    }

    /// <summary>
    /// Keeps two places in step: the campaign entry held here and the badge in the instant
    /// missions, if that entity exists. An unknown schedule reaches neither.
    /// </summary>
    public void OnUpdateCampaignMissionBadge(int scheduleId, bool isBadge)
    {
        if (OpenedCampaignMissions.FirstWith(campaign => campaign.schedule_id, scheduleId) is not { } found)
            return;
        found.is_show_badge = isBadge;
        InstantMissions?.UpdateBadgeActive(MissionCategory.campaign, scheduleId, isBadge);
        Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());
    }

    public void OnUpdatePickUpMissionBadge(MissionListPickup pickup)
    {
        // Swaps in the new pickup where the schedule id matches and keeps the order. An unknown id
        // adds nothing to the list, yet the message below still goes out.
        MissionListPickups = [.. MissionListPickups.Select(held => held.schedule_id == pickup.schedule_id ? pickup : held)];
        if (HasListPickups)
            InstantMissions?.UpdateBadgeActive(MissionCategory.pickup, pickup.schedule_id, pickup.is_show_badge);
        Broker.Default.Publish(new UpdateOpenedPickupMissionMessage());
    }

    public void OpenInformationTimestamp() => MarkSeen(PlayerPrefsKeys.OpenInformationTimestamp, informationUpdatedAt);

    public void UpdateStoreShopTimestamp() => MarkSeen(PlayerPrefsKeys.StoreShopUpdated, storeShopUpdatedAt);

    public void UpdateCreditCardShopTimestamp() => MarkSeen(PlayerPrefsKeys.CreditCardShopUpdated, creditCardShopUpdatedAt);

    /// <summary>
    /// Marks up to the newest alert, so the badge lights again when a later one arrives.
    /// </summary>
    public void OpenAlertDialogTimestamp() => MarkSeen(PlayerPrefsKeys.PlayerAlertTimestamp, NewestAlertAt);

    static void Announce() => Broker.Default.Publish(new UpdateHomeEntity());

    /// <summary>
    /// Text that cannot be parsed leaves the earlier time standing, so a response without a date
    /// does not wipe out what is known.
    /// </summary>
    static void Take(string text, ref DateTimeOffset instant)
    {
        if (ServerDateTime.ParseOrDefault(text) is var parsed && !parsed.IsDefault())
            instant = parsed;
    }

    /// <summary>
    /// Nothing stored means the player has never looked, which counts as unseen even before a
    /// change time is known. Once something is stored, both times must be valid for the badge to
    /// light.
    /// </summary>
    static bool IsUnseen(string key, DateTimeOffset changedAt)
    {
        var stored = Settings.GetString(key);
        if (stored == "")
            return true;
        // The stored form has no fractions of a second.
        var seenAt = ServerDateTime.ParseOrDefault(stored);
        // Tests for a difference, not for later, so a change time that moves back also counts as
        // unseen. A mark of 10:00:00 and a change at 10:00:00.7 fall in the same second and count
        // as seen.
        return !seenAt.IsDefault() && !changedAt.IsDefault() && seenAt.ToUnixTimeSeconds() != changedAt.ToUnixTimeSeconds();
    }

    /// <summary>
    /// Stores the time of the change, not the present moment, so that IsUnseen can compare for
    /// equality. Without a known time it stores nothing and announces nothing.
    /// </summary>
    static void MarkSeen(string key, DateTimeOffset changedAt)
    {
        if (changedAt.IsDefault())
            return;
        Settings.SetString(key, changedAt.ToISOString());
        Announce();
    }
}
