/*
 * Keeps the player's emblems in a list copied from the input, where a received emblem is matched
 * by its emblem_id.
 */
namespace Korvane.Network.Entities;

public sealed class PlayerEmblemEntity(PlayerEmblem[] emblems) : Entity<PlayerEmblemEntity>
{
    public List<PlayerEmblem> Emblems { get; } = [.. emblems];

    public void ReceivedPresentItem(ItemUpdatedItem item) =>
        Emblems.ReplaceOrAdd(new() { emblem_id = item.id, inserted_at = item.inserted_at }, emblem => emblem.emblem_id);
}
