/*
 * Keeps one badge record per running event, plus one for the menu's button. An event is identified
 * by id, mode and type together. Merge brings the records into line with the server's list, and
 * GetOpenTime then picks the look time that applies to an event.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed class GameEventBadge
{
    [Stored] GameEventBadgeOpenTime liveBadge = new();
    [Stored] List<GameEventBadgeInfo> infos = [];

    /// <summary>That of the menu's button, which stands for all events.</summary>
    public GameEventBadgeOpenTime LiveBadge => liveBadge;

    public GameEventBadgeInfo? FindBadgeInfo(int raidId, RaidType raidType, RaidMode raidMode) =>
        infos.Find(info => info.IsMatch(raidId, raidMode, raidType));

    public GameEventBadgeOpenTime? GetOpenTime(int raidId, RaidMode raidMode, RaidType raidType) =>
        FindBadgeInfo(raidId, raidType, raidMode) is { } info ? info.IsSingle ? info.singleModeOpenTime : info.multiModeOpenTime : null;

    /// <summary>Drops the events that are over and adds the new ones; tells whether there were any.</summary>
    public bool Merge(GameEventIndexResponse response)
    {
        var raids = response.raid_info_list;
        // Records that still match a listed event are left untouched, so their look times survive.
        var dropped = infos.RemoveAll(info => !raids.Any(raid => raid.IsMatch(info.raidId, info.raidType, info.raidMode)));
        var added = Array.FindAll(raids, raid => FindBadgeInfo(raid.raid_id, raid.RaidType, raid.RaidMode) is null);
        infos.AddRange(added
            .Select(raid => new GameEventBadgeInfo { raidId = raid.raid_id, raidMode = raid.RaidMode, raidType = raid.RaidType }));
        // The sum is compared with zero: one dropped and none added gives true, as does none
        // dropped and two added.
        return dropped + added.Length > 0;
    }
}

public sealed class GameEventBadgeInfo
{
    public int raidId;
    public RaidMode raidMode;
    public RaidType raidType;
    public GameEventBadgeOpenTime singleModeOpenTime = new();
    public GameEventBadgeOpenTime multiModeOpenTime = new();

    /// <summary>
    /// An event without limited opening hours uses singleModeOpenTime, one with them uses
    /// multiModeOpenTime.
    /// </summary>
    public bool IsSingle => !raidType.IsLimitedOpenTime(raidMode);

    public bool IsMatch(int id, RaidMode mode, RaidType type) => (raidId, raidMode, raidType) == (id, mode, type);
}
