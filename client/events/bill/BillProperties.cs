/*
 * Carries the arguments that the ranking event's dialogs and ranking screen are opened with. Each
 * class wraps the keyed store of Properties in typed accessors, so a key must read the same in the
 * getter and the setter. GameEventTopRankingEvent creates all three when it pushes a view.
 * ClickThumbnailAction alone is an ordinary property outside the store.
 */
using static Korvane.Town.Live.GameEvent.TownGameEventRankingLayer;

namespace Korvane.Town.Live.GameEvent;

public sealed class GameEventRankingProperties : Properties
{
    public int RankingEventId { get => Get<int>("KeyRankingEventId"); set => Set("KeyRankingEventId", value); }
    public TabType TabType { get => Get<TabType>("KeyTabType"); set => Set("KeyTabType", value); }
    public InnerTabType InnerTabType { get => Get<InnerTabType>("KeyInnerTabType"); set => Set("KeyInnerTabType", value); }
    public TermTabType TermTabType { get => Get<TermTabType>("KeyTermTabType"); set => Set("KeyTermTabType", value); }
    public GameEventTopRankingEvent.Period Period
    {
        get => Get<GameEventTopRankingEvent.Period>("KeyPeriod");
        set => Set("KeyPeriod", value);
    }
    /// <summary>
    /// For the Heats' list this is the Headliner chosen in the Heats, if there was one, and
    /// otherwise the present one.
    /// </summary>
    public int SelectRecommendId { get => Get<int>("KeySelectRecommendId"); set => Set("KeySelectRecommendId", value); }
}

public sealed class GameEventRecommendMemberSelectProperties : Properties
{
    public int RankingEventId { get => Get<int>("KeyRankingEventId"); set => Set("KeyRankingEventId", value); }
    public int SelectCharacterId { get => Get<int>("KeySelectCharacterId"); set => Set("KeySelectCharacterId", value); }
    public string TitleLocalizeKey
    {
        // Without a title set, this key is used.
        get => Get("KeyTitleLocalizeKey", "RecommendSelectDialog-Title");
        set => Set("KeyTitleLocalizeKey", value);
    }

    /// <summary>Asks a question in place of choosing at once; its first answer makes the choice.</summary>
    public Action<RaidRankingEventBestCharacterData>? ClickThumbnailAction { get; set; }
}

/// <summary>Before the first fight of a term, or for a change between the terms.</summary>
public enum RecommendMemberConfirmButtonParametersType { MemberSelectConfirm, IntervalMemberChangeConfirm }

public sealed class GameEventRecommendMemberConfirmProperties : Properties
{
    public RecommendMemberConfirmButtonParametersType ButtonParametersType
    {
        get => Get<RecommendMemberConfirmButtonParametersType>("KeyButtonParametersType");
        set => Set("KeyButtonParametersType", value);
    }

    public string? SelectCharacterName { get => Get<string>("KeySelectCharacterName"); set => Set("KeySelectCharacterName", value); }
    public int SelectSubUnitId { get => Get<int>("KeySelectSubUnitId"); set => Set("KeySelectSubUnitId", value); }
    /// <summary>
    /// A whole percentage cut from the rate: a rate of 0.5 arrives as 50.
    /// </summary>
    public int InheritPointPercentage { get => Get<int>("KeyInheritPointPercentage"); set => Set("KeyInheritPointPercentage", value); }
    /// <summary>
    /// Set from FinalPrevious onwards, so it is true after the end as well.
    /// </summary>
    public bool IsFinalOrInterval { get => Get<bool>("KeyIsFinalOrInterval"); set => Set("KeyIsFinalOrInterval", value); }

    /// <summary>It is another Headliner than that of the Heats.</summary>
    public bool IsPointDownColor { get => Get("KeyIsPointDownColor", true); set => Set("KeyIsPointDownColor", value); }

    /// <summary>
    /// PushConfirm sends an empty name when it finds no Headliner for the Heats.
    /// </summary>
    public string? QualifyingCharacterName
    {
        get => Get<string>("KeyQualifyingCharacterName");
        set => Set("KeyQualifyingCharacterName", value);
    }

    public int QualifyingBestCharacterPoint
    {
        get => Get<int>("KeyQualifyingBestCharacterPoint");
        set => Set("KeyQualifyingBestCharacterPoint", value);
    }

    /// <summary>
    /// The Heats' points times the rate, already rounded down when they get here: 1001 at 0.5 gives
    /// 500.
    /// </summary>
    public int InheritedQualifyingBestCharacterPoint
    {
        get => Get<int>("KeyInheritedQualifyingBestCharacterPoint");
        set => Set("KeyInheritedQualifyingBestCharacterPoint", value);
    }
}
