/*
 * Copies world data from two finished responses into the shared WorldSettings, and narrows the
 * listed worlds to those the game data knows.
 */
namespace Korvane.Network.Apis;

public partial class PlayerUnsignedWorldListResponse
{
    /// <summary>
    /// Filtered on first read and then kept, so later changes to the raw list do not show.
    /// </summary>
    public WorldWorld[] AllWorlds => field ??= [.. all_world_list.Where(world => world.IsKnown)];
    public WorldWorld[] PlayerWorlds => field ??= [.. player_world_list.Where(world => world.IsKnown)];

    public override void OnFinishResponse()
    {
        WorldSettings.MainWorldId = main_world.main_world_id;
        WorldSettings.LoggedInWorldIds = world_limitation.loggedin_world_ids;
        TutorialProgressInformation.UpdateWorldStep(this);
    }
}

public partial class PlayerUnsignedMainWorldUpdateResponse
{
    /// <summary>
    /// Keeps the shared main world id in step with the server's answer without fetching the world
    /// list again.
    /// </summary>
    public override void OnFinishResponse() => WorldSettings.MainWorldId = main_world.main_world_id;
}
