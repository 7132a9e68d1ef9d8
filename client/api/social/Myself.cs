namespace Korvane.Network.Apis;

/// <summary>The test behind every record's "is this the player's own?".</summary>
static class Myself
{
    public static bool Is(string playerId, int worldId) => EntityRepository.Get<PlayerEntity>()?.IsMyself(playerId, worldId) == true;
}
