/*
 * Builds the keys that the settings store is read and written with, in three kinds. Constants are
 * whole keys or patterns and are the same everywhere on the device; properties add the current
 * environment's short name, or the current world's id and then that short name, to a fixed prefix.
 * The properties work out their text at each read, so an answer kept across a change of world or
 * environment names the former one's entry. PlayerPrefsDelete depends on this shape: it walks the
 * public properties by reflection and picks out world keys by their ending, so how a key is
 * declared decides whether a change of troupe clears it.
 */
namespace Thandry.Services.Core;

/// <summary>The names under which settings are stored on the device. Callers fill a <c>{0}</c> themselves.</summary>
public static class PlayerPrefsKeys
{
    /// <summary>
    /// The text, not the C# name, finds the value on the device. A constant can be renamed freely,
    /// but a changed text leaves the stored value behind under the old key and reads as missing.
    /// Constants are fields, so the reflection over properties in PlayerPrefsDelete.WorldKeys
    /// passes them by: one that must go when the troupe changes has to be named there or in
    /// ClearSaveAccountData.
    /// </summary>
    public const string LocalHost = "edited_localhost";
    public const string PostManualChannelName = "post_manual_channel_name";
    public const string PlayerShortId = "_shortId";
    public const string PlayerId = "_playerId";
    public const string PlayerPasswordRegistered = "_password_registered";
    public const string SkipDlcConfirm = "skip_dlc_confirm";
    public const string GameEventBadge = "GameEventBadge";
    public const string GameEventIsBattlePlay = "game_event_is_battle_play";
    public const string GameEventIsSkip = "game_event_is_skip";
    public const string GameEventIsAutoRoomStart = "game_event_is_auto_room_start";
    public const string GameEventIsSkipRoomCondition = "game_event_is_skip_room_condition";
    /// <summary>
    /// A pattern has to go through string.Format before use: filled with 7 it becomes
    /// game_event_is_active_min_total_power_condition_7. Passed on unfilled, the braces would
    /// become part of the key and all cases would share one entry.
    /// </summary>
    public const string GameEventIsEnableMinTotalPowerCondition = "game_event_is_active_min_total_power_condition_{0}";
    public const string GameEventMinTotalPowerConditionValue = "game_event_min_total_power_condition_value_{0}";
    public const string GameEventIsEnablePasswordCondition = "game_event_is_active_password_condition_{0}";
    public const string GameEventPasswordConditionValue = "game_event_password_condition_value_{0}";
    public const string GameEventInviteMessageValue = "game_event_invite_message_value_{0}";
    public const string BgmVolume = "bgm_volume";
    public const string SeVolume = "se_volume";
    public const string VoiceVolume = "voice_volume";
    public const string GraphicsEffectLevel = "graphics_effect_level";
    public const string GraphicsRenderScaleLevel = "graphics_renderscale_level";
    public const string GraphicsLightweightMode = "graphics_lightweight_mode";
    public const string ReceiveAllLocalNotification = "receive_all_local_notification";
    public const string ReceiveEquipmentMaxLocalNotification = "receive_equipment_max_local_notification";
    public const string ReceiveRegularRaidLocalNotification = "receive_regular_raid_local_notification";
    public const string ReceiveMidnightLocalNotification = "receive_midnight_local_notification";
    public const string ReceiveElapsedDayLocalNotification = "receive_elapsedday_local_notification";
    public const string ReceiveBackstageGaugeEmptyLocalNotification = "receive_backstage_gauge_empty_local_notification";
    public const string ReceiveGvgDeclareWarLocalNotification = "receive_backstage_gvg_declare_war_local_notification";
    public const string ReceiveGvgConquerLocalNotification = "receive_gvg_conquer_local_notification";
    public const string ReceiveMultiPvpNextWeekEntryLocalNotification = "receive_multi_pvp_next_week_entry_local_notification";
    public const string ReceiveMultiPvpStartBattleLocalNotification = "receive_multi_pvp_start_battle_local_notification";
    public const string ReceiveMultiPvpArrivalLocalNotification = "receive_multi_pvp_arrival_local_notification";
    public const string ReceiveMultiPvpSiteEntryNotification = "receive_multi_pvp_site_entry_notification";
    public const string ReceiveGuildJoinRequestNotification = "receive_guild_join_request_notification";
    public const string InformationDisableToday = "information_disable_today";
    /// <summary>
    /// WorldKeys fills this with the world's id, so world 3 gives gacha_change_pickup_badge_3. The
    /// result lacks the environment's short name at its end, so the test on the ending can't find
    /// it and WorldKeys lists it by itself.
    /// </summary>
    public const string GachaChangePickupBadge = "gacha_change_pickup_badge_{0}";
    public const string HelpNewBadgeInfoList = "helpNewBadgeInfoList";
    public const string ShopBadgeInfoList = "ShopBadgeInfoList";
    public const string PvpBattlePlayFlag = "PvpBattlePlayFlagKey";
    public const string PvpExBattlePlayFlag = "PvpExBattlePlayFlagKey";
    public const string PvpDateTimeOfLastDeckSyncNotification = "PvpDateTimeOfLastDeckSyncNotification";
    public const string VibrateButton = "vibrate_button";
    /// <summary>
    /// This and BattleFailedTips hold no world or environment, so ClearSaveAccountData deletes the
    /// device's one entry, whichever world is current. ClearFormerTroupe reaches them too, because
    /// it ends its clearing with that method.
    /// </summary>
    public const string GachaSave = "gacha_save";
    public const string BattleFailedTips = "battle_failed_tips";
    public const string RemakeBundle = "remake_bundle";
    /// <summary>
    /// Listed in SkippedTodayByWorld, and WorldKeys fills the patterns of that list with the
    /// current world's id. A new pattern that takes only a world's id is cleared with the troupe
    /// once it is added to that list.
    /// </summary>
    public const string SkipGachaResultConfirmToday = "skip_gacha_result_confirm_today_{0}";
    public const string GvgLandmarkListFilterFlag = "GvgLandmarkListFilterFlag";
    /// <summary>
    /// Holds a list of lineup ids, which WorldKeys reads to learn which keys to build from the
    /// pattern below. An entry whose lineup is absent from this list is not found when the troupe
    /// changes, so the two must be kept in step.
    /// </summary>
    public const string SkipGachaFragmentCompleteLineupIds = "skip_gacha_fragment_complete_today_lineup_ids";
    /// <summary>
    /// Takes the lineup first and the world second: lineup 12 in world 3 gives
    /// skip_gacha_fragment_complete_today_12_3. Swapping the arguments would name another entry,
    /// and WorldKeys, which fills them in this order, would miss it.
    /// </summary>
    public const string SkipGachaFragmentCompleteTodayKey = "skip_gacha_fragment_complete_today_{0}_{1}";
    public const string LastReviewDate = "storereview_last_review_date";
    public const string ReviewShowIds = "storereview_review_show_ids";
    public const string UrlSchemeCampaignId = "url_scheme_campaign_id";
    public const string UrlSchemeSerialCode = "url_scheme_serial_code";
    public const string UrlSchemeUseWorld = "url_scheme_use_world";
    public const string SkipGroupLinksGachaResultConfirmToday = "skip_group_links_gacha_result_confirm_today_{0}";
    public const string SkipLessonBatchConfirmToday = "skip_lesson_batch_confirm_today_{0}";
    public const string ClearDlcTriggerDate = "ClearDlcTriggerDate";
    public const string SkipLineupGachaResultConfirmToday = "skip_group_links_gacha_result_confirm_today_{0}";
    public const string WalletConnectSessionCreateAt = "walletconnect_session_create_at";
    public const string ArchiveViewerViewedDownloadConfirm = "ArchiveViewerViewedDownloadConfirm";
    public const string GuildViewedIconIds = "GuildViewedIconIds";
    public const string GuildViewedIconBackgroundIds = "GuildViewedIconBackgroundIds";
    public const string PlayerFriendId = "_friendId";
    public const string ProduceSetListIndex = "produce_set_list_index";
    public const string CenterSkillBadge = "center_skill_badge";
    public const string CurrentDownloadRawAssetPathList = "current_download_raw_asset_path_list";
    public const string MemberTopTabIndex = "member_top_tab_index";
    public const string GvgMapIsLastZoomOut = "GvgMapIsLastZoomOut";
    public const string LastHomeLine = "last_home_line_{0}";

    // One value for each server environment.
    public static string SelectedLanguage => WithEnvironmentSuffix("ApplicationLanguage");
    public static string SelectedRegion => WithEnvironmentSuffix("ApplicationRegion");
    /// <summary>
    /// Does not depend on the current world, so the key stays the same when the player changes
    /// worlds. It also outlives a change of troupe: with the short name dev it reads world_iddev,
    /// which does not end in 3dev, the ending that WorldKeys looks for in world 3.
    /// </summary>
    public static string WorldId => WithEnvironmentSuffix("world_id");
    public static string TutorialProgressInformation => WithEnvironmentSuffix("TutorialProgressInformation");
    public static string TutorialVersion => WithEnvironmentSuffix("TutorialVersion");
    public static string OpenInformationTimestamp => WithEnvironmentSuffix("information_updated_at");
    public static string AttributionPlayerRank => WithEnvironmentSuffix("AttributionPlayerRank");

    // One value for each world of each environment.
    public static string TroupeId => WithWorldSuffix("troupe_id");
    /// <summary>
    /// A public string property built with WithWorldSuffix is cleared with the troupe without being
    /// listed anywhere, since WorldKeys finds it by its ending. To do so it calls the getter of
    /// each public property here, so a getter must do no more than build its text.
    /// </summary>
    public static string HomeAdv => WithWorldSuffix("home_adv");
    public static string SortData => WithWorldSuffix("KeySortData");
    /// <summary>
    /// Inside this class the simple name FilterData means this string and not the record type of
    /// the same name in the namespace.
    /// </summary>
    public static string FilterData => WithWorldSuffix("KeyFilterData");
    /// <summary>
    /// This key and the next two are also deleted by name in ClearSaveAccountData, which can be
    /// called without a change of troupe. As the name is built at that moment, only the current
    /// world's entry goes; those of other worlds stay.
    /// </summary>
    public static string PlayerAlertTimestamp => WithWorldSuffix("player_alert_messages");
    public static string ChatSerialNumbers => WithWorldSuffix("chat_serial_numbers");
    public static string UnlockFunctions => WithWorldSuffix("UnlockFunctions");
    public static string ChatRecentPostStamps => WithWorldSuffix("chat_recent_post_stamps");
    public static string Hotdeals => WithWorldSuffix("player_hotdeals");
    public static string RealRewardBadge => WithWorldSuffix("real_reward_badge");
    public static string LotteryCampaignBadge => WithWorldSuffix("lottery_campaigns_badge");
    public static string DisplayedFlowerStandFirstDayOfJoinGuildId => WithWorldSuffix("displayed_flower_stand_first_day_of_join_guild_id");
    public static string MonthlyLoginBonusListLastViewAt => WithWorldSuffix("monthly_login_bonus_list_view_at");
    public static string MonthlyLoginBonusListLastViewCompensateLimit => WithWorldSuffix("monthly_login_bonus_list_view_compensate_limit");
    public static string ArchiveStillBadgeInfoList => WithWorldSuffix("ArchiveStillBadgeInfoList");
    public static string ArchiveMovieBadgeInfoList => WithWorldSuffix("ArchiveMovieBadgeInfoList");
    public static string ArchiveExtraMovieBadgeInfoList => WithWorldSuffix("ArchiveExtraMovieBadgeInfoList");
    public static string ArchiveSpecialBadge => WithWorldSuffix("ArchiveSpecialBadge");
    public static string ArchiveCharacterContentCountList => WithWorldSuffix("ArchiveCharacterContentCountList");
    public static string CanSkipAllTutorialMovies => WithWorldSuffix("CanSkipAllTutorialMovies");
    public static string StageUpPassBadgeInfo => WithWorldSuffix("StageUpPassBadgeInfo");
    public static string StageUpPassDialogOpenToday => WithWorldSuffix("StageUpPassDialogOpenToday");
    public static string StageUpPassDialogOpen => WithWorldSuffix("StageUpPassDialogOpen");
    public static string GvgNotMatchingDialogFirstLook => WithWorldSuffix("GvgNotMatchingDialogFirstLook");
    public static string GvgLastSeasonResultFirstLook => WithWorldSuffix("GvgLastSeasonResultFirstLook");
    public static string GvgSeasonMusicFirstLook => WithWorldSuffix("GvgSeasonMusicFirstLook");
    public static string GvgClassAnnouncementFirstLook => WithWorldSuffix("GvgClassAnnouncementFirstLook");
    public static string GvgRecommendMemberFirstLook => WithWorldSuffix("GvgRecommendMemberFirstLook");
    public static string GvgLastPlayConquerStartEffectDate => WithWorldSuffix("GvgLastPlayConquerStartEffectDate");
    public static string GvgLastPlayConquerEndEffectDate => WithWorldSuffix("GvgLastPlayConquerEndEffectDate");
    public static string GvgBadgeDate => WithWorldSuffix("GvgBadgeDate");
    public static string LiveSkip => WithWorldSuffix("LiveSkip");
    public static string PresentPartyId => WithWorldSuffix("PresentPartyId");
    public static string PresentPartyStartAt => WithWorldSuffix("PresentPartyStartAt");
    public static string PresentPartyMemberId => WithWorldSuffix("PresentPartyMemberId");
    public static string EncoreEventDeckData => WithWorldSuffix("EncoreEventDeckData");
    public static string EncoreEventTipsData => WithWorldSuffix("EncoreEventTipsData");
    public static string HomeChangeButtonBadge => WithWorldSuffix("HomeChangeButtonBadge");
    public static string StoreShopUpdated => WithWorldSuffix("StoreShopUpdated");
    public static string CreditCardShopUpdated => WithWorldSuffix("CreditCardShopUpdated");
    public static string ProfileUnitStillBadge => WithWorldSuffix("ProfileUnitStillBadge");
    public static string ProfileFrameBadge => WithWorldSuffix("ProfileFrameBadge");
    public static string SevenDaysChallengeTips => WithWorldSuffix("SevenDaysChallengeTips");
    public static string ProduceNextStage => WithWorldSuffix("produce_next_stage");
    public static string ProduceLeftStage => WithWorldSuffix("produce_left_stage");
    public static string RankBeforeRise => WithWorldSuffix("RankBeforeRise");
    public static string BossChallengeCounter => WithWorldSuffix("BossChallengeCounter");
    public static string LessonChallengeCounter => WithWorldSuffix("LessonChallengeCounter");
    public static string GameEventChallengeCounter => WithWorldSuffix("GameEventChallengeCounter");
    public static string AreaAdv => WithWorldSuffix("AreaAdv");
    public static string AreaOpen => WithWorldSuffix("AreaOpen");
    public static string ViewedUpgradablePlayerSubUnitIds => WithWorldSuffix("ViewedUpgradablePlayerSubUnitIds");
    public static string ViewedOpenableSubUnitIds => WithWorldSuffix("ViewedOpenableSubUnitIds");
    public static string BattleSpeed => WithWorldSuffix("BattleSpeed");
    public static string BattleStatusEffectButtonState => WithWorldSuffix("BattleStatusEffectButtonState");
    public static string ArchiveCharacterGalleries => WithWorldSuffix("ArchiveCharacterGalleries");
    public static string AvatarSkinMode => WithWorldSuffix("AvatarSkinMode");
    public static string MultiPvpLastLogDisplay => WithWorldSuffix("MultiPvpLastLogDisplay");
    public static string MultiPvpLastPlayStartEffectDate => WithWorldSuffix("MultiPvpLastPlayStartEffectDate");
    public static string MultiPvpLastPlayEndEffectDate => WithWorldSuffix("MultiPvpLastPlayEndEffectDate");
    public static string MultiPvpLastClassAnnouncementBattleGroupId => WithWorldSuffix("MultiPvpLastClassAnnouncementBattleGroupId");
    public static string MultiPvpLastViewEntryWeekNumber => WithWorldSuffix("MultiPvpLastViewEntryWeekNumber");
    public static string MultiPvpArrivalAttackTeams => WithWorldSuffix("MultiPvpArrivalAttackTeams");
    public static string RaidBossEncount => WithWorldSuffix("RaidBossEncount");
    /// <summary>
    /// Puts its own ending after the world and environment, as in RaidBossEncount3devAll. That no
    /// longer ends in 3dev, so WorldKeys has to name this key separately. A change to the prefix of
    /// RaidBossEncount moves both entries.
    /// </summary>
    public static string RaidBossEncountAll => RaidBossEncount + "All";
    public static string RaidBossSingleModeStarted => WithWorldSuffix("RaidBossSingleModeStarted");
    public static string GameEventDisableToday => WithWorldSuffix("GameEventDisableToday");
    public static string SkipGuildRaidWeeklyCountCheckDialog => WithWorldSuffix("SkipGuildRaidWeeklyCountCheck");
    public static string ScheduleIdForDisableShowSkipDialog => WithWorldSuffix("ScheduleIdForDisableShowSkipDialog");
    public static string UnitDialogBadge => WithWorldSuffix("unit_dialog_badge");
    public static string StyleBadgeInfoList => WithWorldSuffix("StyleBadgeInfoList");
    public static string ArchiveVoiceBadgeInfoList => WithWorldSuffix("ArchiveVoiceBadgeInfoList");
    public static string ArchiveOtherAlbumBadge => WithWorldSuffix("ArchiveOtherAlbumBadge");
    public static string ArchiveExtraMovieBadge => WithWorldSuffix("ArchiveExtraMovieBadge");
    public static string ArchiveCharacterPhotoSelectList => WithWorldSuffix("ArchiveCharacterPhotoSelectList");
    public static string NewMusicList => WithWorldSuffix("NewMusicList");
    public static string MemoriaAwakeningInfoList => WithWorldSuffix("MemoriaAwakeningInfoList");
    public static string SetListShuffle => WithWorldSuffix("SetListShuffle");
    public static string UsefulMovieBadgeInfo => WithWorldSuffix("UsefulMovieBadgeInfo");
    public static string ViewedGroupLinksGachaIds => WithWorldSuffix("ViewedGroupLinksGachaIds");
    public static string GroupLinksBorrowCardBadgeData => WithWorldSuffix("GroupLinksBorrowCardBadgeData");
    public static string GroupLinksRequestContributeBadgeData => WithWorldSuffix("GroupLinksRequestContributeBadgeData");
    public static string HomeVisualMenuMovieTabBadge => WithWorldSuffix("HomeVisualMenuMovieTabBadge");
    /// <summary>
    /// The stored text is singular although the property is plural. Bringing the two into line
    /// would lose what devices already hold.
    /// </summary>
    public static string AvatarIdViewModePairs => WithWorldSuffix("AvatarIdViewModePair");
    public static string PhotoGallerySetting => WithWorldSuffix("PhotoGallerySetting");
    public static string DisableShowGuildRaidSkipDialogWeekly => WithWorldSuffix("DisableGuildRaidShowSkipDialogWeekly");

    /// <summary>The patterns that are filled with a world's id and hold what was not to be asked again on one game day.</summary>
    public static IReadOnlyList<string> SkippedTodayByWorld { get; } =
        [SkipGachaResultConfirmToday, SkipGroupLinksGachaResultConfirmToday, SkipLessonBatchConfirmToday];

    /// <summary>Before an environment is chosen there is no such key: the empty one reads as missing and is never written.</summary>
    public static string WithWorldSuffix(string prefix)
    {
        // Checked first because both parts of the suffix come from the chosen environment and
        // world. World 3 with the short name dev turns troupe_id into troupe_id3dev, and an empty
        // prefix gives the bare ending 3dev, which WorldKeys compares against. No separator stands
        // between prefix and id, so a prefix should not end in a digit: x1 in world 2 and x in
        // world 12 would give the same key.
        if (Environment.Current.Initialized)
            return WithEnvironmentSuffix($"{prefix}{WorldSettings.CurrentWorldId}");
        // The message says that a key tied to an environment and channel was asked for before
        // Environment was initialized, and should be asked for afterwards. It shows the prefix,
        // the one part known by then, to lead to the caller. Nothing is thrown, so the caller
        // carries on with the empty key.
        Log.Error($"Environment初期化前に環境、チャンネルひも付きのkey参照しようとしています。\n初期化後に参照してください => {prefix}");
        return "";
    }

    /// <summary>
    /// The short name must come last: world keys then end in id and short name together, which is
    /// what WorldKeys matches. An environment must have been chosen by now; WithWorldSuffix checks
    /// that before it calls, while the environment properties leave it to their callers.
    /// </summary>
    static string WithEnvironmentSuffix(string prefix) => prefix + Environment.Current.ShortName;
}
