/*
 * Declares the initialization request and the response that carries the player's state at the
 * start of the game. OnFinishResponse, in the other part of the response class, reads these fields
 * by name and spreads them over the entities, so their order here has no effect on it. Arrays
 * start empty, objects new and texts empty, so a field that is never assigned is not null; numbers
 * start at 0 and flags at false.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerInitializeRequest : ApiRequest<PlayerInitializeRequest, PlayerInitializeResponse>
{
    public string announcement_confirmed_at = "";

    public override string GetPath => "/api/player/initialize";
}

public sealed partial class PlayerInitializeResponse : ApiResponse<PlayerInitializeRequest, PlayerInitializeResponse>
{
    public bool has_guild_daily_bonus;
    /// <summary>
    /// Goes to PlayerEquipmentEntity beside max_equipment_count, as a value of its own.
    /// </summary>
    public int add_equipment_count;
    /// <summary>
    /// Ends up in ProduceEntity, together with the bulk battle's status, sale and remake settings.
    /// </summary>
    public EarnProduceStageExpectationLevel[] stage_expectation_levels = [];
    public EquipmentBulkBattleAutoSaleInfo[] bulk_battle_auto_sale_infos = [];
    public UnitPlayerEarnProduceSubUnit[] player_earn_produce_sub_units = [];
    public PlayerProfileFrame[] activated_profile_frames = [];
    public GuildRaidOverview guild_raid = new();
    /// <summary>
    /// DeckEntity gets these with player_all_unit_decks and link_skill_condition_unit_count, once
    /// units, equipment and assignments are stored.
    /// </summary>
    public DeckPlayerDeck[] player_decks = [];
    public PlayerEmblem[] emblems = [];
    /// <summary>
    /// Gives InformationEntity its first banners; a finished AnnouncementTopResponse updates the
    /// same entity.
    /// </summary>
    public AnnouncementAnnouncementBanner[] announcement_banners = [];
    public bool has_stage_up_period;
    public GameEventElementalEventPlayerDeck[] elemental_event_player_decks = [];
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public LimitedGachaBadgeInfo[] limited_gacha_badge_infos = [];
    public DeckAssignmentDeck[] assignment_decks = [];
    /// <summary>
    /// Handed to the player with add_max_unit_inventory_count in the last step of OnFinishResponse.
    /// </summary>
    public int max_unit_inventory_count;
    public bool has_flower_stand_remaining_enhance;
    public int add_max_unit_inventory_count;
    public GlobalMenuEventNews[] event_news_for_target_player = [];
    public GvgSchedule gvg_schedule = new();
    public DeckAllUnitDeckPlayerDeckInfo[] player_all_unit_decks = [];
    public PvpExTopPlayer[] pvp_ex_top_players = [];
    public UnitPlayerBreedSubUnit[] player_breed_sub_units = [];
    public PlayerVoice[] player_voices = [];
    /// <summary>
    /// Part of PlayerUnitEntity, with sub_units and opened_sub_unit_avatar_ids.
    /// </summary>
    public int[] break_skin_opened_sub_unit_ids = [];
    public int[] player_stamp_ids = [];
    /// <summary>
    /// A date as text; it is parsed on finishing, and applied only if the result is not the default
    /// date.
    /// </summary>
    public string player_start_at = "";
    public BackstageGauge gauge = new();
    public AnnouncementPopupImage[] popup_images = [];
    public int link_skill_condition_unit_count;
    public HotdealHotdealProduct[] player_hotdeals = [];
    public PvpOverview pvp_challenge = new();
    public GuildGuildBasicWithRole guild = new();
    public int vip_level_reward_last_received_level;
    public int[] locked_player_equipment_ids = [];
    public bool has_challenge_raid;
    public PlayerPhoto[] player_photos = [];
    /// <summary>
    /// With the earning sub units, the time limit in seconds and the awaken count, it makes up
    /// PlayerProduceEarnEntity.
    /// </summary>
    public int[] player_sub_unit_ids_in_player_earn_deck = [];
    public int[] player_tutorial_ids = [];
    public EquipmentEquipmentFragment[] equipment_fragments = [];
    public EquipmentAutoSaleInfo[] auto_sale_infos = [];
    public bool is_breeding;
    public PlayerMovie[] player_movies = [];
    public int sub_unit_awaken_count;
    /// <summary>
    /// Reaches the player in the same call as consumption_point_info, so the two are applied
    /// together.
    /// </summary>
    public int[] received_charge_reward_group_ids = [];
    public PlayerInitializeResponseBlockList[] block_list = [];
    public int earn_receive_limit_seconds;
    public UnitPlayerSubUnit[] sub_units = [];
    public PlayerProfileIcon[] profile_icons = [];
    public int slot_unit_count;
    /// <summary>
    /// Kept as a number here and cast to GvgTourStatusType when GvgEntity is built.
    /// </summary>
    public int gvg_tour_status;
    public PlayerProfileFrame[] open_profile_frames = [];
    public int[] opened_sub_unit_avatar_ids = [];
    public StageUpPassPlayerPass[] active_passes = [];
    public PlayerInitializeResponseAnnouncements announcements = new();
    public bool is_gvg_participant;
    public MultiPvpOverview multi_pvp_overview = new();
    public ProduceBulkBattlePlayerStatus bulk_battle_status = new();
    public float pvp_ex_earn_bonus_rate;
    public ItemPlayerConsumableItem[] player_items = [];
    /// <summary>
    /// Its TotalPoint is computed from two of its fields, so it needs no total from the server.
    /// </summary>
    public ConsumptionPointEntity consumption_point_info = new();
    public EquipmentBulkBattleAutoRemakeInfo[] bulk_battle_auto_remake_infos = [];
    public int[] activated_sub_unit_ids = [];
    public int max_equipment_count;
    public PlayerProfileIconFrame[] profile_icon_frames = [];
    public bool is_open_backstage;
    public DeckPlayerMultiPvpDeck multi_pvp_deck = new();
    public EquipmentEquipment[] equipments = [];
    public MedalPlayerMedal[] player_medals = [];
    public UnitPlayerSubUnitFragment[] player_sub_unit_fragments = [];
    public SubUnitMissionListEntity[] sub_unit_missions = [];
    /// <summary>
    /// Becomes PlayerInstantMissionEntity directly, unlike the achieved missions of sign-in, which
    /// go through ToInstantMissionEntity.
    /// </summary>
    public MissionAchievementStatus[] achievement_status = [];
}
