/*
 * Carries the values with which event screens are opened, stored under string keys in the property
 * bag. Raid id, type and mode together identify one event; the screens' bags derive from the
 * common base and add keys of their own where needed. The For extensions copy that identity into a
 * bag, and GameEvent turns it back into the event's data.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Every event screen addresses one event by its id, kind and mode.</summary>
public class GameEventViewProperties : Properties
{
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }

    /// <summary>
    /// Looked up again at each read; null when the entity is absent or holds no event matching all
    /// three values.
    /// </summary>
    public GameEventRaidInfo? GameEvent => EntityRepository.Get<GameEventEntity>()?.FindOrNull(RaidId, RaidType, RaidMode);
}

public static class GameEventViewPropertiesExtensions
{
    /// <summary>
    /// Copies only the three identifying values, not a quest id or other extra key, and returns the
    /// same bag in its own type so that calls can be chained.
    /// </summary>
    public static T For<T>(this T bag, GameEventViewProperties other) where T : GameEventViewProperties
    {
        (bag.RaidId, bag.RaidType, bag.RaidMode) = (other.RaidId, other.RaidType, other.RaidMode);
        return bag;
    }

    public static T For<T>(this T bag, GameEventRaidInfo gameEvent) where T : GameEventViewProperties
    {
        (bag.RaidId, bag.RaidType, bag.RaidMode) = (gameEvent.raid_id, gameEvent.RaidType, gameEvent.RaidMode);
        return bag;
    }
}

public sealed class RaidEventQuestListProperties : GameEventViewProperties;

public sealed class GameEventScheduleProperties : GameEventViewProperties;

public class GameEventHistoryProperties : GameEventViewProperties;

public sealed class GameEventRaidQuestInformationDialogProperties : GameEventViewProperties
{
    public int QuestID { get => Get<int>("KeyQuestID"); set => Set("KeyQuestID", value); }
    public bool IsOverkillableQuest { get => Get<bool>("KeyIsOverkillableQuest"); set => Set("KeyIsOverkillableQuest", value); }
}

/// <summary>What the event top hears when an event has closed under another screen.</summary>
public sealed class PopGameEventNotOpenErrorProperties : Properties
{
    public ErrorData? ErrorData { get; set; }
    public bool IsToastRoomDissolutionOnTop { get; set; }
}
