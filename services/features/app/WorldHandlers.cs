/*
 * Lists the worlds for an account, keeps its choice of main world and decides whether a world
 * takes newcomers. Describe reckons the crowd from a world's age, and both List and RequireRoom
 * use it, so they agree on which worlds are full. The main world and the end of its hold are
 * stored on the account. LimitationDays sets the length of that hold and also how long a sign-in
 * counts as recent.
 */
namespace Korvane.Services;

static class WorldHandlers
{
    const int Capacity = 9000;
    const int ArrivalsADay = 31;
    const int DaysAsNew = 14;

    static int LimitationDays => CommonSettingType.world_limitation_days.ToValue();

    /// <summary>Somebody whose answer to a deletion was lost learns here what has become of the account, and can begin again.</summary>
    public static PlayerUnsignedWorldListResponse List(PlayerUnsignedWorldListRequest request, Call call)
    {
        // One player waiting for deletion, in whichever world, is enough to refuse the whole list.
        if (PlayersOf(call).Any(player => player.AskedForDeletion))
            throw new Refusal("Korvane.Player.PlayerDeleteRequestedError");
        var worlds = Tables.World.Where(world => world.ReleasedAt <= call.Now).Select(world => Describe(world, call)).ToArray();
        // Recent players signed in less than LimitationDays ago. The limitation ends when the
        // oldest of these sign-ins drops out: if the setting were 7 days, sign-ins on the 1st and
        // the 4th would give the 8th. With no recent player the date is "", as Min would throw on
        // an empty list.
        var recent = PlayersOf(call).Where(player => player.SignedInAt.AddDays(LimitationDays) > call.Now).ToList();
        return new()
        {
            all_world_list = worlds,
            player_world_list = [.. worlds.Where(world => world.last_loggedin_at != "").OrderByDescending(world => world.LastLoginAt)],
            main_world = MainWorld(call),
            world_limitation = new()
            {
                loggedin_world_ids = [.. recent.Select(player => player.WorldId)],
                limitation_expire_at = recent is [] ? "" : recent.Min(player => player.SignedInAt).AddDays(LimitationDays).ToISOString(),
            },
        };
    }

    public static PlayerUnsignedMainWorldUpdateResponse UpdateMain(PlayerUnsignedMainWorldUpdateRequest request, Call call)
    {
        // The account needs a player in the new world, and an earlier choice must no longer be
        // held. Both cases give the same refusal.
        if (call.Game.PlayerOf(call.AccountId, request.main_world_id) is null || MainWorldHeldUntil(call) is not null)
            throw new Refusal(ErrorCodes.NoPlayer);
        (call.Account.MainWorldId, call.Account.MainWorldUpdatableAt) = (request.main_world_id, call.Now.AddDays(LimitationDays));
        return new() { main_world = MainWorld(call) };
    }

    /// <summary>Refuses unless the caller's world is open to newcomers.</summary>
    public static void RequireRoom(Call call)
    {
        // An unknown world is refused like one that is unreleased or full.
        if (Tables.World.FirstOrDefault(call.WorldId) is not { } world || world.ReleasedAt > call.Now || Describe(world, call).is_full)
            throw new Refusal(ErrorCodes.HarbourFull, $"World {call.WorldId} takes no newcomers.");
    }

    static IEnumerable<Player> PlayersOf(Call call) => call.Game.Players.Where(player => player.AccountId == call.AccountId);

    /// <summary>
    /// Until a main world is chosen, the world of the account's first player stands in for it, or 0
    /// if there is no player.
    /// </summary>
    static WorldMainWorld MainWorld(Call call) => new()
    {
        main_world_id = call.Account.MainWorldId > 0 ? call.Account.MainWorldId : PlayersOf(call).FirstOrDefault()?.WorldId ?? 0,
        main_world_updatable_at = MainWorldHeldUntil(call)?.ToISOString() ?? "",
    };

    /// <summary>
    /// Null means that the main world may be changed, which is so from the stored moment itself
    /// onwards.
    /// </summary>
    static DateTimeOffset? MainWorldHeldUntil(Call call) =>
        call.Account.MainWorldUpdatableAt is { } at && call.Now < at ? at : null;

    // Nobody else plays here, so a world's crowd is reckoned from its age.
    static WorldWorld Describe(WorldData world, Call call)
    {
        // Whole days since the release. After 290 days there are 290 * 31 = 8990 players and still
        // room; after 291 it would be 9021, so the count is shown as 9000 and the world is full. A
        // world is new up to day 13.
        var days = (call.Now - world.ReleasedAt).Days;
        var player = call.Game.PlayerOf(call.AccountId, world.Id);
        return new()
        {
            world_id = world.Id,
            world_group_id = world.WorldGroupId,
            player_count = Math.Min(Capacity, days * ArrivalsADay),
            is_full = days * ArrivalsADay >= Capacity,
            is_new = days < DaysAsNew,
            player_name = player?.Name ?? "",
            player_rank = player?.Rank ?? 0,
            profile_icon_id = player?.Profile.IconId ?? 0,
            last_loggedin_at = player?.SignedInAt.ToISOString() ?? "",
        };
    }
}
