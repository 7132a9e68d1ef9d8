/*
 * Asks the server for its worlds before anyone is signed in, and settles on one in three steps:
 * the stored world, the first world the player has played in, and lastly the best one for a
 * newcomer.
 */
namespace Pellox.Common;

/// <summary>Keeps the stored world if it still exists, and chooses one otherwise.</summary>
public sealed class WorldInitializeTask : WaterfallTask
{
    public WorldInitializeTask() => Enqueue(new PlayerUnsignedWorldListRequest().ToTask().OnResponse(OnAssignmentWorld, OnError));

    static void OnAssignmentWorld(PlayerUnsignedWorldListResponse response)
    {
        // A stored world that is still listed wins even if the player has no character there; the
        // stored name then becomes null.
        if (response.AllWorlds.Any(IsCurrent))
        {
            WorldSettings.CurrentWorldWithPlayerName = response.PlayerWorlds.FirstOrDefault(IsCurrent)?.player_name;
            WorldSettings.SetCustomHeader();
        }
        else if (response.PlayerWorlds is [{ World: { } row } played, ..])
        {
            // Only the first played world is looked at, and only if its World is known. The region
            // follows the world here, whereas for a new player the world follows the region.
            WorldSettings.Choose(played);
            Locale.ChangeRegion(row.ApplicationRegion);
        }
        else if (ChooseForNewPlayer(response.AllWorlds) is { } world)
            WorldSettings.Choose(world);
        else
            Log.Error("The server lists no world that the game data knows.");
    }

    static bool IsCurrent(WorldWorld world) => world.world_id == WorldSettings.CurrentWorldId;

    // A region without any world falls back on another's, which is better than no game at all.
    static WorldWorld? ChooseForNewPlayer(WorldWorld[] worlds) => worlds
        .OrderByDescending(world => world.IsInCurrentRegion)
        .ThenByDescending(world => world.Universal is { IsRecommend: true })
        .ThenBy(world => world.player_count)
        .FirstOrDefault();

    static void OnError(ErrorData error)
    {
        if (error is { Logic: ErrorLogicType.UniqueHandle, NameType: ErrorNameType.KorvanePlayerPlayerDeleteRequestedError })
            ComponentLocator.Get<AppTasksSupervisor>()
                .OpenLostAccountDialog("DeletePlayerAbortTask-Title", "DeletePlayerAbortTask-Message");
    }
}
