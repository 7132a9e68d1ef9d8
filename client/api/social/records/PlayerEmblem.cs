/*
 * Records an emblem id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerEmblem
{
    public int emblem_id;
    public string inserted_at = "";
}
