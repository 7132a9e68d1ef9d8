namespace Korvane.Town.Live.GameEvent;

public class GameEventCorpsChoiceProperties : GameEventViewProperties
{
    public int RaidQuestId { get => Get<int>("KeyRaidQuestId"); set => Set("KeyRaidQuestId", value); }
    public bool IsReplay { get => Get<bool>("KeyIsReplay"); set => Set("KeyIsReplay", value); }

    /// <summary>The id of the history's entry, whatever the kind calls it.</summary>
    public long ReplayRoomId { get => Get<long>("KeyIsReplayRoomId"); set => Set("KeyIsReplayRoomId", value); }

    public int ReplayRoomKey { get => Get<int>("KeyIsReplayRoomKey"); set => Set("KeyIsReplayRoomKey", value); }

    /// <summary>The player has no tries left, and lends a hand in the rooms of others.</summary>
    public bool IsRelieveRaidBoss { get => Get<bool>("KeyIsRelieveRaidBoss"); set => Set("KeyIsRelieveRaidBoss", value); }

    /// <summary>The room that the player sits in, which the screen finds again after it was unloaded.</summary>
    public IGameEventRoom? Room { get; set; }

    /// <summary>That of a room of the player's own.</summary>
    public string Password { get; set; } = "";

    public bool HasInvited { get; set; }

    public virtual int QuestOrStageId => RaidQuestId;

    /// <summary>Otherwise the player only looks for a room.</summary>
    public bool IsPreparing => IsReplay || RaidMode != RaidMode.multi || Room is not null;
}

public sealed class GameEventTowerCorpsChoiceProperties : GameEventCorpsChoiceProperties
{
    public int StageId { get => Get<int>("KeyStageId"); set => Set("KeyStageId", value); }

    public override int QuestOrStageId => StageId;
}

/// <summary>A battle that was not played back, whose result the screen below is to show.</summary>
public sealed class PopGameEventCorpsChoiceProperties : Properties
{
    public required GameEventLiveResultProperties Result { get; init; }

    public IGameEventBattleResponse BattleResponse => Result.BattleResponse!;
}
