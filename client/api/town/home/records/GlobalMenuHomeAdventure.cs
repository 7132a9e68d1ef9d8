/*
 * Carries one entry of the home_adventures array in the global menu answer, with its own list of
 * tips.
 */
namespace Korvane.Network.Apis;

public sealed partial class GlobalMenuHomeAdventure
{
    public string end_at = "";
    public string file_name = "";
    public int id;
    public string param1 = "";
    public string param2 = "";
    public int priority;
    public string start_at = "";
    public GlobalMenuHomeAdventureTips[] tips = [];
    public int transition_type;
}
