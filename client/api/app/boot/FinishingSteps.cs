/*
 * Turns the responses of sign-up, sign-in and initialization into the entities that
 * EntityRepository holds. Sign-up and sign-in each set a new PlayerEntity; initialization sets
 * most of the others and then only adds to the player that is already there. So it has to finish
 * after one of the first two, or its player details are skipped. Achieved missions are passed on
 * at sign-up and sign-in, after the player is set.
 */
namespace Korvane.Network.Apis;

public partial class PlayerSignupResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Set(new PlayerEntity(this));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PlayerSigninResponse
{
    /// <summary>The player of the first day has no id, and leaves nothing on the device.</summary>
    public bool IsCanned => player.player_id is "";

    public override void OnFinishResponse()
    {
        // Done before the new entities are set, and only for a real id; a canned player skips it
        // but still gets all the entities below.
        if (!IsCanned)
            PlayerPrefsDelete.ClearFormerTroupe(player.player_id);
        EntityRepository.Set(new PlayerEntity(this));
        // Reads back the entity set just above, so these two lines cannot change places.
        EntityRepository.Get<PlayerEntity>().PublishMessage();
        EntityRepository.Set(new LoginBonusEntity(this));
        EntityRepository.Set(new PushNotificationEntity(this));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class PlayerInitializeResponse
{
    /// <summary>The order matters: decks are built from units, equipment and assignments, and the archive looks at the units.</summary>
    public override void OnFinishResponse()
    {
        EntityRepository.Set(new PlayerSubUnitFragmentEntity(player_sub_unit_fragments));
        EntityRepository.Set(
            new ProduceEntity(bulk_battle_status, bulk_battle_auto_sale_infos, bulk_battle_auto_remake_infos, stage_expectation_levels));
        // Must stay above DeckEntity and ArchiveEntity, which rely on the units being in the
        // repository.
        EntityRepository.Set(new PlayerUnitEntity(sub_units, opened_sub_unit_avatar_ids, break_skin_opened_sub_unit_ids));
        EntityRepository.Set(new PlayerBreedEntity(player_breed_sub_units, is_breeding));
        EntityRepository.Set(new PlayerSubUnitMissionEntity(sub_unit_missions));
        EntityRepository.Set(new PlayerProduceEarnEntity(
            player_earn_produce_sub_units, player_sub_unit_ids_in_player_earn_deck, earn_receive_limit_seconds, sub_unit_awaken_count));
        EntityRepository.Set(new PlayerEquipmentFragmentEntity(equipment_fragments));
        // The second of the two equipment entities; both are set before the decks.
        EntityRepository.Set(new PlayerEquipmentEntity(equipments, max_equipment_count, add_equipment_count, locked_player_equipment_ids));
        EntityRepository.Set(new ConsumableItemEntity(player_items));
        // The last thing that DeckEntity needs, so it stays directly or at least somewhere above
        // it.
        EntityRepository.Set(new DeckAssignmentEntity(assignment_decks));
        EntityRepository.Set(new DeckEntity(player_decks, player_all_unit_decks, link_skill_condition_unit_count));
        EntityRepository.Set(new EquipmentAutoSaleInfoEntity(auto_sale_infos));
        EntityRepository.Set(new PvpEntity(pvp_challenge));
        EntityRepository.Set(new PvpExEntity(pvp_ex_top_players, pvp_ex_earn_bonus_rate));
        EntityRepository.Set(new PlayerMedalEntity(player_medals));
        EntityRepository.Set(new GuildRaidEntity(guild_raid));
        EntityRepository.Set(new PlayerEmblemEntity(emblems));
        EntityRepository.Set(new PlayerProfileEntity(
            profile_icons, profile_icon_frames, open_profile_frames, activated_profile_frames, activated_sub_unit_ids));
        EntityRepository.Set(new InformationEntity(popup_images, announcement_banners, announcements));
        EntityRepository.Set(new ArchiveEntity(player_photos, player_voices, player_movies, character_rank_unit_conditions));
        EntityRepository.Set(new PlayerTutorialEntity(player_tutorial_ids));
        EntityRepository.Set(new HotdealEntity(player_hotdeals));
        EntityRepository.Set(new BackstageEntity(gauge, slot_unit_count));
        EntityRepository.Set(new GuildFlowerStandEntity(has_flower_stand_remaining_enhance));
        EntityRepository.Set(new GameEventEntity(elemental_event_player_decks, has_challenge_raid));
        // The status arrives as a plain number, and the cast does not check that the enum has a
        // name for it.
        EntityRepository.Set(new GvgEntity(gvg_schedule, (GvgTourStatusType)gvg_tour_status, is_gvg_participant));
        // Given the whole response, so the fields it reads are chosen in GuildEntity and not here.
        EntityRepository.Set(new GuildEntity(this));
        EntityRepository.Set(new ChatStampEntity(player_stamp_ids));
        EntityRepository.Set(new EventNewsEntity(event_news_for_target_player));
        EntityRepository.Set(new LimitedGachaEntity(limited_gacha_badge_infos));
        EntityRepository.Set(new PlayerInstantMissionEntity(achievement_status));
        EntityRepository.Set(new MultiPvpEntity(multi_pvp_overview, multi_pvp_deck));

        // Not set in this method: it comes from sign-up or sign-in. If it is missing, each of the
        // player's updates is passed over without an error, while the entities are still set.
        var player = EntityRepository.Get<PlayerEntity>();
        player?.Player.UpdateLastRewardReceivedVipLevel(vip_level_reward_last_received_level);
        player?.UpdateBlockPlayer(block_list);
        player?.OnResponseConsumptionPoint(consumption_point_info, received_charge_reward_group_ids);
        // Set after the VIP level, the block list and the consumption points have reached the
        // player.
        EntityRepository.Set(new StageUpPassEntity(active_passes));
        // The var pattern matches whatever the parse gives and only names it; the check for the
        // default decides. A date that parses to the default leaves the player's start as it was.
        if (ServerDateTime.ParseOrDefault(player_start_at) is var startAt && !startAt.IsDefault())
            player?.SetStartAt(startAt);
        // The base limit and the addition are passed separately, not as a sum.
        player?.UpdateMaxUnitInventoryCount(max_unit_inventory_count, add_max_unit_inventory_count);
    }
}
