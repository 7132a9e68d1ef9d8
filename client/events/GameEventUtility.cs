/*
 * Turns the reward tables of each event kind into one common array of prize steps, and opens the
 * sheets that show them. A Show method takes an event id and the player's total, has the matching
 * CellModels method join steps with their rewards, and hands the result to
 * PushCommonPointRewardDialog, which sorts it, fills in default texts and pushes the view. The
 * guild event has a sheet of its own, as it also lists ranking rewards. The rest opens other event
 * screens and finds the opponents' pictures for a quest.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The prize tracks of all kinds, and the sheets that several event screens open.</summary>
public static class GameEventUtility
{
    /// <summary>
    /// Read through Current at each use instead of being kept, so a manager that is replaced is
    /// picked up.
    /// </summary>
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Null while no deck entity is in the repository.
    /// </summary>
    public static Deck? EventDeck => EntityRepository.Get<DeckEntity>()?.GetDeck(GameMode.raid);

    public static void ShowRankingEventPointRewardDialog(int rankingEventId, long totalPoint) =>
        PushCommonPointRewardDialog(totalPoint, RankingEventPointRewardCellModels(rankingEventId, totalPoint), new());

    public static void ShowEncoreEventPointRewardDialog(int eventId, long totalPoint) =>
        PushCommonPointRewardDialog(totalPoint, EncoreEventPointRewardCellModels(eventId, totalPoint), new());

    public static void ShowAreaEventPointRewardDialog(int eventId, long totalPoint) =>
        PushCommonPointRewardDialog(totalPoint, AreaEventPointRewardCellModels(eventId, totalPoint), new());

    /// <summary>
    /// Only the label of the points differs from the common sheet; title and comment are left unset
    /// here and get their defaults when the sheet is pushed.
    /// </summary>
    public static void ShowRaidBossPointRewardDialog(int raidBossId, long totalPoint) => PushCommonPointRewardDialog(
        totalPoint, RaidBossPointRewardCellModels(raidBossId, totalPoint), new() { PointLabelLocalizationKey = "AcquiredRaidPoints" });

    /// <summary>
    /// The total must be in percent, like the borders it is listed with: a table border of 3 laps
    /// becomes a step at 300. All five texts are replaced because the common ones speak of points.
    /// </summary>
    public static void ShowRaidBossDamageRewardDialog(int raidBossId, long totalPoint) =>
        PushCommonPointRewardDialog(totalPoint, RaidBossDamageRewardCellModels(raidBossId, totalPoint), new()
        {
            TitleLocalizationKey = "RaidBossDamageReward-Title",
            PointLabelLocalizationKey = "RaidBossDamageReward-Label",
            PointValueLocalizationKey = "RaidBossDamageReward-PointValue",
            OverrideRequiredPointValueLocalization = "RaidBossDamageReward-PointValue",
            CommentLocalizationKey = "RaidBossDamageReward-Comment",
        });

    /// <summary>The guild event's: what its points bring, and what its place will.</summary>
    public static void ShowPointRewardDialog(int guildEventId, int totalGuildPoint, int rank, AggregationStatus status) =>
        ViewDirector.Current.Push("TownGameEventGuildEventRewardDialog", new GuildEventRewardDialogProperties
        {
            TotalPoint = totalGuildPoint,
            Rank = rank,
            Status = status,
            RankingRewardModels =
                [.. Tables.RaidGuildEventRankingRewardRange.Where(row => row.GuildEventId == guildEventId && row.VisibleRankingBorder)],
            PointRewardModels = [.. GuildEventPointRewardCellModels(guildEventId, totalGuildPoint).OrderByDescending(model => model.Point)],
        });

    /// <summary>
    /// Steps come in table order, here and in the methods below, so a caller that needs an order
    /// has to sort: NextPointReward does so from the lowest, the sheets from the highest. An id
    /// without rows gives an empty array.
    /// </summary>
    public static IPointRewardCellModel[] GuildEventPointRewardCellModels(int id, long totalPoint) =>
        [.. from step in Tables.RaidGuildEventRewardGroup.AllWith(row => row.GuildEventId, id)
            select Step(Tables.RaidGuildEventRewardDetail.AllWith(row => row.RewardGroupId, step.Id), step.Borderline, totalPoint)];

    /// <summary>
    /// Each step's rewards are fetched once and used twice, as the full list and to find the first
    /// one flagged as the feature. Without a flagged reward the feature is null, and
    /// NextPointReward then shows the first of the list.
    /// </summary>
    public static IPointRewardCellModel[] RankingEventPointRewardCellModels(int id, long totalPoint) =>
        [.. from step in Tables.RaidRankingEventOverallPoint.AllWith(row => row.RankingEventId, id)
            let rewards = Tables.RaidRankingEventOverallPointReward.AllWith(row => row.OverallPointId, step.Id)
            select Step(rewards, step.TotalPoint, totalPoint, rewards.FirstOrDefault(row => row.IsFeatureReward))];

    public static IPointRewardCellModel[] EncoreEventPointRewardCellModels(int id, long totalPoint) =>
        [.. from step in Tables.RaidEncoreEventTotalPoint.AllWith(row => row.EncoreEventId, id)
            let rewards = Tables.RaidEncoreEventTotalPointReward.AllWith(row => row.TotalPointId, step.Id)
            select Step(rewards, step.TotalPoint, totalPoint, rewards.FirstOrDefault(row => row.IsFeatureReward))];

    public static IPointRewardCellModel[] AreaEventPointRewardCellModels(int id, long totalPoint) =>
        [.. from step in Tables.AreaEventPointRewardGroup.AllWith(row => row.AreaEventId, id)
            let rewards = Tables.AreaEventPointReward.AllWith(row => row.PointRewardGroupId, step.Id)
            select Step(rewards, step.Point, totalPoint, rewards.FirstOrDefault(row => row.IsFeatureReward))];

    /// <summary>
    /// Here the step row already holds its rewards, so no second table is searched, and no reward
    /// is singled out as the feature.
    /// </summary>
    public static IPointRewardCellModel[] RaidBossPointRewardCellModels(int id, long totalPoint) =>
        [.. Tables.RaidBossPointRewardGroup.AllWith(row => row.RaidBossId, id).Select(step =>
            Step(step.Rewards, step.Borderline, totalPoint))];

    /// <summary>The table counts in laps, the sheet in percent.</summary>
    public static IPointRewardCellModel[] RaidBossDamageRewardCellModels(int id, long totalPoint) =>
        [.. from step in Tables.RaidBossDamageRewardGroup.AllWith(row => row.RaidBossId, id)
            select Step(step.Rewards, step.Borderline * 100, totalPoint)];

    public static void OpenPresentChanceSelector(GameEventRaidInfo gameEvent) =>
        ViewDirector.Current.Push("TownGameEventPresentChance", new GameEventPresentChanceProperties { GameEvent = gameEvent });

    public static void OpenDeckEditor(RaidType raidType, int raidId) => ViewDirector.Current.Push(
        "TownMemberPartySelect",
        new TownMemberPartySelectProperties { GameMode = GameMode.raid, RaidType = raidType, RaidId = raidId, EnableBonusMarker = true });

    /// <summary>The pictures that stand in for the opponents' own, by thumbnail id. Of two with one id the first counts.</summary>
    public static Dictionary<int, string> CreateOverrideThumbnailInfo(int raidId, int npcDeckId) => NpcsOf(npcDeckId)
        .Where(npc => npc.QuestThumbnailId > 0)
        .DistinctBy(npc => npc.ThumbnailId)
        .ToDictionary(npc => npc.ThumbnailId, npc => QuestThumbnailPath(raidId, npc.QuestThumbnailId));

    /// <summary>
    /// In the order of their places in the deck, which also decides whose picture wins when two
    /// share a thumbnail id. A unit whose NPC row is missing is dropped, so the result can be
    /// shorter than the deck.
    /// </summary>
    public static IEnumerable<RaidNpcData> NpcsOf(int npcDeckId) => Tables.RaidNpcUnit.AllWith(unit => unit.NpcDeckId, npcDeckId)
        .OrderBy(unit => unit.Order)
        .Select(unit => Tables.RaidNpc.FirstOrDefaultWithErrorLog(unit.NpcId))
        .OfType<RaidNpcData>();

    /// <summary>
    /// An id of 0 or less means no picture and gives an empty path.
    /// </summary>
    public static string QuestThumbnailPath(int raidId, int questThumbnailId) =>
        questThumbnailId > 0 ? ResourcePaths.Format(PathType.GameEventQuestThumbnail, raidId, questThumbnailId) : "";

    /// <summary>
    /// The one place where a step is made, so the kinds differ only in the tables and columns they
    /// read.
    /// </summary>
    static IPointRewardCellModel Step(IReward[] rewards, int point, long totalPoint, IReward? feature = null) =>
        new CommonPointRewardCellModel(rewards, point, totalPoint, feature);

    /// <summary>
    /// Completes the given sheet in place and pushes it; the caller needs to set only the texts
    /// that differ from the common ones.
    /// </summary>
    static void PushCommonPointRewardDialog(long totalPoint, IPointRewardCellModel[] models, PointRewardProperties sheet)
    {
        sheet.TotalPoint = totalPoint;
        // Highest first: steps at 100, 500 and 300 are listed as 500, 300, 100.
        sheet.Models = [.. models.OrderByDescending(model => model.Point)];
        sheet.IconDisplayType = PointRewardIconDisplayType.Get;
        // Fills in only what the caller left null, so the boss damage sheet keeps its own title
        // and comment.
        sheet.TitleLocalizationKey ??= "CommonPointReward-Title";
        sheet.CommentLocalizationKey ??= "CommonPointReward-Comment";
        ViewDirector.Current.Push("CommonPointRewardDialog", sheet);
    }
}
