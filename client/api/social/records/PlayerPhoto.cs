/*
 * Records a photo id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerPhoto
{
    public string inserted_at = "";
    public int photo_id;
}
