/*
 * Holds the parameters of screens that belong to a single event kind, and the results that some
 * dialogs hand back. Bags that derive from GameEventViewProperties also carry the event's identity
 * and can be filled with For; those that derive straight from Properties cannot, and name their
 * event by an id or an object of their own.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed class EncoreEventMapProperties : Properties
{
    public int EncoreEventId { get => Get<int>("KeyEncoreEventId"); set => Set("KeyEncoreEventId", value); }
}

public sealed class EncoreEventHistoryProperties : GameEventHistoryProperties
{
    /// <summary>0 for all floors.</summary>
    public int EncoreEventQuestId { get => Get<int>("KeyEncoreEventQuestId"); set => Set("KeyEncoreEventQuestId", value); }
}

public sealed class EncoreEventReplayProperties : GameEventCorpsChoiceProperties
{
    public long HistoryId { get => Get<long>("KeyHistoryId"); set => Set("KeyHistoryId", value); }
}

public sealed class AreaEventQuestListProperties : GameEventViewProperties
{
    /// <summary>The one that the player looks at.</summary>
    public int AreaId { get => Get<int>("KeyAreaId"); set => Set("KeyAreaId", value); }
}

public sealed class GameEventRecommendMemberSelectExitProperties : Properties
{
    public int SelectRecommendCharacterId { get; set; }
}

public sealed class PopGameEventRecommendMemberConfirmProperties : Properties
{
    /// <summary>Normal1 asks for another Headliner, Normal2 confirms this one.</summary>
    public ButtonType ClickButtonType { get; set; }
}

public sealed class GameEventPresentChanceProperties : Properties
{
    /// <summary>
    /// Has no usable default, so whoever opens the screen must set it, as
    /// GameEventUtility.OpenPresentChanceSelector does.
    /// </summary>
    public GameEventRaidInfo GameEvent { get; set; } = null!;
}

/// <summary>
/// Filled by GameEventUtility.ShowPointRewardDialog, which keeps only this event's ranking rows
/// with a visible border. Both arrays start empty, so they can be listed even if left unset.
/// </summary>
public sealed class GuildEventRewardDialogProperties : Properties
{
    public int TotalPoint { get; set; }
    public int Rank { get; set; }
    public AggregationStatus Status { get; set; }
    public RaidGuildEventRankingRewardRangeData[] RankingRewardModels { get; set; } = [];

    /// <summary>The highest first.</summary>
    public IPointRewardCellModel[] PointRewardModels { get; set; } = [];
}
