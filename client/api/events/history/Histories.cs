/*
 * Presents the history records of the different event kinds through common interfaces, so one
 * history screen can show them all. Each partial looks up its quest or stage in the matching
 * master data table by the id in the record, then derives name, thumbnails and similar values from
 * it. When the lookup finds nothing, these fall back to empty text, 0 or false.
 */
namespace Korvane.Network.Apis;

public partial class GameEventHistory : IGameEventHistory
{
    /// <summary>
    /// A found quest is cached for the record's lifetime; a null isn't, so each further read
    /// searches again.
    /// </summary>
    public RaidQuestData? QuestData => field ??= MasterDataManager.Current.RaidQuest.FirstOrDefaultWithErrorLog(quest_id);
    /// <summary>
    /// Raids have no separate history id, so the room id identifies the entry.
    /// </summary>
    public long HistoryId => room_id;
    public int QuestId => quest_id;
    public string Name => QuestData?.Name ?? "";
    /// <summary>
    /// Comparing with true turns a missing quest or setting into false.
    /// </summary>
    public bool HasScoreSettings => QuestData?.QuestSetting?.HasScoreReward() == true;
    public RaidBattleScore Score => (RaidBattleScore)battle_score;
    public int QuestBannerThumbnailId => QuestData?.AvatarIdForBanner ?? 0;
    public int QuestThumbnailId => QuestData?.QuestSetting?.QuestThumbnailId ?? 0;
}

public partial class GameEventRaidBossHistory : IGameEventRaidBossHistory
{
    public RaidQuestData? QuestData => field ??= MasterDataManager.Current.RaidQuest.FirstOrDefaultWithErrorLog(quest_id);
    /// <summary>
    /// As with ordinary raids, the room id serves as the history id; RoomKey is exposed beside it
    /// because raid boss rooms are named by both.
    /// </summary>
    public long HistoryId => room_id;
    public int RoomKey => room_key;
    public int QuestId => quest_id;
    public string Name => QuestData?.Name ?? "";
    public bool HasScoreSettings => QuestData?.QuestSetting?.HasScoreReward() == true;
    public int QuestBannerThumbnailId => QuestData?.AvatarIdForBanner ?? 0;
    public int QuestThumbnailId => QuestData?.QuestSetting?.QuestThumbnailId ?? 0;
}

public partial class GameEventTowerHistory : IGameEventHistory
{
    public TowerStageData? StageData => field ??= MasterDataManager.Current.TowerStage.FirstOrDefaultWithErrorLog(stage_id);
    public long HistoryId => history_id;
    /// <summary>
    /// Towers have stages instead of quests, so the stage id fills the quest id's place.
    /// </summary>
    public int QuestId => stage_id;
    public string Name => StageData?.Name ?? "";
    public string Description => StageData?.Description ?? "";
    public bool HasScoreSettings => StageData?.HasScoreReward() == true;
    public int QuestBannerThumbnailId => StageData?.AvatarId ?? 0;
    public int QuestThumbnailId => StageData?.QuestThumbnailId ?? 0;
}

public partial class GameEventAreaEventHistory : IGameEventHistory
{
    public AreaEventQuestData? QuestData => field ??= MasterDataManager.Current.AreaEventQuest.FirstOrDefaultWithErrorLog(quest_id);
    public long HistoryId => history_id;
    public int QuestId => quest_id;
    public string Name => QuestData?.Name ?? "";
    public string Description => QuestData?.Description ?? "";
    public int QuestBannerThumbnailId => QuestData?.AvatarId ?? 0;
    public int QuestThumbnailId => QuestData?.QuestThumbnailId ?? 0;
}

public partial class GameEventElementalEventHistory : IGameEventHistory
{
    public ElementalEventQuestData? QuestData =>
        field ??= MasterDataManager.Current.ElementalEventQuest.FirstOrDefaultWithErrorLog(quest_id);
    public long HistoryId => history_id;
    public int QuestId => quest_id;
    public string Name => QuestData?.Name ?? "";
    public string Description => QuestData?.Description ?? "";
    public int QuestBannerThumbnailId => QuestData?.AvatarId ?? 0;
    public int QuestThumbnailId => QuestData?.QuestThumbnailId ?? 0;
}

public partial class GameEventEncoreEventHistory : IGameEventHistory
{
    public RaidEncoreEventQuestData? Quest => field ??= MasterDataManager.Current.RaidEncoreEventQuest.FirstOrDefaultWithErrorLog(quest_id);
    public long HistoryId => history_id;
    public int QuestId => quest_id;
    public string Name => Quest?.Name ?? "";
    /// <summary>
    /// Encore entries have no description to show, so the text is fixed as empty.
    /// </summary>
    public string Description => "";
    /// <summary>
    /// Taken from the record itself, not from master data, so the banner still has its avatar when
    /// the quest lookup fails.
    /// </summary>
    public int QuestBannerThumbnailId => avatar_id;
}
