/*
 * Carries one tip of a home adventure as three plain numbers.
 */
namespace Korvane.Network.Apis;

public sealed partial class GlobalMenuHomeAdventureTips
{
    public int page;
    public int resource_id;
    public int tips_id;
}
