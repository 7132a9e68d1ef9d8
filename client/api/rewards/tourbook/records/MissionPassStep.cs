/*
 * Carries one step: its rewards and the points needed in total, not since the previous step.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassStep
{
    public MissionPassReward[] rewards = [];
    public int step_id;
    public int total_point;
}
