/*
 * Gives the names by which figures' animations are played; CommonUnitSkeleton loops the wait one
 * and plays the appeal one once, so the strings must match those in the figures.
 */
namespace Korvane.UI;

/// <summary>The animations that every unit's figure has.</summary>
public static class SkeletonConstants
{
    public const string WaitAnimationName = "wait";
    public const string AppealAnimationName = "appeal";
    public const string SmileAnimationName = "smile";
    public const string StrikeAnimationName = "strike";
    public const string WindUpAnimationName = "windup";
    public const string FlinchAnimationName = "flinch";
    public const string FacialShockedAnimationName = "shocked";
    public const string FacialSadAnimationName = "sad";
}
