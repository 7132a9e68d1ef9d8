/*
 * Groups the stepup lineups that belong together under one id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaLineupGroup
{
    public int id;
    public GachaStepupGachaLineup[] lineups = [];
}
