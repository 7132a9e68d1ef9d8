/*
 * Works out from the steps of a daily charge bonus what can be claimed and which point goal
 * applies today, and marks steps as claimed.
 */
namespace Korvane.Network.Apis;

public partial class DailyChargeBonusCampaign
{
    public string Name => LocalizationText.FromServer(name);
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    /// <summary>
    /// True when nothing can be claimed now, even if later steps are not yet achieved.
    /// </summary>
    public bool IsAllReceived => !steps.Any(step => step.CanReceive);
    public bool IsAllAchieved => steps.All(step => step.is_achieved);

    /// <summary>That of the step reached today, or else of the next one.</summary>
    public int RequiredPointToday()
    {
        // With days 1 and 2 achieved and day 3 open, this picks day 2 if today's goal is met,
        // otherwise day 3. No match gives 0 points.
        var today = is_achieved_today
            ? steps.Where(step => step.is_achieved).MaxBy(step => step.day)
            : steps.Where(step => !step.is_achieved).MinBy(step => step.day);
        return today?.required_consumption_point ?? 0;
    }

    public void ReceivedReward(int[] stepIds)
    {
        // Uses |= so that steps claimed earlier stay claimed when their ids are not in stepIds.
        foreach (var step in steps)
            step.is_reward_received |= stepIds.Contains(step.step_id);
    }
}

public partial class DailyChargeBonusStep
{
    public bool CanReceive => is_achieved && !is_reward_received;
}

public partial class DailyChargeBonusOpenedCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
