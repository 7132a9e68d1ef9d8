/*
 * Holds a box lunch's id and its server times as unparsed strings.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageBoxLunch
{
    public int box_lunch_id;
    public string calculated_at = "";
    public string parameter_up_end_at = "";
}
