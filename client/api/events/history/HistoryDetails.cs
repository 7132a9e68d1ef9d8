/*
 * Adapts the detail answers of past battles to the room interfaces, so that a finished battle's
 * members can be read like those of a room. The answers hand out their members array as
 * SortedMembers just as it stands; nothing here sorts it. GetOwner works on that list alone and so
 * serves every kind of answer. Where the member types have no field to draw on, they give a
 * constant, the current time or the local player's own data.
 */
namespace Korvane.Network.Apis;

public interface IGameEventHistoryDetailResponse
{
    IGameEventRoomMember[] SortedMembers { get; }
}

public static class IGameEventHistoryDetailResponseExtensions
{
    /// <summary>
    /// Takes the first member flagged as owner, else the first member, so a list without flags
    /// still yields one. Flags false, false, true give the third member; all false give the first;
    /// an empty list gives null.
    /// </summary>
    public static IGameEventRoomMember? GetOwner(this IGameEventHistoryDetailResponse response) =>
        response.SortedMembers.FirstOrDefault(member => member.IsOwner) ?? response.SortedMembers.FirstOrDefault();
}

public partial class GameEventHistoryDetailResponse : IGameEventHistoryDetailResponse
{
    public IGameEventRoomMember[] SortedMembers => members;
    /// <summary>
    /// Goes by position and does not look at IsOwner; null when there are no members.
    /// </summary>
    public GameEventHistoryRoomMember? Owner => members.FirstOrDefault();
}

public partial class GameEventRaidBossHistoryDetailResponse : IGameEventHistoryDetailResponse
{
    public IGameEventRoomMember[] SortedMembers => members;
    public GameEventHistoryRoomMember? Owner => members.FirstOrDefault();
}

public partial class GameEventTowerHistoryDetailResponse : IGameEventHistoryDetailResponse
{
    public IGameEventRoomMember[] SortedMembers => members;
}

public partial class GameEventAreaEventHistoryDetailResponse : IGameEventHistoryDetailResponse
{
    public IGameEventRoomMember[] SortedMembers => members;
}

public partial class GameEventElementalEventHistoryDetailResponse : IGameEventHistoryDetailResponse
{
    public IGameEventRoomMember[] SortedMembers => members;
}

public partial class GameEventHistoryRoomMember : IGameEventRoomMember
{
    public GameEventPlayerDeck Deck => player_deck;
    public bool IsReady => true;
    /// <summary>
    /// False until other code sets it; while no member has it set, GetOwner falls back to the
    /// first.
    /// </summary>
    public bool IsOwner { get; set; }
    public DateTimeOffset JoinedAt => ServerDateTime.ParseOrDefault(joined_at);
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => player_rank;
    /// <summary>
    /// Read from the clock at each access, so two reads can differ.
    /// </summary>
    public DateTimeOffset LastLoginAt => ServerDateTime.Now;
}

/// <summary>Always the player, whose icon is therefore not sent.</summary>
public partial class GameEventEncoreEventHistoryRoomMember : IGameEventRoomMember
{
    public GameEventPlayerDeck Deck => player_deck;
    public bool IsReady => true;
    public bool IsOwner => false;
    public DateTimeOffset JoinedAt => ServerDateTime.ParseOrDefault(joined_at);
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => player_name;
    /// <summary>
    /// Comes from the local player's entity, and is 0 while the repository holds none.
    /// </summary>
    public int ThumbnailId => EntityRepository.Get<PlayerEntity>()?.Player.profile_icon_id ?? 0;
    public int ThumbnailFrameId => EntityRepository.Get<PlayerEntity>()?.Player.profile_icon_frame_id ?? 0;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => player_rank;
    public DateTimeOffset LastLoginAt => ServerDateTime.Now;
}
