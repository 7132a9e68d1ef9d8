namespace Korvane.Network.Apis;

/// <summary>A past battle of any kind of event.</summary>
public interface IGameEventHistory
{
    /// <summary>Asks for the replay and the detail.</summary>
    long HistoryId { get; }

    string Name { get; }
    DateTimeOffset BattledAt { get; }
    bool IsWin { get; }
    bool HasScoreSettings => false;

    /// <summary>0 is no grade.</summary>
    RaidBattleScore Score => 0;

    int QuestId { get; }

    /// <summary>The avatar on the quest's banner.</summary>
    int QuestBannerThumbnailId { get; }

    /// <summary>The quest's own picture, or 0.</summary>
    int QuestThumbnailId => 0;

    string? OverrideQuestBannerRawAssetsPath(int raidId) =>
        QuestThumbnailId > 0 ? ResourcePaths.Format(PathType.GameEventQuestThumbnail, raidId, QuestThumbnailId) : null;
}

public interface IGameEventRaidBossHistory : IGameEventHistory
{
    int RoomKey { get; }
}
