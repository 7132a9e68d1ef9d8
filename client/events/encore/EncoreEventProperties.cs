/*
 * Carries the arguments into the encore event's screens and their answers back. Ids, totals,
 * difficulties and flags are stored through `Get` and `Set` under string keys, so getter and
 * setter must name the same key. Models and server responses are ordinary properties of the
 * instance instead.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed class EncoreEventMemberSelectProperties : Properties
{
    public int EncoreEventId { get => Get<int>("KeyEncoreEventId"); set => Set("KeyEncoreEventId", value); }
    public EncoreEventMapQuestModel? EncoreEventMapQuest { get; set; }
}

/// <summary>The floor was fought, and is not to be watched.</summary>
public sealed class PopEncoreEventMemberSelectProperties : Properties;

public sealed class EncoreEventMemberBrowseProperties : Properties
{
    public int EncoreEventId { get => Get<int>("KeyEncoreEventId"); set => Set("KeyEncoreEventId", value); }
}

public sealed class EncoreEventRivalInformationProperties : Properties
{
    public int EncoreEventQuestId { get => Get<int>("KeyEncoreEventQuestId"); set => Set("KeyEncoreEventQuestId", value); }
    /// <summary>
    /// Starts as an empty response, so the property itself is not null before the opener assigns
    /// it.
    /// </summary>
    public GameEventEncoreEventEnemyDetailResponse Response { get; set; } = new();
}

public sealed class EncoreEventDifficultSelectProperties : Properties
{
    public int EncoreEventId { get => Get<int>("KeyEncoreEventId"); set => Set("KeyEncoreEventId", value); }
    public int TotalPoint { get => Get<int>("KeyTotalPoint"); set => Set("KeyTotalPoint", value); }
}

public sealed class PopEncoreEventDifficultSelectProperties : Properties
{
    /// <summary>
    /// The answer to the screen below; it is created only after the server has replied to the
    /// choice.
    /// </summary>
    public RaidEncoreEventDifficulty Difficulty
    {
        get => Get<RaidEncoreEventDifficulty>("KeyDifficulty");
        set => Set("KeyDifficulty", value);
    }
}

public sealed class EncoreEventBonusProperties : Properties
{
    public EncoreEventBonusInfo? BonusInfo { get; set; }
}

public sealed class EncoreEventRewardProperties : Properties
{
    public int EncoreEventId { get => Get<int>("KeyEncoreEventId"); set => Set("KeyEncoreEventId", value); }
    /// <summary>
    /// Falls back to an empty array, so an opener that leaves it out gets a dialog with no floor
    /// marked as cleared.
    /// </summary>
    public int[] ClearedQuestIds { get => Get<int[]>("KeyClearedQuestIds", []); set => Set("KeyClearedQuestIds", value); }

    public RaidEncoreEventDifficulty Difficulty
    {
        // Normal is the fallback because the dialog works out its first tab from this value, and
        // the difficulty screen opens it without setting one.
        get => Get("KeyDifficulty", RaidEncoreEventDifficulty.normal);
        set => Set("KeyDifficulty", value);
    }

    public bool IsShowOnlySelectedDifficulty
    {
        // When false, the dialog keeps its tabs and the player can switch between difficulties.
        get => Get<bool>("KeyIsShowOnlySelectedDifficulty");
        set => Set("KeyIsShowOnlySelectedDifficulty", value);
    }
}

/// <summary>The result is opened with it, and answers with it.</summary>
public sealed class EncoreEventLiveResultProperties : Properties
{
    /// <summary>
    /// The result layer closes with the very properties it was opened with, so the screen below
    /// gets the same model back.
    /// </summary>
    public EncoreEventModel EncoreEvent { get; set; } = new();
}
