namespace Pellox.Common;

public static class PlayerProfileUtility
{
    /// <summary>Opens a player's card: one's own at once, another's when the server has sent it.</summary>
    public static void PushProfile(this Component owner, string playerId, int worldId, GameMode gameMode, bool isFromChat)
    {
        if (EntityRepository.GetOrNull<PlayerEntity>()?.IsMyself(playerId, worldId) == true)
        {
            ViewDirector.Current.Push("TownMyProfile");
            return;
        }
        owner.Send(new PlayerDetailRequest { player_id = playerId, world_id = worldId }, detail => ViewDirector.Current.Push(
            "TownOtherPlayerProfile",
            new OtherPlayerProfileProperties { GameMode = gameMode, IsFromChat = isFromChat, PlayerDetail = detail }));
    }
}
