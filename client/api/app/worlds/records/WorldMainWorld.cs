/*
 * Holds the main world id and the text that UpdatableAt parses.
 */
namespace Korvane.Network.Apis;

public sealed partial class WorldMainWorld
{
    public int main_world_id;
    public string main_world_updatable_at = "";
}
