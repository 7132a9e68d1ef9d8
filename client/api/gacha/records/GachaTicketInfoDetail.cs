/*
 * Names a ticket item and tells whether it is active.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaTicketInfoDetail
{
    public bool is_active;
    public int item_id;
}
