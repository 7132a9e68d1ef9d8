/*
 * Wraps the discount ticket state used by stepup and switching gachas.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaTicketInfo
{
    public GachaTicketInfoDetail discount_ticket_info = new();
}
