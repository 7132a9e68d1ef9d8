/*
 * Shows other players to the caller and keeps the caller's block list. Requests that look at
 * someone go through Neighbour, which turns an id into a Player as seen by the caller at this
 * moment, or refuses. Block and Unblock change the Blocks dictionary, and Detail, List and
 * Describe read it for the block flag and date.
 */
namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>Whom the player no longer hears, and since when.</summary>
    public Dictionary<string, DateTimeOffset> Blocks { get; init; } = [];

    public bool HasBlocked(string playerId) => Blocks.ContainsKey(playerId);
}

/// <summary>Looking at other players, and blocking them.</summary>
static class NeighbourHandlers
{
    public static PlayerDetailResponse Detail(PlayerDetailRequest request, Call call)
    {
        var other = Neighbour(request.player_id, call);
        // LampRound ranks by number, so the id is looked up among the townsfolk once more; an id
        // not found there counts as Contest.Own.
        var (round, number) = (new LampRound(call.Player, call.Now), Townsfolk.Find(other.Id)?.Number ?? Contest.Own);
        return new()
        {
            self_player = new() { guild = Townsfolk.GuildOf(call.Player) },
            target_player = new()
            {
                guild = Townsfolk.GuildOf(other),
                friend = new() { is_block = call.Player.HasBlocked(other.Id), block_updated_at = BlockedAt(other, call) },
                profile = new()
                {
                    player_id = other.Id,
                    world_id = other.WorldId,
                    name = other.Name,
                    rank = other.Rank,
                    player_start_at = other.StartedAt.ToISOString(),
                    deck_total_battle_point = other.Presence,
                    sub_unit_count = other.MetUnitIds.Count(),
                    profile_sub_unit_id = other.Profile.UnitId,
                    profile_frame_id = other.Profile.FrameId,
                    description = other.Profile.Description,
                    profile_display_item = ProgressHandlers.Achievements(other, call.Player),
                    multi_pvp_league = (int)LampRound.LeagueOf(round.PointsOf(number)),
                    multi_pvp_ranking = round.PlaceOf(number),
                    profile_display_setting = other.Profile.Shown,
                    player_character_ranks = ArchiveHandlers.RanksOf(other),
                    emblem_id = other.Profile.EmblemId,
                    sub_emblem_id = other.Profile.SubEmblemId,
                    profile_icon_id = other.Profile.IconId,
                    profile_icon_frame_id = other.Profile.IconFrameId,
                },
            },
        };
    }

    public static PlayerDetailDeckResponse Cast(PlayerDetailDeckRequest request, Call call)
    {
        // Casting a number to an enum never fails by itself, so an undefined mode is refused here
        // before LineupFor gets it.
        if (!Enum.IsDefined((GameMode)request.game_mode))
            throw Refusal.Impossible($"There is no mode {request.game_mode}.");
        var other = Neighbour(request.player_id, call);
        var lineup = other.LineupFor((GameMode)request.game_mode);
        return new()
        {
            player_deck_info = new()
            {
                sub_units = [..
                    from place in lineup.Places.Index()
                    where place.Item != 0
                    let performer = other.Performer(place.Item)
                    select new UnitSubUnitAndEquipments
                    {
                        // Places are numbered before the empty ones (0) are dropped, so gaps
                        // survive: places 12, 0, 15 give positions 0 and 2.
                        position = place.Index,
                        unit = other.Describe(performer),
                        equipments = other.WornBy(performer),
                    }],
                link_skill_units = [.. lineup.LinkedIds.Select(other.Performer)
                    .Select(linked => new UnitLinkSkillUnit { avatar_id = linked.AvatarId, talent_type = (int)linked.Talent })],
            },
        };
    }

    public static FriendBlockResponse Block(FriendBlockRequest request, Call call)
    {
        // Tested before anything else, so with a full list even somebody already blocked is
        // refused.
        if (call.Player.Blocks.Count >= Network.Models.BlockListConstants.MaxBlockCount)
            throw new Refusal(ErrorCodes.NoRoom, "The block list is full.");
        // Neighbour refuses an unknown id before anything is stored. TryAdd leaves an existing
        // entry alone, so blocking someone twice keeps the first date.
        call.Player.Blocks.TryAdd(Neighbour(request.target_player_id, call).Id, call.Now);
        return new() { target_player_id = request.target_player_id, target_player_world_id = request.target_player_world_id };
    }

    public static FriendUnblockResponse Unblock(FriendUnblockRequest request, Call call)
    {
        // Removing an id that is not on the list does nothing. It has to happen before Describe,
        // which reads Blocks and would otherwise still report the player as blocked.
        call.Player.Blocks.Remove(request.target_player_id);
        return new()
        {
            target_player_id = request.target_player_id,
            target_player_world_id = request.target_player_world_id,
            friend = Describe(request.target_player_id, call),
        };
    }

    /// <summary>
    /// The count covers the whole list, while the entries start at the offset and run to the end:
    /// with 5 blocks and offset 3, the count is 5 and 2 entries follow. An offset past the end
    /// gives an empty list. Describe refuses an id with no player behind it, which fails the whole
    /// request.
    /// </summary>
    public static FriendBlockListResponse List(FriendBlockListRequest request, Call call) => new()
    {
        block_count = call.Player.Blocks.Count,
        block_list = [.. call.Player.Blocks.Keys.Skip(request.offset).Select(id => Describe(id, call))],
    };

    /// <summary>
    /// The caller and the time are passed to AsPlayer at each request, so the result should not be
    /// held on to for later calls.
    /// </summary>
    static Player Neighbour(string playerId, Call call) =>
        Townsfolk.Find(playerId)?.AsPlayer(call.Player, call.Now) ?? throw Refusal.Impossible("There is no such player.");

    /// <summary>
    /// Empty text stands for "not blocked"; Detail and Describe send it next to a false is_block.
    /// </summary>
    static string BlockedAt(Player other, Call call) => call.Player.Blocks.TryGetValue(other.Id, out var at) ? at.ToISOString() : "";

    /// <summary>
    /// The short form of a player, shared by Unblock and List so that both report a block in the
    /// same way.
    /// </summary>
    static FriendFriend Describe(string playerId, Call call)
    {
        var other = Neighbour(playerId, call);
        return new()
        {
            About = other,
            name = other.Name,
            rank = other.Rank,
            is_block = call.Player.HasBlocked(other.Id),
            block_updated_at = BlockedAt(other, call),
            cleared_max_stage_id = other.ClearedScene,
            deck_total_battle_point = other.Presence,
            emblem_id = other.Profile.EmblemId,
            last_loggedin_at = other.SignedInAt.ToISOString(),
        };
    }
}
