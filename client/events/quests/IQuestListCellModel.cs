/*
 * Gives quest rows one shape, whether the quest comes from a server response or from the tower's
 * game data. QuestListCellModel wraps a server quest and looks up the rest through its QuestData;
 * the guild variant converts its own quest for that base class and overrides what differs.
 * TowerStageListModel starts from the stages and the ids of the cleared ones, drops the stages
 * that may not be seen yet, and builds a cell model for each of the others with its locked and
 * cleared flags already settled.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What a quest's row shows.</summary>
public interface IQuestListCellModel
{
    int Id { get; }
    int RaidId { get; }
    string Name { get; }
    int RecommendedBattlePoint { get; }

    /// <summary>The Stray in the picture.</summary>
    int QuestBannerThumbnailId { get; }

    /// <summary>Empty unless the quest has a picture of its own.</summary>
    string OverrideQuestBannerRawAssetsPath { get; }

    bool IsClear { get; }
    int CorrectionGroupId { get; }
    IGameEventReward? FeatureReward { get; }
    /// <summary>
    /// The defaults from here on are reached through the interface, not through a class that leaves
    /// them out. The tower's model relies on them: its level is 0, so its rows show the portrait
    /// and no lamps, and it has no score.
    /// </summary>
    string Description => "";
    bool IsRecruiting => false;
    int ChallengeLevel => 0;
    bool HasScoreSettings => false;
    RaidBattleScore Score => 0;

    /// <summary>
    /// True sorts before false and the sort is stable, so of A, B and C with B and C featured the
    /// result is B. If none is featured it is A, and for null or an empty list it is null.
    /// </summary>
    protected static IGameEventReward? Featured(IEnumerable<IGameEventReward>? rewards) =>
        rewards?.OrderByDescending(reward => reward.IsFeature).FirstOrDefault();
}

/// <summary>A quest that the server lists.</summary>
public class QuestListCellModel(GameEventQuest raidQuest, int raidId) : IQuestListCellModel
{
    public int Id => raidQuest.quest_id;
    public int RaidId => raidId;
    public string Name => raidQuest.QuestData?.Name ?? "";
    public virtual string Description => "";
    public virtual bool IsRecruiting => false;
    public int RecommendedBattlePoint => raidQuest.recommended_deck_total_battle_point;
    public int QuestBannerThumbnailId => Setting?.AvatarId ?? 0;
    public string OverrideQuestBannerRawAssetsPath => GameEventUtility.QuestThumbnailPath(raidId, Setting?.QuestThumbnailId ?? 0);
    public bool IsClear => raidQuest.is_clear;
    public int CorrectionGroupId => Setting?.QuestLevelCorrectionGroupId ?? 0;
    /// <summary>
    /// A reward that was found is kept; a null result is looked up again at the next read.
    /// </summary>
    public IGameEventReward? FeatureReward => field ??= IQuestListCellModel.Featured(Setting?.FirstClearRewards);
    public int ChallengeLevel => raidQuest.QuestData?.ChallengeLevel ?? 0;
    public bool HasScoreSettings => Setting?.HasScoreReward() == true;
    public RaidBattleScore Score => (RaidBattleScore)raidQuest.battle_score;

    /// <summary>
    /// Null if the quest has no game data or no setting. The members above then fall back to 0,
    /// false or no reward instead of failing.
    /// </summary>
    RaidQuestSettingData? Setting => raidQuest.QuestData?.QuestSetting;
}

/// <summary>A quest of the guild's event, which also says what it can bring the guild and whether guild mates are waiting.</summary>
public sealed class RaidGuildEventQuestListCellModel(GameEventGuildEventQuest raidQuest, bool isOverkillable, int raidId)
    : QuestListCellModel(
        new() { quest_id = raidQuest.id, is_clear = raidQuest.is_clear, recommended_deck_total_battle_point = raidQuest.recommended_point },
        raidId)
{
    // The base class was given a quest with just the id, the clear flag and the recommended
    // points, so anything else has to be read from the guild's own quest, as here.
    public override bool IsRecruiting => raidQuest.is_recruiting;

    public override string Description =>
        LocalizationText.Format(isOverkillable ? "events.quest.points_up_to" : "events.quest.points", raidQuest.max_event_point);
}

/// <summary>A quest that the game data lists: a landing of the tower, or one of an area.</summary>
public sealed class TowerStageListCellModel(ITowerQuestSetting stage, bool isLocked, bool isClear, RaidType raidType, int towerId)
    : IQuestListCellModel
{
    public ITowerQuestSetting Stage => stage;
    public RaidType RaidType => raidType;
    public int Id => stage.QuestId;
    public int RaidId => towerId;
    public string Name => stage.Name;
    public string Description => stage.Description;
    public int QuestBannerThumbnailId => stage.AvatarId;
    public string OverrideQuestBannerRawAssetsPath => GameEventUtility.QuestThumbnailPath(towerId, stage.QuestThumbnailId);
    public bool IsClear => isClear;
    public int CorrectionGroupId => stage.LevelCorrectionGroupId;
    public IGameEventReward? FeatureReward => field ??= IQuestListCellModel.Featured(stage.FirstClearRewards(raidType));

    /// <summary>
    /// Worked out once, with the promotion level at the time the model is built, or 0 without the
    /// entity. A later promotion shows when the list is built anew.
    /// </summary>
    public int RecommendedBattlePoint { get; } =
        stage.CalculateRecommendedBattlePoint(raidType, EntityRepository.Get<GameEventEntity>()?.PromotionLevel ?? 0);

    /// <summary>Another quest comes first.</summary>
    public bool IsLocked => isLocked;

    /// <summary>Shut for a reason of the screen's, which hears of a click.</summary>
    public bool IsLockedForDisplay { get; set; }

    public bool IsActiveLockIcon { get; set; } = true;
}

/// <summary>The stages that can be seen so far, the highest first.</summary>
public sealed class TowerStageListModel
{
    const int DisplayConditionEmptyId = 0;

    public TowerStageListModel(IEnumerable<ITowerQuestSetting> quests, RaidType raidType, int towerId, IEnumerable<int> clearedStageIds)
    {
        // Id 0 counts as cleared, so a stage without a condition passes the tests below with no
        // special case. If stage 1 is cleared the set is {0, 1}: a stage that needs 1 is open,
        // while one whose display condition is 2 is left out altogether.
        HashSet<int> cleared = [DisplayConditionEmptyId, .. clearedStageIds];
        Models = [..
            from stage in quests
            where cleared.Contains(stage.DisplayConditionClearedStageId)
            orderby stage.DisplayOrder descending
            select new TowerStageListCellModel(
                stage, !cleared.Contains(stage.ChallengeConditionClearedStageId), cleared.Contains(stage.QuestId), raidType, towerId)];
    }

    public TowerStageListCellModel[] Models { get; }
    /// <summary>
    /// As the highest stage comes first, this is the highest one that is open. Null if the list is
    /// empty or all of it is locked.
    /// </summary>
    public TowerStageListCellModel? FirstViewModel => Models.FirstOrDefault(model => !model.IsLocked);
    public bool IsEmpty => Models.Length == 0;
}
