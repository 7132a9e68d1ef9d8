/*
 * Lets the guild event room list serve as the common list response.
 */
namespace Korvane.Network.Apis;

public partial class GameEventGuildEventRoomListResponse : IGameEventRoomListResponse
{
    /// <summary>
    /// Array covariance exposes the same array without a copy, so storing another IGameEventRoom
    /// type in it would throw.
    /// </summary>
    public IGameEventRoom[] Rooms => rooms;
}
