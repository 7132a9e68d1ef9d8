/*
 * Names the outcomes a rewarded video can report, and answers that videos are enabled.
 */
namespace Pellox.Common;

public enum AdvertisementResultStatus { Success, Unavailable, AlsoShowing, Cancel, RewardError }

public static class AdvertisementUtility
{
    /// <summary>Ask before offering a video.</summary>
    public static bool IsAdvertisementEnable => true;
}
