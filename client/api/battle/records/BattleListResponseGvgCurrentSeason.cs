/*
 * Gives a season's id and its start and end as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleListResponseGvgCurrentSeason
{
    public string end_at = "";
    public int id;
    public string start_at = "";
}
