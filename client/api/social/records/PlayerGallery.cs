/*
 * Points at one gallery item by id and numeric type.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerGallery
{
    public int id;
    public int item_type;
}
