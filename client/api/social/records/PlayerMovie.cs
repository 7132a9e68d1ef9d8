/*
 * Records a movie id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerMovie
{
    public string inserted_at = "";
    public int movie_id;
}
