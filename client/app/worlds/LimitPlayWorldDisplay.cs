namespace Pellox.Title;

/// <summary>Says how many more worlds may be started, and when the count begins afresh.</summary>
public sealed class LimitPlayWorldDisplay : Component
{
    public Text remainingLimitCountText = null!;
    public Text expireAtText = null!;

    public void Setup(WorldWorldLimitation worldLimitation)
    {
        remainingLimitCountText.Format(Math.Max(0, WorldUtility.Limit - worldLimitation.loggedin_world_ids.Length), WorldUtility.Limit);
        expireAtText.Set(TimeUtility.GetWaitString(worldLimitation.TimeLeft()));
    }
}
