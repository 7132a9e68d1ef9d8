using Korvane.Tutorial;

namespace Pellox.Title;

/// <summary>One row of a list of worlds.</summary>
/// <param name="IsLimitPlayWorld">It cannot be started, because too many worlds have been played.</param>
public sealed record ServerListModel(WorldWorld World, bool IsCreatedAccount, bool IsLimitPlayWorld)
{
    public bool IsRecommend { get; set; }

    /// <summary>The serial code in question has been used here.</summary>
    public bool IsReceived { get; init; }

    public int WorldId => World.world_id;
    public bool IsSelected => WorldId == WorldSettings.CurrentWorldId;
    public bool IsMainWorld => WorldId == WorldSettings.MainWorldId;

    /// <summary>The worlds with a troupe of this account, the latest first.</summary>
    public static ServerListModel[] Played(PlayerUnsignedWorldListResponse list) =>
        [.. Own(list).OrderByDescending(world => world.LastLoginAt).Select(world => Of(world, list))];

    /// <summary>The worlds of the region, the quietest first, of which each universal recommends a few.</summary>
    public static ServerListModel[] All(PlayerUnsignedWorldListResponse list)
    {
        var all = list.AllWorlds.Where(world => world.IsInCurrentRegion).OrderBy(world => world.player_count)
            .Select(world => Of(world, list)).ToArray();
        foreach (var universal in MasterDataManager.Current.Universal.Where(universal => universal.IsRecommend))
        {
            var open = all.Where(model => model.World.Universal == universal && !model.World.is_full);
            foreach (var model in open.Take(universal.MaxRecommendCount))
                model.IsRecommend = true;
        }
        return all;
    }

    /// <summary>The worlds in which a serial code is good: those of the region first, and then the latest.</summary>
    public static ServerListModel[] ForSerialCode(PlayerUnsignedSerialListResponse list) =>
    [
        .. from info in list.SerialInfos
        let world = info.world_info
        let isLimited = WorldUtility.IsLimitPlayWorld(world.world_id, list.world_limitation.loggedin_world_ids)
        orderby world.IsInCurrentRegion descending, world.LastLoginAt descending
        select new ServerListModel(world, world.player_name is not "", isLimited) { IsReceived = info.is_received },
    ];

    /// <summary>
    /// With those in which the first day has begun, of which only this device knows. One that was given up before its troupe had a name
    /// leaves nothing to come back to.
    /// </summary>
    static IEnumerable<WorldWorld> Own(PlayerUnsignedWorldListResponse list) => list.PlayerWorlds.Concat(
        from progress in TutorialManager.Current.GetProgressInformationsIgnoreFinishedTutorial()
        where progress.playerName is not ""
        join world in list.AllWorlds on progress.worldId equals world.world_id
        select new WorldWorld
        {
            world_id = world.world_id,
            world_group_id = world.world_group_id,
            player_name = progress.playerName,
            player_rank = 1,
            profile_icon_id = TutorialUtility.InitialIdOf(ItemType.profile_icon),
            last_loggedin_at = progress.lastUpdateAt,
        });

    static ServerListModel Of(WorldWorld world, PlayerUnsignedWorldListResponse list)
    {
        var played = Own(list).FirstOrDefault(other => other.world_id == world.world_id);
        world.player_name = played?.player_name ?? "";
        return new(world, played is not null, WorldUtility.IsLimitPlayWorld(world.world_id, list.world_limitation.loggedin_world_ids));
    }
}
