/*
 * Carries data between the room screens: what a sheet needs when it opens, and, in the Pop
 * classes, what it hands back when it closes. The conditions sheet keeps most of its values under
 * string keys through Get and Set, while the other classes use plain properties.
 */
namespace Korvane.Town.Live.GameEvent;

public enum GameEventCorpsConditionsDisplayMode { CreateRoom, ChangeConditions }

/// <summary>
/// Creating a room fills in the quest id alone; changing one fills in the display mode, room id,
/// key, minimum and password instead. Getter and setter must use the same key, or a value is lost
/// on the way.
/// </summary>
public sealed class GameEventCorpsConditionsProperties : GameEventViewProperties
{
    public GameEventCorpsConditionsDisplayMode DisplayMode
    {
        get => Get<GameEventCorpsConditionsDisplayMode>("KeyDisplayMode");
        set => Set("KeyDisplayMode", value);
    }

    public int RaidQuestId { get => Get<int>("KeyRaidQuestId"); set => Set("KeyRaidQuestId", value); }
    public long RoomId { get => Get<long>("KeyRoomId"); set => Set("KeyRoomId", value); }
    public int RoomKey { get => Get<int>("KeyRoomKey"); set => Set("KeyRoomKey", value); }

    public int RequiredMinimumTotalBattlePoint
    {
        get => Get<int>("KeyRequiredMinimumTotalBattlePoint");
        set => Set("KeyRequiredMinimumTotalBattlePoint", value);
    }

    /// <summary>Not in the bag, which can be printed as a link.</summary>
    public string Password { get; set; } = "";
}

/// <summary>All empty if the sheet was only closed.</summary>
public sealed class PopTownRaidCorpsConditionsProperties : Properties
{
    public bool IsRoomDissolutionError { get; set; }
    public string Password { get; set; } = "";
    public IGameEventRoom? RoomCreateResponse { get; set; }
    public IGameEventRoomChangeConditionResponse? RoomChangeConditionResponse { get; set; }
}

public sealed class GameEventPasswordProperties : Properties
{
    public RaidType RaidType { get; set; }
    /// <summary>
    /// Must be set by whoever opens the password sheet, as the initial null is only there to
    /// satisfy the compiler.
    /// </summary>
    public IGameEventRoom RoomToJoin { get; set; } = null!;
}

public sealed class PopGameEventPasswordProperties : Properties
{
    public IGameEventRoom? RoomJoinResponse { get; set; }
    public ErrorData? ErrorData { get; set; }
}

public sealed class GameEventInviteProperties : Properties
{
    /// <summary>
    /// Typed to raid boss rooms, so the owner's context casts its room before opening the sheet.
    /// </summary>
    public IGameEventRaidBossRoom Room { get; set; } = null!;
}
