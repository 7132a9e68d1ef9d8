/*
 * Holds one present as raw numbers and text; the typed properties of the same class convert the
 * item type and the times.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentPresent
{
    public string expire_at = "";
    public int id;
    public string inserted_at = "";
    public int item_id;
    public int item_quantity;
    public int item_type;
    public string message = "";
    public string received_at = "";
    public PresentSubUnit sub_unit = new();
}
