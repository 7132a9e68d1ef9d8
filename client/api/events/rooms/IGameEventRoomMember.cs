/*
 * Presents a room member as a player profile with a deck and ready and owner flags, the same
 * interface that a player fighting alone offers. The record's fields are read directly.
 */
namespace Korvane.Network.Apis;

public interface IGameEventRoomMember : IOtherPlayerProfile
{
    GameEventPlayerDeck Deck { get; }
    bool IsReady { get; }
    bool IsOwner { get; }
}

public static class IGameEventRoomMemberExtensions
{
    public static string GetRoomName(this IGameEventRoomMember member) => LocalizationText.Format("GameEventRoomName", member.PlayerName);
}

public partial class GameEventRoomRoomMember : IGameEventRoomMember
{
    public GameEventPlayerDeck Deck => player_deck;
    public bool IsReady => is_ready;
    public bool IsOwner => is_owner;
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => player_rank;
    /// <summary>
    /// Not a stored time: each read gives the server's current time, so two reads can differ.
    /// </summary>
    public DateTimeOffset LastLoginAt => ServerDateTime.Now;
}
