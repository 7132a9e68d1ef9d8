/*
 * Describes one guild event quest; its id leads to the RaidQuest master data.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventQuest
{
    public int id;
    public bool is_clear;
    public bool is_recruiting;
    public int max_event_point;
    public int recommended_point;
}
